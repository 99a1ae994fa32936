/// <summary>Says that mail is waiting.</summary>
public class UIMenuMail : UIMenu, IEventListener
{
    public ActiveToggler toggler;

    protected override SceneObject Dot() => new("Badges", Place.Fill) { Look.Badge().ShownBy(out toggler) };

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        EventManager.UI.Add(this);
    }

    public override void Release()
    {
        base.Release();
        EventManager.UI.Remove(this);
    }

    public void Refresh() => toggler.SetToggle(User.Mail.IsMailWaiting());

    public override void OnModeChanged() => Refresh();

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Mail.Receive) Refresh();
    }

    /// <summary>Nobody says when mail expires, or when the clock is put right.</summary>
    protected override void EachFrame() => Refresh();
}
