/*
 * Packs a fixed list of drawings into one texture and shows the result on the gallery stage. Open
 * turns the names into sprites and hands them to SpritePacker, which fills rows from left to right
 * in a single byte buffer. That buffer becomes both the PNG in the data folder and the texture of
 * the returned sprite.
 */
using Bremik;
using Gallery;
using SkiaSharp;

namespace Devtools;

public class SpritePackerPage : GalleryPage
{
    static readonly string[] spritesToPack = ["Skill_Flame", "Skill_Leaf", "Skill_Moon", "Skill_Sun", "Skill_Bell", "Skill_Hat", "Buff_Guard", "Buff_Heal", "Buff_Sleep", "Fernip_Icon", "Cindle_Icon", "Mizzle_Icon", "Rarity_Item_Epic", "Rarity_Item_Rare", "Currency_Gem", "Currency_Gold"];

    public override string Hint => "Drawings packed into one picture, which is also written into the data folder as PackedSprites.png.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var packed = SpritePacker.PackSprites([.. spritesToPack.Select(Plain.Art)]);
        stage.Add(new SceneObject("Packed") { new SpriteRenderer { Sprite = packed } });
    }
}

/// <summary>Puts drawings side by side onto one texture, the highest first, without a gap.</summary>
static class SpritePacker
{
    const int atlasWidth = 1024, atlasHeight = 1024, BytesPerPixel = 4;

    public static Sprite PackSprites(IReadOnlyList<Sprite> sprites)
    {
        var pixels = new byte[atlasWidth * atlasHeight * BytesPerPixel];
        var (x, y, rowHeight, packedWidth) = (0, 0, 0, 0);
        // With falling heights the first drawing of a row sets the row's height, so little is
        // wasted below the others.
        foreach (var sprite in sprites.OrderByDescending(static sprite => sprite.Place.Area.Height))
        {
            var (width, height) = ((int)sprite.Place.Area.Width, (int)sprite.Place.Area.Height);
            // A drawing may end exactly at the edge: 64 wide at x = 960 still fits, at x = 961 it
            // starts a new row.
            if (x + width > atlasWidth) (x, y, rowHeight) = (0, y + rowHeight, 0);
            if (y + height > atlasHeight) throw new InvalidOperationException($"{sprites.Count} drawings don't fit onto {atlasWidth} × {atlasHeight} pixels.");
            var own = sprite.TextureFromSprite().Pixels;
            // Copies row by row, because a row is width pixels long in the drawing but atlasWidth
            // in the target.
            for (var row = 0; row < height; row++) own.AsSpan(row * width * BytesPerPixel, width * BytesPerPixel).CopyTo(pixels.AsSpan(((y + row) * atlasWidth + x) * BytesPerPixel));
            x += width;
            (rowHeight, packedWidth) = (Math.Max(rowHeight, height), Math.Max(packedWidth, x));
        }
        using var picture = SKImage.FromPixelCopy(new SKImageInfo(atlasWidth, atlasHeight, SKColorType.Rgba8888, SKAlphaType.Premul), pixels);
        using (var file = File.Create(DataFolder.File("PackedSprites.png"))) picture.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        // The sprite covers only the used part, though the texture keeps its full size.
        var area = new Rect(0, 0, packedWidth, y + rowHeight);
        return new Sprite("Packed", new Texture("Packed", atlasWidth, atlasHeight, pixels), area, area.Size, new Vector2(0.5f));
    }
}
