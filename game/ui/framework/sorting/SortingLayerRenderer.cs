/// <summary>Sorts the renderer of its object.</summary>
public class SortingLayerRenderer : SortingLayerBase
{
    public Renderer render;

    public override void SetMandatory()
    {
        base.SetMandatory();
        // Looks only while none is set, so a renderer assigned beforehand is kept.
        if (render == null) render = Get<Renderer>();
    }

    /// <summary>
    /// Calls the extension in SortingLayerEx, which tolerates a null renderer.
    /// </summary>
    public override void RefreshComponents() => render.SetSortingVal(sortingLayerName, sortingOrder);
}
