/*
 * Shows one mission with its reward, its progress and whether it can be claimed. Initialize stores
 * the mission, and Refresh derives the texts, gauge, dot and state from it. A press on the claim
 * button runs OnClaimClick, which refreshes the book's popups and sends out the news once the
 * claim has succeeded.
 */
using KOL.Vantor.Table;

/// <summary>A mission of the book with its reward.</summary>
public partial class UICreatureIndexMissionElement : UIDataElement<CreatureIndexMissionData>
{
    public enum State { InProgress, Claimable, Clear }

    public SceneObject goRedDot;

    /// <summary>One for each state.</summary>
    public SceneObject[] goStates;
    public UIText textDesc;
    public UIText textProgress;
    public Image imageProgress;
    public UIItemElement uiItemElement;

    bool IsEvolution => Data.Type == IndexMissionType.Evolution;

    public override void Initialize(CreatureIndexMissionData mission)
    {
        base.Initialize(mission);
        Refresh();
    }

    /// <summary>The form that the mission is about.</summary>
    public TableCreatureEvoData GetEvolutionTarget() => Data.Type switch
    {
        IndexMissionType.Get or IndexMissionType.Capture => Table.CreatureEvo.GetDataByAscend(Data.CreatureKey, 0),
        IndexMissionType.Evolution => Table.CreatureEvo.GetDataByEvoStep(Data.CreatureKey, Data.Level + 1),
        _ => throw new ArgumentOutOfRangeException(nameof(Data), Data.Type, "No form belongs to such missions."),
    };

    public void Refresh()
    {
        var isComplete = Data.IsComplete();
        var goal = IsEvolution ? 1 : Data.Destination;
        // Evolution missions are all or nothing, so they show 0/1 or 1/1. Others stop at their
        // goal: 7 of 5 reads 5/5 with a full gauge.
        var reached = IsEvolution ? isComplete ? 1 : 0 : Math.Min(Data.Current, goal);
        goRedDot.Active = isComplete && !Data.IsClaimed;
        textProgress.text = $"{reached}/{goal}";
        imageProgress.FillAmount = (float)reached / goal;
        textDesc.text = Localize.Format(Data.TableCreatureIndexMissionData.description, Localize.Get(GetEvolutionTarget().name), goal);
        uiItemElement.Initialize(Data.RewardData);
        // Cleared is tested first, so a mission that is both cleared and complete doesn't offer
        // its reward again.
        SetState(Data.IsCleared() ? State.Clear : isComplete ? State.Claimable : State.InProgress);
    }

    public void SetState(State state)
    {
        // Switching the others off in the same pass leaves just one of the three visible.
        for (var i = 0; i < goStates.Length; i++) goStates[i].Active = i == (int)state;
    }

    public void OnClaimClick()
    {
        // A claim that fails changes nothing on the screen and sends no event.
        if (!Data.OnClaim()) return;
        // Either popup may be absent, and is then skipped.
        UIPopupManager.Instance.GetPopup<UICreatureIndexPopup>()?.Refresh();
        UIPopupManager.Instance.GetPopup<UICreatureIndexInfoPopup>()?.Refresh();
        NotificationBadge.Notify(BadgeType.CreatureIndex);
        EventManager.UI.Send(EventName.CreatureIndex.OnRefresh);
    }
}
