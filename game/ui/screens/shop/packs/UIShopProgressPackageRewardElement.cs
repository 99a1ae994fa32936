/*
 * Shows one step of a progress pack as a list row and lets the player claim it. Refresh works the
 * state out anew from the player's pack or, without one, from the account level, and RefreshState
 * turns the togglers to match. A press on the claim button checks the state again, marks the
 * claim, mails the rewards, saves and tells the shop to refresh. Initialize has to come before the
 * rest, because state, texts and ProgressPack all read m_Data.
 */
using KOL.Vantor.Table;

/// <summary>A step of a pack: what it pays, and whether that can be taken.</summary>
public partial class UIShopProgressPackageRewardElement : ListCell, IWidget
{
    /// <summary>
    /// Layout builds this many item elements, so a third reward would have none to go to.
    /// </summary>
    const int MostRewards = 2;

    public enum State
    {
        None = 0,
        Receivable = 1,
        LeftTime = 2,
        InProgress = 3,
        Claimed = 4,
        NotPurchased = 5,
    }

    public UIText txtCondition;
    public UIText txtState;
    public UIText txtLeftTime;
    public UIItemElement[] elements;
    /// <summary>On while the player doesn't have the pack.</summary>
    public ActiveToggler toggleNone;
    public ActiveToggler toggleRcvable;
    public ActiveToggler toggleInProgress;
    public ActiveToggler toggleLeftTime;
    public ActiveToggler toggleClaimText;
    public ActiveToggler toggleGroupClaimed;
    public ActiveToggler togglerNoti;

    TableShopProgressPackData m_Data;

    /// <summary>
    /// Looked up again on each access; null while the player has no pack of this group.
    /// </summary>
    public ShopProgressPack ProgressPack => User.Shop.ProgressPack.GetData(m_Data.groupKey);

    public void Initialize(TableShopProgressPackData row)
    {
        m_Data = row;
        Refresh();
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        Refresh();
    }

    public void Refresh()
    {
        var state = GetState();
        txtCondition.text = TableClient.Client(m_Data).GetCondition().Replace('\n', ' ');
        UIUtility.ActivateElements(elements, m_Data.Rewards, static (_, element, reward) => element.Initialize(reward));
        RefreshState(state);
        // Cleared without a pack, so that a row used again doesn't keep the time of an earlier
        // one.
        txtLeftTime.text = ProgressPack is { } pack ? UtilTime.FormatTimeRemaining(pack.GetLeftTimeNextMidnight()) : "";
        // The state alone isn't enough: a high enough level makes a step Receivable even for a
        // player without the pack.
        togglerNoti.SetToggle(state == State.Receivable && ProgressPack is not null);
    }

    /// <summary>
    /// With a pack, received is tested before claimable, and claimable before reached. Without one,
    /// only level packs tell steps apart: at level 12, with steps 1, 2 and 3 requiring 10, 15 and
    /// 20, step 1 is Receivable, step 2 is the current step and gets LeftTime, and step 3 is
    /// InProgress.
    /// </summary>
    public State GetState()
    {
        var isLevel = m_Data.requireType == ShopProgressConditionType.AccountLevel;
        if (ProgressPack is { } pack)
        {
            if (pack.IsReceived(m_Data.step)) return State.Claimed;
            if (!pack.IsClaimableStep(m_Data.step)) return State.InProgress;
            // Midnight doesn't bring a level, so an unreached level step gets the lock instead of
            // the countdown.
            return pack.IsReached(m_Data.groupKey, m_Data.step) ? State.Receivable : isLevel ? State.InProgress : State.LeftTime;
        }
        if (!isLevel) return State.None;
        if (m_Data.requireParam <= User.Account.Level) return State.Receivable;
        return m_Data.step == GetCurrentStep() ? State.LeftTime : State.InProgress;
    }

    public void RefreshState(State state)
    {
        // Tested before the first toggler changes, so a bad value leaves the row as it was.
        if (!Enum.IsDefined(state)) throw new ArgumentOutOfRangeException(nameof(state), state, "A step can't be like that.");
        // Follows the pack, not State.None: a level step can be Receivable while this is on.
        toggleNone.SetToggle(ProgressPack is null);
        toggleRcvable.SetToggle(state == State.Receivable && ProgressPack is not null);
        toggleInProgress.SetToggle(state == State.InProgress);
        toggleLeftTime.SetToggle(state == State.LeftTime);
        toggleClaimText.SetToggle(state == State.Claimed);
        toggleGroupClaimed.SetToggle(state == State.Claimed);
        txtState.text = state switch
        {
            State.None => "",
            State.LeftTime or State.InProgress => Localize.Get(ProgressPack is null ? LocalizeKey.Localize_ShopProgress_2 : LocalizeKey.Localize_ShopProgress_1),
            _ => Localize.Get(LocalizeKey.Localize_ShopProgress_0),
        };
    }

    /// <summary>The first step that the tamer's level doesn't exceed; 0 behind the last.</summary>
    public int GetCurrentStep() => Table.ShopProgressPack.GetDatas(m_Data.groupKey).FirstOrDefault(static row => row.requireParam >= User.Account.Level)?.step ?? 0;

    /// <summary>The pack goes on first: the mail saves, and a save in which the step still waited would pay twice.</summary>
    public void OnClickClaim()
    {
        // Worked out again at the press, since the button shows the state of the last refresh.
        if (ProgressPack is null || GetState() != State.Receivable) return;
        var rewards = RewardManager.Instance.ClearRewards().AddReward(m_Data.Rewards).Summary(desc: Localize.Get(LocalizeKey.Localize_Common_RewardToMail));
        // OnClaim gets the group alone while the rewards come from this row, so the check above is
        // what ties the claim to this step.
        User.Shop.ProgressPack.OnClaim(m_Data.groupKey);
        rewards.ReceiveMail(MailType.ShopPurchase, RSN.Shop, m_Data.Key);
        User.Save();
        // Sent after the claim and the save, so whoever reads the pack on these notices finds the
        // step already taken.
        EventManager.UI.Send(EventName.Shop.OnRefresh);
        NotificationBadge.Notify(BadgeType.ShopGroupProgress);
    }
}
