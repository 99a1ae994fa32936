/// <summary>Small drawings that go round in a flat circle; those behind are paler and smaller.</summary>
public sealed class Circling : Renderer
{
    public Sprite Sprite { get; init; }
    public int Count { get; init; } = 3;

    /// <summary>Of the circle as it is seen.</summary>
    public Vector2 Size { get; init; } = new(1, 0.35f);

    /// <summary>Height of a drawing in front.</summary>
    public float SpriteSize { get; init; } = 0.25f;

    /// <summary>Rounds in a second.</summary>
    public float Speed { get; init; } = 0.6f;

    /// <summary>How far each one bobs up and down.</summary>
    public float Bob { get; init; } = 0.05f;

    public override Rect Bounds => new Rect(-Size / 2, Size).Grown(SpriteSize + Bob).Transformed(Transform.ToWorld);

    protected override void Draw(DrawList to)
    {
        if (Sprite is null) return;
        var brush = to.Brush;
        var (toWorld, time) = (Transform.ToWorld, (float)Time.Now);
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos((time * Speed + (float)i / Count) * MathF.Tau);
            var height = SpriteSize * (0.85f - sin * 0.15f);
            var size = new Vector2(height * Sprite.Size.X / Sprite.Size.Y, height);
            var at = new Vector2(cos, sin) * Size / 2 + new Vector2(0, MathF.Sin(time * 5 + i * 2) * Bob);
            to.Brush.Tint = ((Color)brush.Tint).WithAlpha(((Color)brush.Tint).A * (0.75f - sin * 0.25f));
            to.Quad(Sprite.Texture, toWorld, new Rect(at - Sprite.Pivot * size, size), Sprite.Uv);
        }
        to.Brush = brush;
    }
}
