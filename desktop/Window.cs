using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>The native window: what the player does to it reaches <see cref="Input"/>, <see cref="Screen"/> and <see cref="Loop"/>.</summary>
sealed unsafe class Window : IDisposable
{
    /// <summary>Of a display, when the window opens: bars of the system lie along its edges.</summary>
    const float LargestShare = 0.85f;

    /// <summary>No display; no OpenGL, an older one, or none that fits the display.</summary>
    static readonly string[] fatal = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Error: 65544 Description: WGL"];

    StopSignals? signals;

    public Window(int width, int height)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&HearTrouble);
        // Otherwise the library waits within a minimised window until it is shown again, and nobody could close it.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(width, height, "Vantor");
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        HostSystem.Current.Listen();
        ShowIcon(Path.Combine(AppContext.BaseDirectory, "content", "WindowIcon.png"));
        // Escape is the back key of the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
        Device.Graphics = Gl.Renderer;
        var display = Raylib.GetCurrentMonitor();
        if (Raylib.GetMonitorPhysicalWidth(display) is > 0 and var millimetres) Screen.DotsPerInch = Raylib.GetMonitorWidth(display) * PixelsPerPoint * 25.4f / millimetres;
        Clipboard.Connect(Raylib.GetClipboardText_, text => Raylib.SetClipboardText(text));
        Browser.Connect(address => Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose());
        PassEvents();
    }

    /// <summary>The player has asked for it, or the machine.</summary>
    public bool IsClosing { get; private set; }

    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>The library counts in points, which are larger than pixels on fine displays of macOS alone.</summary>
    static float PixelsPerPoint => (float)Raylib.GetRenderWidth() / Raylib.GetScreenWidth();

    /// <summary>Grows as the player has all things shown on this display, as far as there is room, and goes to its middle.</summary>
    public void FitDisplay()
    {
        var scale = Raylib.GetWindowScaleDPI().X / PixelsPerPoint;
        if (scale <= 1) return;
        var display = Raylib.GetCurrentMonitor();
        var room = new Vector2(Raylib.GetMonitorWidth(display), Raylib.GetMonitorHeight(display));
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        size *= Math.Min(scale, Math.Min(room.X / size.X, room.Y / size.Y) * LargestShare);
        var corner = Raylib.GetMonitorPosition(display) + (room - size) / 2;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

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
            if (IsMinimised) continue;
            Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            Raylib.SetMouseScale(PixelsPerPoint, PixelsPerPoint);
        }
        while (InputFeed.Pass());
    }

    /// <summary>Brings what was painted onto the display.</summary>
    public void Show() => Raylib.SwapScreenBuffer();

    /// <summary>The library says that it gets no window, and then breaks off because it goes on as if it had one. So the program ends here.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void HearTrouble(int level, sbyte* text, sbyte* values)
    {
        var told = Logging.GetLogMessage((nint)text, (nint)values);
        if (!fatal.Any(start => told.StartsWith(start, StringComparison.Ordinal))) return;
        HostSystem.Current.Complain("No window could be opened: this needs a display with OpenGL 3.3.");
        Environment.Exit(1);
    }

    static void ShowIcon(string file)
    {
        // The library finds no files in folders with letters of other languages.
        var icon = Raylib.LoadImageFromMemory(".png", File.ReadAllBytes(file));
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }

    /// <remarks>The signals stay: Windows keeps one that asked for the end waiting, and so it would whoever takes them back.</remarks>
    public void Dispose() => Raylib.CloseWindow();
}
