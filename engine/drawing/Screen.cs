namespace Engine;

/// <summary>The picture that is drawn into, in pixels. Without a window it has the size that the layouts are made for.</summary>
public static class Screen
{
    public static Vector2 Size { get; private set; } = new(1280, 720);

    public static float Width => Size.X;
    public static float Height => Size.Y;
    public static float Aspect => Size.X / Size.Y;

    /// <summary>How fine the display is; the window tells.</summary>
    public static float DotsPerInch { get; set; } = 96;

    /// <summary>Grows with each change of the size.</summary>
    public static int Version { get; private set; }

    public static void Resize(float width, float height)
    {
        var size = new Vector2(Math.Max(1, width), Math.Max(1, height));
        if (size == Size) return;
        Size = size;
        Version++;
        foreach (var camera in World.FindAll<Camera>(inactive: true)) camera.MarkChanged();
        foreach (var canvas in World.FindAll<Canvas>(inactive: true)) canvas.MarkChanged();
    }
}
