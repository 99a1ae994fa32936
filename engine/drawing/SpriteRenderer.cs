namespace Engine;

/// <summary>Shows a sprite in the world, about its pivot.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>In world units; the sprite's own size unless set.</summary>
    public Vector2? Size { get; set; }

    public bool FlipX { get; set; }

    public override Rect Bounds => Sprite is null ? default : Shape.Transformed(Transform.ToWorld);

    protected internal override void Draw(DrawList to)
    {
        if (Sprite is null) return;
        var uv = Sprite.Uv;
        if (FlipX) uv = new Rect(uv.Right, uv.Bottom, -uv.Width, uv.Height);
        to.Quad(Sprite.Texture, Transform.ToWorld, Shape, uv);
    }

    Rect Shape
    {
        get
        {
            var size = Size ?? Sprite!.Size / Sprite.UnitsPerWorldUnit;
            var pivot = FlipX ? new Vector2(1 - Sprite!.Pivot.X, Sprite.Pivot.Y) : Sprite!.Pivot;
            return new Rect(-pivot * size, size);
        }
    }
}
