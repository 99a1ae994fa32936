using UI;

/// <summary>Says that mail is waiting.</summary>
public class UIMenuMail : UIMenu, IEventListener
{
    public ActiveToggler toggler;

    protected override SceneObject Dot()
    {
        var dot = Look.Badge().SwitchedOff();
        return new SceneObject("Badges", Place.Fill) { new ActiveToggler { _group = [dot] }.As(out toggler), dot };
    }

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

    public void Refresh() => toggler.SetToggle(User.Mail.HasMail());

    public override void OnModeChanged() => Refresh();

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Mail.Receive) Refresh();
    }
}
