/// <summary>Sorts a canvas inside another one on its own.</summary>
public class SortingLayerCanvas : SortingLayerBase
{
    public Canvas canvas;

    public override void SetMandatory()
    {
        base.SetMandatory();
        if (canvas == null) canvas = SceneObject.GetOrAdd<Canvas>();
        canvas.OwnSorting = true;
    }

    public override void RefreshComponents() => (canvas.SortingLayer, canvas.SortingOrder) = (sortingLayerName, sortingOrder);
}
