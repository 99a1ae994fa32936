/// <summary>What can be done with the creature for a reward. What is done stands last.</summary>
public partial class UICreatureIndexInfoPopupMissionState : UICreatureIndexInfoPopupState
{
    public UISetterCreatureSkeleton setterSkeleton;
    public UICreatureIndexMissionElement[] uiElements;

    public override void OnRefresh()
    {
        base.OnRefresh();
        // False sorts before true, so claimed missions go last. OrderBy is stable, so missions
        // within each group keep the order of the data.
        UIUtility.ActivateElements(uiElements, [.. Data.MissionDatas.OrderBy(static mission => mission.IsClaimed)], static (_, element, mission) => element.Initialize(mission));
        RefreshSkeleton();
    }

    public void RefreshSkeleton()
    {
        // The figure is the form of step 1, however far the player has evolved the creature. Set
        // goes first, because FitInto has to fit the new skeleton.
        setterSkeleton.Set(Table.CreatureEvo.GetDataByEvoStep(Data.Key, 1));
        setterSkeleton.skeleton.FitInto(FigureSize, FigureSize);
    }

    public override bool HasNotification() => Data.HasAnyReward();
}
