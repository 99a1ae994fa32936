/// <summary>Sorts a group as one.</summary>
public class SortingLayerSortingGroup : SortingLayerBase
{
    public SortingGroup sortingGroup;

    public override void SetMandatory()
    {
        base.SetMandatory();
        // A group assigned beforehand is kept.
        if (sortingGroup == null) sortingGroup = Get<SortingGroup>();
    }

    public override void RefreshComponents()
    {
        // Layer and order are computed anew from the parents at each call. Without a group there
        // is nothing to hand them to.
        if (sortingGroup != null) (sortingGroup.SortingLayer, sortingGroup.SortingOrder) = (sortingLayerName, sortingOrder);
    }
}
