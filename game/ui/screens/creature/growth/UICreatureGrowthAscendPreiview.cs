/// <summary>How a creature looks, and how it will look.</summary>
public partial class UICreatureGrowthAscendPreiview : Component
{
    public ActiveToggler activeToggler;
    public UISetterCreatureSkeleton curSkeletonSetter;
    public UISetterCreatureSkeleton nextSkeletonSetter;

    public void OnRefresh(CreatureData creatureData, int ascendLv)
    {
        SceneObject.Active = creatureData is not null;
        if (creatureData is null) return;
        var level = creatureData.Ascend.Level;
        // There is a next form only if neither the ascend level, judged together with the rank,
        // nor the evo step is at its maximum.
        var hasNext = !GrowthUtility.Ascend.IsMaxAscendLevel(level, creatureData.RankUp.Level) && !GrowthUtility.Ascend.IsMaxEvoStep(Table.CreatureEvo.GetDataByAscend(creatureData.Key, level));
        activeToggler.SetToggle(hasNext);
        // Alone, the present figure stands in the middle at 0; with a next one, they stand at -95
        // and 95, beside the arrow.
        Show(curSkeletonSetter, creatureData, level, hasNext ? -BesideArrow : 0);
        if (hasNext) Show(nextSkeletonSetter, creatureData, ascendLv, BesideArrow);
    }

    static void Show(UISetterCreatureSkeleton figure, CreatureData creature, int ascend, float x)
    {
        // Set comes before FitInto, so that the figure is fitted after it has changed.
        figure.Set(creature.Key, ascend);
        figure.skeleton.FitInto(MostWidth, MostHeight, UsualSize);
        figure.SceneObject.RectTransform.Place = Place.Bottom(0, 0).Offset(x, 20);
    }
}
