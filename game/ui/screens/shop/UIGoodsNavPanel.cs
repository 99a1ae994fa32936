/// <summary>A page with goods, which may change while it is open.</summary>
/// <param name="changed">The message that there are others.</param>
/// <param name="timePassed">The message that countdowns go on.</param>
public abstract class UIGoodsNavPanel(string changed, string timePassed) : UINavPanel, IEventListener
{
    public override CurrencyState[] Currencies => CurrencyState.GoldAndGem;

    public override void OnEnter()
    {
        base.OnEnter();
        EventManager.UI.Add(this);
    }

    public override void OnExit()
    {
        EventManager.UI.Remove(this);
        base.OnExit();
    }

    /// <summary>The countdowns alone.</summary>
    public virtual void OnRefreshTimer() { }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg == changed) OnRefresh();
        else if (msg.Msg == timePassed) OnRefreshTimer();
    }
}
