/*
 * Holds an on/off state, shows it by a mark and agrees it with the toggle group above it, if there
 * is one. Clicks go through IsOn, where the group can refuse to let it be turned off. The group is
 * joined on enabling and left on disabling.
 */
namespace Engine;

/// <summary>On or off. Its child "Mark" is shown while it is on.</summary>
public class Toggle : Control, IPointerClick
{
    bool isOn;
    ToggleGroup? group;
    RectTransform? mark;

    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value || !value && group is not null && group.Keeps(this)) return;
            SetQuietly(value);
            if (!Created) return;
            // The state is already stored here, and the group hears of it before the listeners do.
            if (value) group?.Choose(this);
            Listeners.Call(Changed, value, this);
        }
    }

    /// <summary>Without a word to anybody.</summary>
    public void SetQuietly(bool value)
    {
        isOn = value;
        if (mark is not null) mark.SceneObject.Active = value;
    }

    public virtual void OnPointerClick(PointerEvent eventData)
    {
        if (Interactable) IsOn = !isOn;
    }

    protected internal override void WhenCreated()
    {
        mark = Parts.Find(SceneObject, "Mark");
        SetQuietly(isOn);
    }

    protected internal override void WhenEnabled()
    {
        base.WhenEnabled();
        // Looked up at each enabling, so a toggle that was moved while disabled joins the group it
        // is under now.
        group = InParents<ToggleGroup>();
        group?.Join(this);
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        group?.Leave(this);
        group = null;
    }
}
