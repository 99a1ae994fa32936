using Raylib_cs;

namespace Benchmarks;

/// <summary>The least that the graphics library needs to show something.</summary>
static class BareWindow
{
    public const string Argument = "bare-window";

    public static void ShowOneFrame()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(1280, 720, "Bare");
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.White);
        Raylib.EndDrawing();
        Raylib.CloseWindow();
    }
}
