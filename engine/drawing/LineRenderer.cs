namespace Engine;

/// <summary>Draws a line through points.</summary>
public sealed class LineRenderer : Renderer
{
    /// <summary>Change them at any time; the next picture shows it.</summary>
    public List<Vector3> Points { get; init; } = [];

    /// <summary>The points are seen from the object and move with it, instead of standing in the world.</summary>
    public bool Local { get; set; }

    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Drawn from left to right along the line.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>How often the sprite repeats in one unit; 0 stretches it over the line.</summary>
    public float RepeatsPerUnit { get; set; }

    /// <summary>Round joints and ends instead of square ones.</summary>
    public bool Round { get; set; }

    public override Rect Bounds
    {
        get
        {
            if (Points.Count < 2) return default;
            var (min, max) = (Points[0].XY(), Points[0].XY());
            foreach (var point in Points)
            {
                min = Vector2.Min(min, point.XY());
                max = Vector2.Max(max, point.XY());
            }
            var area = Rect.Between(min, max).Grown(MathF.Max(StartWidth, EndWidth));
            return Local ? area.Transformed(Transform.ToWorld) : area;
        }
    }

    protected internal override void Draw(DrawList to)
    {
        var toWorld = Local ? Transform.ToWorld : Matrix3x2.Identity;
        var scale = MathF.Sqrt(MathF.Abs(toWorld.GetDeterminant()));
        using var lease = Buffers<Ribbon.Point>.Rent(out var band);
        for (var i = 0; i < Points.Count; i++)
        {
            var t = (float)i / (Points.Count - 1);
            var width = StartWidth + (EndWidth - StartWidth) * t;
            band.Add(new(Vector2.Transform(Points[i].XY(), toWorld), width / 2 * scale, Color.Lerp(StartColor, EndColor, t)));
        }
        Ribbon.Draw(to, band, Sprite, RepeatsPerUnit / scale, Round);
    }
}
