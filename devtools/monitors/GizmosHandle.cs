namespace Devtools;

/// <summary>Marks places of the world for developers. Call it in DrawDebug.</summary>
public static class GizmosHandle
{
    const float Line = 2;

    /// <summary>A box that one can look through, with clear edges.</summary>
    public static void DrawComplexCube(Vector3 center, Vector3 size, Color color)
    {
        if (Camera.Main is not { } camera) return;
        var (from, to) = (camera.WorldToScreen(center - size / 2), camera.WorldToScreen(center + size / 2));
        // The widgets for developers are placed from the upper left corner down.
        var box = new Rect(from.X, Screen.Height - to.Y, to.X - from.X, to.Y - from.Y);
        Fill(box, color.WithAlpha(0.4f));
        var edge = color.WithAlpha(0.8f);
        Fill(new Rect(box.Left, box.Bottom, box.Width, Line), edge);
        Fill(new Rect(box.Left, box.Top - Line, box.Width, Line), edge);
        Fill(new Rect(box.Left, box.Bottom + Line, Line, box.Height - Line * 2), edge);
        Fill(new Rect(box.Right - Line, box.Bottom + Line, Line, box.Height - Line * 2), edge);
    }

    static void Fill(Rect place, Color color) => DebugGui.Area(place, DebugStyle.None with { Fill = color }).Dispose();
}
