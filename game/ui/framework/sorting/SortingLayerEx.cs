/// <summary>
/// Sets a renderer's sorting layer and order together, and does nothing when the renderer is null.
/// </summary>
public static class SortingLayerEx
{
    public static void SetSortingVal(this Renderer renderer, string sortingLayerName, int sortingOrder)
    {
        if (renderer != null) (renderer.SortingLayer, renderer.SortingOrder) = (sortingLayerName, sortingOrder);
    }
}
