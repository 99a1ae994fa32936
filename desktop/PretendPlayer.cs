using System.Globalization;

/// <summary>Presses buttons with the pointer, one after the other, each as soon as nothing lies over it.</summary>
/// <param name="names">Of the buttons' objects. One that ends with "?" is only waited for, one with "+" is pressed until the next can be. "D*60" holds a key for so many frames, "Shift+S*5" two; "=Mira" writes; "A>B" drags one thing onto another.</param>
sealed class PretendPlayer(IReadOnlyList<string> names)
{
    /// <summary>Frames between two buttons, to wait for one, and to look at what the last one did.</summary>
    const int Reaction = 20, Patience = 60 * 60, Rest = 60;

    int heldUp, next, waited, rest, dragging;
    bool gaveUp;

    /// <summary>Whether something else goes first. It may be waiting for a press itself, so patience ends here too.</summary>
    public static Func<bool>? IsHeldUp { get; set; }

    public bool IsDone => next == names.Count && waited >= rest || gaveUp;

    bool OnlyWaits => names[next].EndsWith('?');

    bool Repeats => names[next].EndsWith('+');

    /// <summary>Before each frame.</summary>
    public void Step()
    {
        if (heldUp < Patience && IsHeldUp?.Invoke() == true)
        {
            heldUp++;
            return;
        }
        waited++;
        if (next == names.Count || waited < (Repeats ? Reaction / 4 : Reaction)) return;
        if (names[next].TrimEnd('?', '+').Split('*') is [var keys, var frames])
        {
            Hold([.. keys.Split('+').Select(Enum.Parse<Key>)], int.Parse(frames, CultureInfo.InvariantCulture));
            return;
        }
        if (names[next].StartsWith('='))
        {
            Input.Type(names[next][1..]);
            Advance();
            return;
        }
        if (names[next].Split('>') is [var from, var to] && Find(from) is { } start && Find(to) is { } end)
        {
            Drag(start, end);
            return;
        }
        var buttons = World.FindAll<Button>();
        if (Repeats && LooksAhead(buttons)) return;
        var ready = buttons.FindAll(button => IsReady(button, names[next]));
        if (ready.Exists(IsUnderPointer)) GoOn();
        // The next frame tells whether it can be touched there. Several may have the name, and some be covered.
        else if (ready.Count > 0) Point(ready[waited % ready.Count].SceneObject);
        if (waited <= Patience) return;
        gaveUp = true;
        EngineLog.Error($"No button \"{names[next]}\" could be pressed. There are: {string.Join(", ", buttons.Select(other => other.SceneObject.Name).Distinct())}.");
    }

    /// <summary>Now and then the pointer goes to the next button: it may be there already, but covered.</summary>
    bool LooksAhead(List<Button> buttons)
    {
        var following = next + 1 < names.Count ? buttons.FindAll(button => IsReady(button, names[next + 1])) : [];
        if (following.Exists(IsUnderPointer)) Advance();
        else if (following.Count > 0 && waited % 3 == 0) Point(following[waited / 3 % following.Count].SceneObject);
        else return false;
        return true;
    }

    void Hold(Key[] keys, int frames)
    {
        if (waited == Reaction) Array.ForEach(keys, Input.PressKey);
        if (waited < Reaction + frames) return;
        Array.ForEach(keys, Input.ReleaseKey);
        Advance();
    }

    /// <summary>Each frame brings one of the things that a hand does.</summary>
    void Drag(SceneObject from, SceneObject to)
    {
        switch (dragging++)
        {
            case 0: Point(from); break;
            case 1: Input.PressPointer(); break;
            case 2 or 3: Point(to); break;
            default:
                Input.ReleasePointer();
                (dragging, rest) = (0, Rest);
                Advance();
                break;
        }
    }

    static SceneObject? Find(string name) => World.FindAll<Graphic>().Find(seen => seen.IsRunning && seen.SceneObject.Name == name)?.SceneObject;

    static void Point(SceneObject at)
    {
        if (Camera.Main is { } camera) Input.MovePointer(camera.WorldToScreen(at.RectTransform!.WorldRect.Center.WithZ()));
    }

    void Advance()
    {
        next++;
        waited = 0;
    }

    static bool IsReady(Button button, string name) => button.SceneObject.Name == name.TrimEnd('?', '+') && button is { IsRunning: true, Interactable: true };

    void GoOn()
    {
        rest = OnlyWaits ? 0 : Rest;
        if (!OnlyWaits)
        {
            Input.PressPointer();
            Input.ReleasePointer();
        }
        if (Repeats) waited = 0;
        else Advance();
    }

    /// <summary>And takes a press: some popups wait for a moment.</summary>
    static bool IsUnderPointer(Button button)
    {
        var isUnder = false;
        for (var at = CanvasInput.Over; at is not null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is { IsRunning: true, TakesInput: false }) return false;
            isUnder |= ReferenceEquals(at, button.SceneObject);
        }
        return isUnder;
    }
}
