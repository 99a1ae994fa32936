/// <summary>A row of stones.</summary>
public partial class UIArtifactScrollFrame : ListCell
{
    /// <summary>
    /// Their number is fixed by the layout, not by how many stones a row gets.
    /// </summary>
    public UIArtifactElement[] uiArtifactElements;

    /// <summary>Leads the tutorial to the first stone of a list.</summary>
    public SceneObject objFirst;

    /// <summary>Places that are left stay empty.</summary>
    public void Initialize(IReadOnlyList<ArtifactData> artifacts, bool isSelling, UISelectArtifactData selectData, IReadOnlySet<string> sellGroup)
    {
        for (var i = 0; i < uiArtifactElements.Length; i++)
        {
            // With two artifacts, places 0 and 1 get them and the other four get null, which also
            // wipes what a reused row showed before.
            var artifact = i < artifacts.Count ? artifacts[i] : null;
            uiArtifactElements[i].Initialize(artifact, isSelling, selectData, sellGroup);
            uiArtifactElements[i].SetOwner();
            // Has to follow Initialize, which puts the red dot out.
            uiArtifactElements[i].CheckRedDot(artifact is { IsNew: true });
        }
    }

    /// <summary>
    /// Renews the frames and sale marks without setting the stones again.
    /// </summary>
    public void OnSelect(bool isSelling, UISelectArtifactData selectData, IReadOnlySet<string> sellGroup)
    {
        foreach (var element in uiArtifactElements)
            if (element.SceneObject.ActiveInHierarchy) element.OnSelect(isSelling, selectData, sellGroup);
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        foreach (var element in uiArtifactElements)
        {
            // OnRefresh also takes the sale mark away; it comes back with the next OnSelect.
            element.OnRefresh();
            element.SetOwner();
        }
    }
}
