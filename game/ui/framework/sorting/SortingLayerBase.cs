/// <summary>Where something stands in the order of the picture, seen from whatever is sorted above it: orders add up along the tree.</summary>
public class SortingLayerBase : Component
{
    public const string DEFAULT_SORTINGLAYER = "Default", DEFAULT_UI_SORTINGLAYER = "UI_0";

    /// <summary>The nearest one above unless set.</summary>
    public SortingLayerBase parent;

    /// <summary>That of the parent unless set.</summary>
    public string _sortingLayerName;

    /// <summary>On top of the parent's.</summary>
    public int _sortingOrder;

    public string sortingLayerName => _sortingLayerName ?? (parent == null ? DEFAULT_UI_SORTINGLAYER : parent.sortingLayerName);
    public int sortingParentOrder => parent == null ? 0 : parent.sortingOrder;
    public int sortingOrder => sortingParentOrder + _sortingOrder;

    /// <summary>So many layers further to the front; never beyond the first and the last.</summary>
    public static string GetSortingLayerName(string baseSortingLayerName, int offset)
    {
        var (layers, at) = (SortingLayerNames.All, SortingLayerNames.Find(baseSortingLayerName));
        return at < 0 ? layers[0] : layers[Math.Clamp(at + offset, 0, layers.Count - 1)];
    }

    public string GetNextSortingLayerName() => GetSortingLayerName(sortingLayerName, 1);

    /// <param name="sortingLayerName">Empty: as it was.</param>
    public virtual void SetSortingVal(string sortingLayerName, int? sortingOrder)
    {
        if (!string.IsNullOrEmpty(sortingLayerName)) _sortingLayerName = sortingLayerName;
        _sortingOrder = sortingOrder ?? _sortingOrder;
        RefreshComponents();
    }

    public virtual void SetSortingLayer(string sortingLayerName, bool includeChild)
    {
        SetSortingVal(sortingLayerName, null);
        if (!includeChild) return;
        foreach (var child in SceneObject.AllInChildren<SortingLayerBase>(inactive: true)) child.SetSortingVal(sortingLayerName, null);
    }

    /// <summary>Looks for what has to be there.</summary>
    public virtual void SetMandatory()
    {
        if (parent == null) parent = SceneObject.Parent?.InParents<SortingLayerBase>(inactive: true);
    }

    public virtual void CollectComponents() { }

    /// <summary>Hands layer and order on to what is drawn.</summary>
    public virtual void RefreshComponents() { }

    protected override void WhenCreated()
    {
        SetMandatory();
        CollectComponents();
    }

    protected override void WhenStarted()
    {
        SetMandatory();
        RefreshComponents();
    }
}
