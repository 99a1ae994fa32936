/// <summary>Sorts all renderers of its object and below.</summary>
public class SortingLayerRenderers : SortingLayerBase
{
    public Renderer[] renderers;

    public override void CollectComponents() => renderers ??= [.. SceneObject.AllInChildren<Renderer>(inactive: true)];

    public override void RefreshComponents()
    {
        foreach (var render in renderers) render.SetSortingVal(sortingLayerName, sortingOrder);
    }
}
