/// <summary>
/// Adds two small figures, the previous form and the reached one, to the evolution news of the base
/// class. The base Layout calls Beside, which fills both skeleton fields, and Refresh then draws
/// into them.
/// </summary>
public class UICreatureEvolutionLevelUpPopupParam(CreatureData creatureData) : UICreatureEvolutionUpPopupBaseParam(creatureData);

/// <summary>The same with the form before and the one after side by side.</summary>
public class UICreatureEvolutionLevelUpPopup : UICreatureEvolutionUpPopupBase
{
    public Skeleton skeletonBefore;
    public Skeleton skeletonAfter;

    public override void Refresh()
    {
        base.Refresh();
        var level = CreatureData.Ascend.Level;
        // Ascend level 3 looks up the form of level 2; level 0 stays at 0 instead of asking for
        // -1.
        GrowthResult.Show(skeletonBefore, Table.CreatureEvo.GetDataByAscend(CreatureData.Key, Math.Max(0, level - 1)), Small);
        GrowthResult.Show(skeletonAfter, TableCreatureEvoData, Small);
    }

    const float Small = 80;

    protected override IEnumerable<SceneObject> Beside() =>
    [
        new SceneObject("Before", Place.BottomLeft(0, 0).Offset(50, -4)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeletonBefore) },
        new SceneObject("After", Place.BottomRight(0, 0).Offset(-50, -4)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeletonAfter) },
    ];
}
