/// <summary>How popups come and go, whatever the speed of the game.</summary>
static class PopupMotion
{
    const string Panel = "Panel";
    /// <summary>
    /// In seconds. The opening fade uses half of its time, 0.1, so the panel is fully opaque while
    /// it still grows.
    /// </summary>
    const float Opening = 0.2f, Closing = 0.12f;

    public static Animator For(SceneObject[] layout)
    {
        var (open, close) = (Open(), Close());
        // Looks only at the parts passed in, not at their children; a layout without such a part
        // just fades.
        if (layout.Any(part => part.Name == Panel))
        {
            open.Child(Panel).Ease(Ease.OutBack).Scale((0, 0.85f), (Opening, 1));
            close.Child(Panel).Ease(Ease.InQuad).Scale((0, 1), (Closing, 0.9f));
        }
        // BaseUIPopup.Close fires "Close"; leaving that state for "Closed" makes the detector
        // report the end, upon which the popup is released and destroyed.
        return new Animator
        {
            new AnimatorState("Open", open) { StateChange.To("Close").On("Close") },
            new AnimatorState("Close", close) { new AnimatorCloseDetector(), StateChange.To("Closed").AtEnd() },
            new AnimatorState("Closed"),
        }.OnUnscaledTime();
    }

    static Clip Open() => new Clip("Open").Alpha((0, 0), (Opening / 2, 1));

    static Clip Close() => new Clip("Close").Alpha((0, 1), (Closing, 0));

    static Animator OnUnscaledTime(this Animator animator)
    {
        // Otherwise a popup could not finish closing while game time stands still.
        animator.Unscaled = true;
        return animator;
    }
}
