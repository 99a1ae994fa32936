using System.Diagnostics;
using Raylib_cs;

/// <summary>The native window: what the player does to it reaches <see cref="Input"/>, <see cref="Screen"/> and <see cref="Loop"/>.</summary>
sealed class Window : IDisposable
{
    const string NoWindow = "No window could be opened: this needs a display with OpenGL 3.3.";

    StopSignals? signals;

    public Window(int width, int height)
    {
        if (!X11Events.HasDisplay()) throw new InvalidOperationException(NoWindow);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        // Otherwise the library waits within a minimised window until it is shown again, and nobody could close it.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(width, height, "Vantor");
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException(NoWindow);
        X11Events.Listen();
        ShowIcon(Path.Combine(AppContext.BaseDirectory, "content", "WindowIcon.png"));
        // Escape is the back key of the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
        Device.Graphics = Gl.Renderer;
        var display = Raylib.GetCurrentMonitor();
        if (Raylib.GetMonitorPhysicalWidth(display) is > 0 and var millimetres) Screen.DotsPerInch = Raylib.GetMonitorWidth(display) * 25.4f / millimetres;
        Clipboard.Connect(Raylib.GetClipboardText_, text => Raylib.SetClipboardText(text));
        Browser.Connect(address => Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose());
        PassEvents();
    }

    /// <summary>The player has asked for it, or the machine.</summary>
    public bool IsClosing { get; private set; }

    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Ctrl+C and a shutdown close the window as its own button does, instead of ending the program.</summary>
    public void CloseOnSignals() => signals = new StopSignals();

    /// <summary>Tells the engine what happened since the last call.</summary>
    public void PassEvents()
    {
        do
        {
            Raylib.PollInputEvents();
            // The library forgets it with the next call.
            IsClosing |= Raylib.WindowShouldClose() || signals is { Came: true };
            if (!IsMinimised) Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        }
        while (InputFeed.Pass());
    }

    /// <summary>Brings what was painted onto the display.</summary>
    public void Show() => Raylib.SwapScreenBuffer();

    static void ShowIcon(string file)
    {
        var icon = Raylib.LoadImage(file);
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }

    public void Dispose()
    {
        Raylib.CloseWindow();
        signals?.Dispose();
    }
}
