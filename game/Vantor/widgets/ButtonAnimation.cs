namespace Vantor;

/// <summary>Lets a control that has no press animation of its own give way under the finger.</summary>
public class ButtonAnimation : Component, IPointerPress
{
    /// <summary>Only while it can be used.</summary>
    public Control button;
    /// <summary>What shrinks; the own object unless set.</summary>
    public Transform target;

    readonly PressTweens tweens = new();

    public void OnPointerDown(PointerEvent eventData) => PlayDownAnimation();

    public void OnPointerUp(PointerEvent eventData) => PlayUpAnimation();

    public void PlayDownAnimation()
    {
        if (button is { Interactable: true }) tweens.Down(target);
    }

    public void PlayUpAnimation() => tweens.Up(target);

    protected override void WhenEnabled() => target ??= Transform;

    protected override void WhenDisabled()
    {
        tweens.Stop();
        target.LocalScale = Vector3.One;
    }
}
