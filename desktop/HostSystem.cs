using Raylib_cs;

/// <summary>What the graphics library leaves to do on Linux, Windows and macOS, each in its own way. Their folders say how.</summary>
abstract class HostSystem
{
    readonly Queue<(Vector2 At, bool IsDown)> presses = new();
    Vector2 pointer;

    public static HostSystem Current { get; } =
        OperatingSystem.IsWindows() ? new WindowsSystem() : OperatingSystem.IsMacOS() ? new MacSystem() : new LinuxSystem();

    /// <summary>As the engine knows it.</summary>
    public static bool HoldsButton { get; private set; }

    /// <summary>The machine ends the program as soon as everybody has heard of it.</summary>
    public event Action? Ending;

    /// <summary>The file that draws.</summary>
    public abstract string OpenGl { get; }

    /// <summary>Held for copying, pasting and the like.</summary>
    public virtual IEnumerable<KeyboardKey> CommandKeys => [KeyboardKey.LeftControl, KeyboardKey.RightControl];

    /// <summary>For what the program says. Before it says anything.</summary>
    public virtual void FindConsole() { }

    /// <summary>Why the program can't start.</summary>
    public virtual void Complain(string text) => Console.Error.WriteLine(text);

    /// <summary>Once the window is open.</summary>
    public abstract void Listen();

    /// <summary>Tells the engine what the pointer did.</summary>
    /// <returns>Whether there is more, which needs another look at the library.</returns>
    public virtual bool PassPointer()
    {
        while (presses.TryDequeue(out var press))
        {
            // Also where it is already: the engine may have started anew since.
            Input.MovePointer(pointer = FromBelow(press.At));
            HoldButton(press.IsDown);
        }
        if (FromBelow(Raylib.GetMousePosition()) is var at && at != pointer) Input.MovePointer(pointer = at);
        // A window that loses the focus hears of no release.
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != HoldsButton) HoldButton(!HoldsButton);
        return false;
    }

    /// <summary>The library forgets a press that ends before its next look, as each tap does.</summary>
    /// <param name="at">Pixels from the upper left corner.</param>
    public void HearPress(Vector2 at, bool isDown) => presses.Enqueue((at, isDown));

    public void HearOfEnd() => Ending?.Invoke();

    public static void HoldButton(bool holds)
    {
        HoldsButton = holds;
        if (holds) Input.PressPointer();
        else Input.ReleasePointer();
    }

    static Vector2 FromBelow(Vector2 at) => new(at.X, Screen.Height - at.Y);
}
