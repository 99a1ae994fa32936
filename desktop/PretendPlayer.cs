/// <summary>Presses buttons with the pointer, one after the other, each as soon as nothing lies over it.</summary>
/// <param name="names">Of the buttons' objects.</param>
sealed class PretendPlayer(IReadOnlyList<string> names)
{
    /// <summary>Frames to wait for a button, and to look at what the last one did.</summary>
    const int Patience = 30 * 60, Rest = 60;

    int pressed, waited;

    public bool IsDone => pressed == names.Count && waited >= Rest || waited > Patience;

    /// <summary>Before each frame.</summary>
    public void Step()
    {
        waited++;
        if (pressed == names.Count) return;
        var buttons = World.FindAll<Button>();
        if (buttons.Find(IsReady) is { } button)
        {
            // The next frame tells whether it can be touched there.
            Input.MovePointer(Camera.Main!.WorldToScreen(button.SceneObject.RectTransform!.WorldRect.Center.WithZ()));
            if (IsUnderPointer(button)) Press();
        }
        if (waited > Patience) EngineLog.Error($"No button \"{names[pressed]}\" could be pressed. There are: {string.Join(", ", buttons.Select(other => other.SceneObject.Name).Distinct())}.");
    }

    bool IsReady(Button button) => button.SceneObject.Name == names[pressed] && button is { IsRunning: true, Interactable: true };

    void Press()
    {
        Input.PressPointer();
        Input.ReleasePointer();
        pressed++;
        waited = 0;
    }

    static bool IsUnderPointer(Button button)
    {
        for (var at = CanvasInput.Over; at is not null; at = at.Parent)
            if (ReferenceEquals(at, button.SceneObject)) return true;
        return false;
    }
}
