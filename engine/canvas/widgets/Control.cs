namespace Engine;

/// <summary>How a control answers to the pointer.</summary>
public enum Transition
{
    /// <summary>Shrinks a little while it is pressed.</summary>
    Scale,
    /// <summary>Darkens while it is pressed.</summary>
    Color,
    None,
}

/// <summary>A widget that the player operates.</summary>
public abstract class Control : Component, IPointerHover, IPointerPress, ISelectTarget
{
    bool interactable = true, hovered, pressed;
    Transition transition;
    ControlColors colors = ControlColors.Usual;
    Graphic? target;

    /// <summary>Off, it looks faded and does nothing, but still covers what lies behind it.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            Answer();
        }
    }

    public Transition Transition
    {
        get => transition;
        set
        {
            transition = value;
            Answer();
        }
    }

    public ControlColors Colors
    {
        get => colors;
        set
        {
            colors = value;
            Answer();
        }
    }

    /// <summary>The graphic whose colour shows its state; that of its own object unless set.</summary>
    public Graphic? Target { get => target ?? SceneObject?.Get<Graphic>(); set => target = value; }

    public virtual void OnPointerEnter(PointerEvent eventData) => Answer(ref hovered, true);
    public virtual void OnPointerExit(PointerEvent eventData) => Answer(ref hovered, false);
    public virtual void OnPointerDown(PointerEvent eventData) => Answer(ref pressed, true);
    public virtual void OnPointerUp(PointerEvent eventData) => Answer(ref pressed, false);

    public virtual void OnSelected(PointerEvent eventData) => Answer();
    public virtual void OnDeselect(PointerEvent eventData) => Answer();

    protected internal override void WhenEnabled() => ControlLooks.Show(this, atOnce: true);

    protected internal override void WhenDisabled()
    {
        hovered = pressed = false;
        ControlLooks.Show(this, atOnce: true);
    }

    /// <summary>What the state does to the size, on top of the object's own scale.</summary>
    internal float ShownScale = 1;
    internal float WantedScale => transition == Transition.Scale && pressed && hovered && interactable ? 0.94f : 1;
    internal bool IsAnswering;

    internal Color WantedShade =>
        transition == Transition.None || !Running ? Color.White
        : !interactable ? colors.Disabled
        : pressed ? colors.Pressed
        : hovered ? colors.Highlighted
        : ReferenceEquals(CanvasInput.Selected, SceneObject) ? colors.Selected
        : colors.Normal;

    void Answer(ref bool state, bool value)
    {
        state = value;
        Answer();
    }

    void Answer()
    {
        if (Running) ControlLooks.Show(this, atOnce: false);
    }
}
