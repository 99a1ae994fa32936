/// <summary>One place in a list of what can be fed. It holds a cell for each kind, and each shows itself for its own.</summary>
public partial class UIItemScrollElement : Component
{
    public SceneObject objGroup;
    public List<UIItemElementBase> elements;

    /// <summary>Leads the tutorial to the first thing of a list that is no creature.</summary>
    public SceneObject objFirst;

    public void Initialize(IGrowthScrollData data, bool hasData)
    {
        objGroup.Active = data is not null;
        if (data is null) return;
        foreach (var element in elements)
        {
            element.Initialize(data, hasData);
            element.OnRefresh();
        }
    }

    public void OnRefresh()
    {
        foreach (var element in elements) element.OnRefresh();
    }

    public void OnRefresh(float count)
    {
        foreach (var element in elements) element.OnRefresh(count);
    }
}
