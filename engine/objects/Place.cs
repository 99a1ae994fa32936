namespace Engine;

/// <summary>A rectangle inside its parent's. Start from one of the named places and refine it.</summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 ExtraSize)
{
    /// <summary>As large as the parent.</summary>
    public static Place Fill { get; } = new(Vector2.Zero, Vector2.One, Half, Vector2.Zero, Vector2.Zero);

    public static Place Center(float width, float height) => At(0.5f, 0.5f, width, height);
    public static Place Top(float width, float height) => At(0.5f, 1, width, height);
    public static Place Bottom(float width, float height) => At(0.5f, 0, width, height);
    public static Place Left(float width, float height) => At(0, 0.5f, width, height);
    public static Place Right(float width, float height) => At(1, 0.5f, width, height);
    public static Place TopLeft(float width, float height) => At(0, 1, width, height);
    public static Place TopRight(float width, float height) => At(1, 1, width, height);
    public static Place BottomLeft(float width, float height) => At(0, 0, width, height);
    public static Place BottomRight(float width, float height) => At(1, 0, width, height);

    /// <summary>A strip along an edge, as long as the parent.</summary>
    public static Place TopStrip(float height) => new(new(0, 1), new(1, 1), new(0.5f, 1), Vector2.Zero, new(0, height));
    public static Place BottomStrip(float height) => new(new(0, 0), new(1, 0), new(0.5f, 0), Vector2.Zero, new(0, height));
    public static Place LeftStrip(float width) => new(new(0, 0), new(0, 1), new(0, 0.5f), Vector2.Zero, new(width, 0));
    public static Place RightStrip(float width) => new(new(1, 0), new(1, 1), new(1, 0.5f), Vector2.Zero, new(width, 0));

    /// <summary>Held by the point at these fractions of the parent, with the same point of its own.</summary>
    public static Place At(float x, float y, float width, float height) => new(new(x, y), new(x, y), new(x, y), Vector2.Zero, new(width, height));

    /// <summary>Moves it: right and up are positive.</summary>
    public Place Offset(float x, float y) => this with { Position = Position + new Vector2(x, y) };

    /// <summary>Keeps a distance from the edges that it spans.</summary>
    public Place Inset(float left, float top, float right, float bottom) => this with
    {
        Position = Position + new Vector2(left * (1 - Pivot.X) - right * Pivot.X, bottom * (1 - Pivot.Y) - top * Pivot.Y),
        ExtraSize = ExtraSize - new Vector2(left + right, top + bottom),
    };

    public Place Inset(float all) => Inset(all, all);
    public Place Inset(float x, float y) => Inset(x, y, x, y);

    public Place Around(float pivotX, float pivotY) => this with { Pivot = new Vector2(pivotX, pivotY) };

    /// <summary>The same rectangle, turned and scaled about its middle.</summary>
    public Place AboutMiddle => this with { Pivot = Half, Position = Position + (Half - Pivot) * ExtraSize };

    static Vector2 Half => new(0.5f, 0.5f);
}
