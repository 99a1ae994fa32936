/// <summary>Everything flat of a map in one go: the grounds, and what grows or lies on them.</summary>
public sealed class MapGround : Renderer
{
    readonly record struct Piece(Sprite Sprite, Vector2 At);

    readonly List<MapShape> shapes = [];
    readonly List<Piece> pieces = [];

    /// <summary>The area that it covers.</summary>
    public Rect Area { get; init; }

    public override Rect Bounds => Area.Transformed(Transform.ToWorld);

    /// <summary>Later ones cover earlier ones.</summary>
    public void Add(MapShape shape) => shapes.Add(shape);

    /// <summary>Above all grounds. A drawing that isn't there leaves a gap.</summary>
    public void Add(string drawing, Vector2 at)
    {
        if (ResourceManager.GetSprite(drawing) is { } sprite) pieces.Add(new Piece(sprite, at));
    }

    protected override void Draw(DrawList to)
    {
        var toWorld = Transform.ToWorld;
        var view = to.View.Transformed(Transform.ToLocal);
        var pixel = to.PixelSize * view.Height / to.View.Height;
        foreach (var shape in shapes) shape.Draw(to, toWorld, view, pixel);
        foreach (var piece in pieces)
        {
            var size = piece.Sprite.Size / Sprite.UnitsPerWorldUnit;
            var area = new Rect(piece.At - piece.Sprite.Pivot * size, size);
            if (area.Overlaps(view)) to.Quad(piece.Sprite.Texture, toWorld, area, piece.Sprite.Uv);
        }
    }
}
