using UI;

/// <summary>Shows the joystick as long as the player may walk: wherever on the ground one drags.</summary>
public class UIJoystick : Component, IEventListener, IWidget
{
    public ActiveToggler toggle;

    public SceneObject Layout()
    {
        var stick = new SceneObject("Stick", Place.Fill)
        {
            new Joystick(),
            // As deep as the ground, so that whoever stands on it is touched first.
            new Image { Tint = Color.Clear, SortingLayer = "Ground" },
            new SceneObject("Ring", Place.Center(150, 150))
            {
                new Image { Sprite = Look.Art("Knob"), Tint = Look.Text.WithAlpha(0.35f), TakesPointer = false },
                new SceneObject("Knob", Place.Center(70, 70)) { new Image { Sprite = Look.Art("Knob"), TakesPointer = false } },
            },
        };
        // Taps go through to the pet.
        stick.Layer = Layers.IgnoreRaycast;
        return new SceneObject(nameof(UIJoystick), Place.Fill)
        {
            this,
            new ActiveToggler { _toggle = true, _group = [stick] }.As(out toggle),
            stick,
        };
    }

    public void Toggle(bool isOn) => toggle.SetToggle(isOn);

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Input.EnableJoystick && msg.InParams is EventParam<bool> isOn) Toggle(isOn.item1);
    }

    protected override void WhenEnabled() => EventManager.UI.Add(this);

    protected override void WhenDisabled() => EventManager.UI.Remove(this);
}
