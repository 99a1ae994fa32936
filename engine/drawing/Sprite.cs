namespace Engine;

/// <summary>A named drawing.</summary>
/// <param name="Size">In canvas units, whatever the resolution of the pixels.</param>
/// <param name="Border">Left, top, right and bottom parts, in canvas units, that keep their size when it is stretched.</param>
/// <param name="Reach">How far it reaches beyond the rectangle of a widget on each side, as a shadow does.</param>
public sealed record Sprite(string Name, SpritePlace Place, Vector2 Size, Vector2 Pivot, Vector4 Border = default, Vector4 Reach = default)
{
    /// <summary>So many canvas units of a drawing are one unit of the world.</summary>
    public const float UnitsPerWorldUnit = 100;

    /// <summary>A part of a texture.</summary>
    /// <param name="area">In pixels of the texture, from its upper left corner down.</param>
    public Sprite(string name, Texture texture, Rect area, Vector2 size, Vector2 pivot, Vector4 border = default, Vector4 reach = default)
        : this(name, new SpritePlace(texture, area), size, pivot, border, reach) { }

    public static Sprite White { get; } = new("white", Texture.White, new Rect(0, 0, 1, 1), new Vector2(100, 100), new Vector2(0.5f, 0.5f));

    /// <summary>Ask for it whenever it is drawn: while nobody looks, a drawing may lose its place.</summary>
    public Texture Texture => Place.Texture;

    /// <summary>Texture coordinates: the upper left corner and the size.</summary>
    public Rect Uv => Place.Uv;
}
