using System.Globalization;

/// <summary>Presses buttons with the pointer, one after the other, each as soon as nothing lies over it.</summary>
/// <param name="names">Of the buttons' objects. One that ends with "?" is only waited for; "D*60" holds a key for so many frames, "Shift+S*5" two.</param>
sealed class PretendPlayer(IReadOnlyList<string> names)
{
    /// <summary>Frames between two buttons, to wait for one, and to look at what the last one did.</summary>
    const int Reaction = 20, Patience = 30 * 60, Rest = 60;

    int next, waited, rest;
    bool gaveUp;

    public bool IsDone => next == names.Count && waited >= rest || gaveUp;

    bool OnlyWaits => names[next].EndsWith('?');

    /// <summary>Before each frame.</summary>
    public void Step()
    {
        waited++;
        if (next == names.Count || waited < Reaction) return;
        if (names[next].Split('*') is [var keys, var frames])
        {
            Hold([.. keys.Split('+').Select(Enum.Parse<Key>)], int.Parse(frames, CultureInfo.InvariantCulture));
            return;
        }
        var buttons = World.FindAll<Button>();
        var ready = buttons.FindAll(IsReady);
        if (ready.Exists(IsUnderPointer)) GoOn();
        // The next frame tells whether it can be touched there. Several may have the name, and some be covered.
        else if (ready.Count > 0 && Camera.Main is { } camera) Input.MovePointer(camera.WorldToScreen(ready[(waited - Reaction) % ready.Count].SceneObject.RectTransform!.WorldRect.Center.WithZ()));
        if (waited <= Patience) return;
        gaveUp = true;
        EngineLog.Error($"No button \"{names[next]}\" could be pressed. There are: {string.Join(", ", buttons.Select(other => other.SceneObject.Name).Distinct())}.");
    }

    void Hold(Key[] keys, int frames)
    {
        if (waited == Reaction) Array.ForEach(keys, Input.PressKey);
        if (waited < Reaction + frames) return;
        Array.ForEach(keys, Input.ReleaseKey);
        next++;
        waited = 0;
    }

    bool IsReady(Button button) => button.SceneObject.Name == names[next].TrimEnd('?') && button is { IsRunning: true, Interactable: true };

    void GoOn()
    {
        rest = OnlyWaits ? 0 : Rest;
        if (!OnlyWaits)
        {
            Input.PressPointer();
            Input.ReleasePointer();
        }
        next++;
        waited = 0;
    }

    static bool IsUnderPointer(Button button)
    {
        for (var at = CanvasInput.Over; at is not null; at = at.Parent)
            if (ReferenceEquals(at, button.SceneObject)) return true;
        return false;
    }
}
