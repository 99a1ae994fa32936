using KOL.Vantor.Table;

/// <summary>A form of a creature with its stars. What the player hasn't seen yet is a shadow.</summary>
public partial class UICreatureEvo : Component
{
    [MayBeMissing] public SceneObject goQuestion;
    public UICreatureEvoStar uiEvoStarBefore;

    /// <summary>Behind the others: those of the form before.</summary>
    [MayBeMissing] public UICreatureEvoStar uiEvoStarBG;
    public Skeleton skeletonBefore;

    public void Refresh(TableCreatureEvoData tableCreatureEvoData, int evoStep, bool isHidden)
    {
        uiEvoStarBefore.Refresh(evoStep, containsBG: false);
        if (uiEvoStarBG != null) uiEvoStarBG.Refresh(evoStep - 1, containsBG: true);
        if (goQuestion != null) goQuestion.Active = isHidden;
        skeletonBefore.SetSkeletonAnimation(tableCreatureEvoData.spine, loop: true, "Idle");
        skeletonBefore.Tint = isHidden ? Color.Black : Color.White;
    }
}
