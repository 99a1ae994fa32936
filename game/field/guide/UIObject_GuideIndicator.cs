/// <summary>A marker that fades in and out.</summary>
public class UIObject_GuideIndicator : Component
{
    const float FadeSeconds = 0.5f;

    public CanvasGroup canvasGroup;

    Tween tweener;

    public void SetActive(bool isActive)
    {
        if (canvasGroup == null || SceneObject.Active == isActive) return;
        if (isActive) SceneObject.Active = true;
        tweener = canvasGroup.FadeTo(isActive ? 1 : 0, FadeSeconds).Unscaled();
        // The object stays active until the fade has ended; switched off at once, it would vanish
        // without fading.
        if (!isActive) tweener.OnComplete(() => SceneObject.Active = false);
    }

    public void SetActiveImmediately(bool isActive)
    {
        // Drops a running fade, so that its callback can't switch the object off after this call.
        tweener?.Kill();
        tweener = null;
        SceneObject.Active = isActive;
    }

    protected override void WhenCreated()
    {
        if (canvasGroup != null) canvasGroup.Alpha = 0;
        SceneObject.Active = false;
    }

    protected override void WhenDisabled()
    {
        // The field is emptied before Complete, whose callback sets Active and could lead back
        // here.
        var fading = tweener;
        tweener = null;
        fading?.Complete();
    }
}
