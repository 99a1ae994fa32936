/*
 * Changes single aspects of how things look, such as the size of a rectangle, one colour of a
 * button or the opacity of a sprite or material, and cuts a sprite out of its texture. The setters
 * copy the whole value with one part replaced and assign it back, so the other parts stay as they
 * were.
 */
namespace Bremik;

public static partial class ExtentionMethod
{
    /// <summary>As large as the parent.</summary>
    public static void ExpandAnchorSize(this RectTransform rect) =>
        rect.Place = rect.Place with { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, ExtraSize = Vector2.Zero };

    public static void SetNormalColor(this Button button, Color color) => button.Colors = button.Colors with { Normal = color };
    public static void SetHighlightedColor(this Button button, Color color) => button.Colors = button.Colors with { Highlighted = color };
    public static void SetPressedColor(this Button button, Color color) => button.Colors = button.Colors with { Pressed = color };
    public static void SetSelectedColor(this Button button, Color color) => button.Colors = button.Colors with { Selected = color };
    public static void SetDisabledColor(this Button button, Color color) => button.Colors = button.Colors with { Disabled = color };

    public static void SetAlpha(this SpriteRenderer renderer, float alpha) => renderer.Tint = renderer.Tint.WithAlpha(alpha);
    public static void SetAlpha(this Material material, float alpha) => material.Tint = material.Tint.WithAlpha(alpha);

    /// <summary>The sprite's own pixels as a texture; the shared one when the sprite is as wide as that.</summary>
    public static Texture TextureFromSprite(this Sprite sprite)
    {
        var from = sprite.Texture;
        var area = sprite.Place.Area;
        // The casts drop fractions, so the copy works on whole pixels.
        var (x, y, width, height) = ((int)area.Left, (int)area.Bottom, (int)area.Width, (int)area.Height);
        if (width == from.Width) return from;
        var all = from.Pixels;
        var pixels = new byte[width * height * 4];
        // Rows are copied one at a time because they lie apart in the wider texture. At 4 bytes a
        // pixel, a sprite at x 2, y 1 in a texture 8 wide starts at byte (1 * 8 + 2) * 4 = 40.
        for (var row = 0; row < height; row++)
            all.AsSpan(((y + row) * from.Width + x) * 4, width * 4).CopyTo(pixels.AsSpan(row * width * 4));
        return new Texture(sprite.Name, width, height, pixels);
    }
}
