public partial class UITopBar : IEventListener, IEvent<TopBarCurrencyStateEvent>, IEvent<TopBarCurrencyTweenEvent>
{
    /// <summary>
    /// A message counts only if its parameters have the expected types as well; otherwise it passes
    /// without effect.
    /// </summary>
    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg)
        {
            // The two numbers are the experience before and after. The level is set at once, while
            // the bar first waits for its delay.
            case EventName.Account.ExpUp when msg.InParams is EventParam<int, int> exp:
                uiTamerInfo.PlayAnimation(exp.item1, exp.item2);
                uiTamerInfo.RefreshLevel(User.Account.Level);
                break;
            case EventName.Account.LevelUp:
                uiTamerInfo.RefreshLevel(User.Account.Level);
                break;
            case EventName.CombatPower.Refresh when msg.InParams is EventParam<int> power:
                OnCombatPowerChanged(power.item1);
                break;
        }
    }

    /// <summary>
    /// A Pop looks only at the pusher and ignores the states. A Push triggered without states
    /// arrives as an empty set, which switches all slots off until it is popped.
    /// </summary>
    public void OnEvent(TopBarCurrencyStateEvent state)
    {
        if (state.eventType == CurrencyStateEventType.Pop) PopCurrencyState(state.pusher);
        else if (state.eventType == CurrencyStateEventType.Push) PushCurrencyState(state.states, state.pusher);
    }

    /// <summary>
    /// Does nothing when no slot is found for that currency.
    /// </summary>
    public void OnEvent(TopBarCurrencyTweenEvent tween) => FindSlot(tween.key)?.TweenCurrency();

    protected override void WhenDestroyed()
    {
        if (isListening) StopListening();
    }

    /// <summary>
    /// The flag makes repeated calls harmless: subscribed twice, the handlers would run twice, and
    /// a single StopListening would not remove them all.
    /// </summary>
    void Listen()
    {
        if (isListening) return;
        isListening = true;
        this.AddListener<TopBarCurrencyStateEvent>();
        this.AddListener<TopBarCurrencyTweenEvent>();
        EventManager.UI.Add(this);
        CombatPower.OnCombatPowerChanged += OnCombatPowerChanged;
    }

    /// <summary>
    /// Mirrors Listen line by line, so a subscription added there needs its removal here. Clearing
    /// the flag lets Listen subscribe again.
    /// </summary>
    void StopListening()
    {
        isListening = false;
        this.RemoveListener<TopBarCurrencyStateEvent>();
        this.RemoveListener<TopBarCurrencyTweenEvent>();
        EventManager.UI.Remove(this);
        CombatPower.OnCombatPowerChanged -= OnCombatPowerChanged;
    }
}
