namespace Engine;

/// <summary>Places a text on the pixels of the picture: sharp while it rests, smooth while it moves or grows.</summary>
struct PixelFit
{
    Vector2 place;
    float size;

    /// <summary>Pixels in a unit of the text that it is to be drawn for.</summary>
    public float Scale { get; private set; }

    /// <summary>Follows the widget; the answer turns pixels around its pivot into places in the world.</summary>
    public Matrix3x2 Follow(SceneObject widget, in Rect view)
    {
        var pixels = Screen.Height / view.Height;
        var m = widget.Transform.ToWorld;
        var newSize = new Vector2(m.M21, m.M22).Length() * pixels;
        var newPlace = (new Vector2(m.M31, m.M32) - view.Min) * pixels;
        var keepsSize = IsNear(size, newSize);
        var keepsPlace = size == 0 || Vector2.DistanceSquared(place, newPlace) < 0.001f;
        (size, place) = (newSize, newPlace);

        if (keepsSize)
        {
            if (!IsNear(Scale, newSize)) Scale = newSize;
        }
        else if (newSize < Scale * 0.6f || newSize > Scale * 1.6f)
        {
            Scale = MathF.Max(newSize, SizeAtRest(widget, pixels));
        }

        var isUpright = m.M12 == 0 && m.M21 == 0 && m.M11 > 0 && IsNear(m.M11, m.M22);
        if (!keepsPlace || !isUpright || !IsNear(Scale, newSize)) return Matrix3x2.CreateScale(1 / Scale) * m;
        // Not at the half, where many widgets are and the smallest error would shake them.
        var corner = new Vector2(MathF.Floor(newPlace.X + 0.52f), MathF.Floor(newPlace.Y + 0.52f));
        var at = view.Min + corner / pixels;
        return new Matrix3x2(1 / pixels, 0, 0, 1 / pixels, at.X, at.Y);
    }

    /// <summary>What most widgets grow or shrink to in the end: the size of their canvas.</summary>
    static float SizeAtRest(SceneObject widget, float pixels) =>
        Canvas.RootOf(widget) is { } canvas ? canvas.Transform.WorldScale.Y * pixels : 0;

    static bool IsNear(float a, float b) => MathF.Abs(a - b) <= b * 0.001f;
}
