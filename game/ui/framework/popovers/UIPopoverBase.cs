/// <summary>A bubble that is there until the player touches something else.</summary>
public class UIPopoverBase : Component, ISelectTarget
{
    const float SecondsToGrow = 0.2f;

    RectTransform m_RectTransform;

    public RectTransform mRectTransform => m_RectTransform ??= SceneObject.RectTransform;

    public virtual void OnDeselect(PointerEvent eventData) => OnExit();

    public virtual void OnExit() => World.Destroy(SceneObject);

    public virtual void OnEnterAnimation()
    {
        // Stops a growth still running from an earlier call, so that two tweens don't drive the
        // scale at once.
        Transform.KillTweens();
        Transform.LocalScale = Vector3.Zero;
        Transform.ScaleTo(1, SecondsToGrow).Ease(Ease.OutBack).Unscaled();
    }

    /// <summary>
    /// Being selected is what lets a later touch elsewhere arrive as OnDeselect, which leads to
    /// OnExit.
    /// </summary>
    protected override void WhenEnabled() => CanvasInput.Selected = SceneObject;

    protected override void WhenDisabled() => Transform.KillTweens(complete: true);
}
