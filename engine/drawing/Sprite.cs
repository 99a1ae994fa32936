namespace Engine;

/// <summary>A named part of a texture.</summary>
/// <param name="Area">In pixels of the texture, from its upper left corner down.</param>
/// <param name="Size">In canvas units, whatever the resolution of the pixels.</param>
/// <param name="Border">Left, top, right and bottom parts, in canvas units, that keep their size when it is stretched.</param>
/// <param name="Reach">How far it reaches beyond the rectangle of a widget on each side, as a shadow does.</param>
public sealed record Sprite(string Name, Texture Texture, Rect Area, Vector2 Size, Vector2 Pivot, Vector4 Border = default, Vector4 Reach = default)
{
    /// <summary>So many canvas units of a drawing are one unit of the world.</summary>
    public const float UnitsPerWorldUnit = 100;

    public static Sprite White { get; } = new("white", Texture.White, new Rect(0, 0, 1, 1), new Vector2(100, 100), new Vector2(0.5f, 0.5f));

    /// <summary>Texture coordinates: the upper left corner and the size.</summary>
    public Rect Uv { get; } = new(
        new Vector2(Area.Left / Texture.Width, Area.Bottom / Texture.Height),
        new Vector2(Area.Width / Texture.Width, Area.Height / Texture.Height));
}
