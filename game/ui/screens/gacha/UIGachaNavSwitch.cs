/// <summary>
/// Switches between the egg pages and tells the hatchery about it. OnInitialize prepares each page
/// and notes the first index; OnSelect plays the change of the egg, lets the base class switch, and
/// sends ChangeEgg, which makes the popup refresh.
/// </summary>
public class UIGachaNavSwitch : UINavSwitch<UIGachaNavSwitch.State>
{
    public enum State
    {
        Basic = 0,
        Advanced = 1,
        Premium = 2,
    }

    public Animator eggAnim;

    int m_SelectIndex;

    /// <summary>Null when the page holds no egg.</summary>
    public UIGachaBasePanel GetCurrentPanel() => Selection < 0 ? null : uiNavBinders[Selection].panel as UIGachaBasePanel;

    public override void OnInitialize(IEventParam eventParam)
    {
        foreach (var binder in uiNavBinders) binder.Initialize(this, eventParam);
        m_SelectIndex = eventParam is EventParam<int> selection ? selection.item1 : 0;
    }

    public override void OnSelect(int selection)
    {
        // OnInitialize has noted the first page, so opening at page 2 and selecting 2 plays no
        // change.
        if (selection != m_SelectIndex) eggAnim.Play("Change");
        m_SelectIndex = selection;
        base.OnSelect(selection);
        // Sent after the base class has switched, because the popup then asks GetCurrentPanel for
        // the picture.
        EventManager.Default.Send(EventName.Gacha.ChangeEgg);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.HatchNav, Enum.GetName((State)selection) ?? "None");
    }
}
