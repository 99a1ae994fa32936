using KOL.Vantor.Table;

/// <summary>The reward for a level of the tamer.</summary>
public partial class UILevelRewardElement : UKolTableItemElement<TableTamerLevelProgressRewardData>
{
    public enum State
    {
        Claimable = 0,
        Claimed = 1,
        InProgress = 2,
    }

    public SceneObject goRedDot;

    /// <summary>One for each state.</summary>
    public SceneObject[] goStates;

    public UIText textLevel;
    public UIItemElement uiItemElement;

    /// <summary>The level has been reached.</summary>
    public ActiveToggler toggleComplete;

    public ActiveToggler toggleDim;

    public RewardData RewardData { get; private set; }

    State CurrentState =>
        User.ProgressReward.IsClaimed(Data.level) ? State.Claimed
        : User.Account.Level < Data.level ? State.InProgress
        : State.Claimable;

    public override void Initialize(TableTamerLevelProgressRewardData row)
    {
        base.Initialize(row);
        RewardData = row.RewardData;
        uiItemElement.Initialize(RewardData);
        Refresh();
    }

    public void Refresh()
    {
        var state = CurrentState;
        textLevel.text = Data.level.ToString();
        for (var i = 0; i < goStates.Length; i++) goStates[i].Active = i == (int)state;
        goRedDot.Active = state == State.Claimable;
        toggleComplete.SetToggle(state != State.InProgress);
        toggleDim.SetToggle(state == State.Claimed);
    }

    /// <summary>Marked before it is given, so that no save holds the reward without the mark.</summary>
    public void OnClaimClick()
    {
        if (CurrentState != State.Claimable) return;
        User.ProgressReward.Claim(Data.level);
        RewardManager.Instance.ClearRewards().AddReward(RewardData).Summary().Receive(RSN.TamerProgressReward, "").Sync(SyncType.Immediately);
        NotificationBadge.Notify(BadgeType.TamerInfoProgressReward);
        // With the dot on its tab.
        InParents<UIPlayerInfoPopup>().Refresh();
    }
}
