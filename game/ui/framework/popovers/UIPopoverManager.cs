/*
 * Keeps one popover for reuse, switching it on and off instead of creating and destroying it.
 * Layout builds it together with its manager, switched off at first; Show then fills and places
 * it. While enabled, the manager listens to UI events and hides the popover when a popup opens or
 * closes.
 */
using Vantor;

/// <summary>The one popover of the screen: <c>UIPopoverManager.Instance.Show(text, Transform.Position)</c></summary>
public class UIPopoverManager : MonoSingleton<UIPopoverManager>, IEventListener
{
    public UIPopover uiPopover;

    public bool IsShowing => uiPopover.SceneObject.Active;

    public static SceneObject Layout()
    {
        var manager = new UIPopoverManager { uiPopover = new UIPopover() };
        return new SceneObject("Popover", Place.Fill) { manager, manager.uiPopover.Layout().SwitchedOff() };
    }

    public void Initialize() => Hide();

    public void Release() => Hide();

    public void Show(string text, Vector3 worldPosition)
    {
        // Goes first, so that WhenEnabled has selected a hidden popover before it is measured and
        // grows.
        uiPopover.SceneObject.Active = true;
        uiPopover.Show(text, worldPosition);
    }

    public void Hide() => uiPopover.SceneObject.Active = false;

    /// <summary>What it explains goes away with its popup, or gets covered by another.</summary>
    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg is EventName.UIPopup.Open or EventName.UIPopup.Close) Hide();
    }

    protected override void WhenEnabled() => EventManager.UI.Add(this);

    protected override void WhenDisabled() => EventManager.UI.Remove(this);
}
