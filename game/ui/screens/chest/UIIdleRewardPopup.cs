/// <summary>The treasure chest: what creatures have gathered since it was last emptied.</summary>
public partial class UIIdleRewardPopup : BaseUIPopup
{
    const int FRAME_UPDATE_INTERVAL = 10;
    const float SecondsInAnHour = 3600;

    public UIText textGoldPerHour;
    public UIText textGoldMaxStorage;
    public UIText textTimeRemaining;
    public SceneObject textNoReward;
    public SceneObject objDim;
    public Button buttonGet;
    public Image imageFilled;
    public UIItemElement[] uiItemElements;

    /// <summary>
    /// The cycle that the reward cells show now. RefreshRewards sets it, and EachFrame compares it
    /// with the chest to rebuild the cells only after a change.
    /// </summary>
    int m_LastCycle = -1;

    static UserIdleReward Chest => User.IdleReward;

    public override CurrencyState[] Currencies => CurrencyState.GoldAndGem;

    public override void Initialize()
    {
        base.Initialize();
        RefreshAll();
        LOG.FTUES.Send(LOG.FIRST.OPEN_IDLE_REWARD);
    }

    public override void Refresh()
    {
        base.Refresh();
        RefreshAll();
    }

    /// <summary>
    /// An empty chest gives a toast and leaves the popup open; the steps after that check run only
    /// when there is something to collect.
    /// </summary>
    public void OnGetClick()
    {
        if (!Chest.HasAnyReward())
        {
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_12));
            return;
        }
        // First: the rewards fly to the counters that are there without it.
        OnClosePopup();
        // The button's position is read after OnClosePopup, so the button has to outlast that
        // call.
        Chest.CollectRewards(buttonGet.Transform.Position);
        // Badge and event come after the collection, so that whoever reacts by looking at the
        // chest finds it collected.
        NotificationBadge.Notify(BadgeType.IdleReward);
        EventManager.Send(EventName.IdleReward.Collect);
        LOG.FTUES.Send(LOG.FIRST.CLAIM_IDLE_REWARD);
    }

    protected override void EachFrame()
    {
        // Lets one frame in ten through, those whose number divides by the interval. The remaining
        // time and the gauge may therefore lag by up to nine frames.
        if (Time.Frame % FRAME_UPDATE_INTERVAL != 0) return;
        RefreshTime();
        if (Chest.currentCycle != m_LastCycle) RefreshRewards();
    }

    void RefreshAll()
    {
        var row = Chest.TableIdleRewardData;
        // Scales the gold of one period to an hour: 5 gold every 7 seconds is 5 * 3600 / 7 =
        // 2571.43, shown as 2571. SecondsInAnHour is a float, so the fraction is still there to be
        // rounded.
        textGoldPerHour.text = Localize.Format(LocalizeKey.IdleReward_GoldPerHour_Value, (int)MathF.Round(row.goldPerPeriod * SecondsInAnHour / row.periodSeconds));
        // The most gold the chest can hold: 5 gold with a cycleMax of 480 gives 2400.
        textGoldMaxStorage.text = Localize.Format(LocalizeKey.IdleReward_MaxStorage_Value, row.goldPerPeriod * row.cycleMax);
        RefreshTime();
        RefreshRewards();
    }

    void RefreshTime()
    {
        var most = Chest.TableIdleRewardData.cycleMax;
        textTimeRemaining.text = Chest.currentCycle < most
            ? Localize.Format(LocalizeKey.IdleReward_RemainTimeMinutes, UtilTime.GetTimeDetailString(Chest.GetTimeToMaxCycles()))
            : Localize.Get(LocalizeKey.IdleReward_RemainTimeMinutesMax);
        // The cast makes this a float division: 120 of 480 cycles fill 0.25 of the gauge. Min
        // keeps it at 1 should the cycle run past the limit.
        imageFilled.FillAmount = Math.Min(1, (float)Chest.currentCycle / most);
    }

    void RefreshRewards()
    {
        var hasAny = Chest.HasAnyReward();
        UIUtility.ActivateElements(uiItemElements, Chest.GetCurrentRewards(), static (_, element, reward) => element.Initialize(reward));
        // One condition drives the text, the dim and the button, so that they can't contradict
        // each other.
        textNoReward.Active = objDim.Active = !hasAny;
        buttonGet.Interactable = hasAny;
        m_LastCycle = Chest.currentCycle;
    }
}
