/*
 * Turns the tab-separated list of a content folder into sprites that are found by name. Open drops
 * the earlier sprites, then has SpriteOf make one from each line, with the place of its pixels in
 * the file beside the list. LineOf writes the same 18 columns in the same order, so the two must
 * change together.
 */
using System.Globalization;

namespace Engine;

/// <summary>All drawings by name. Their pixels are read when they are seen.</summary>
static class SpriteSheet
{
    public const string ListName = "drawings.tsv", PixelsName = "drawings.pixels";

    static readonly Dictionary<string, Sprite> sprites = [];

    public static IReadOnlyCollection<string> Names => sprites.Keys;

    public static Sprite? Find(string name) => sprites.GetValueOrDefault(name);

    public static void Open(string folder)
    {
        sprites.Clear();
        SpritePages.Clear();
        var list = Path.Combine(folder, ListName);
        // The old sprites are gone by now, so a folder without a list leaves none.
        if (!File.Exists(list)) return;
        var pixels = Path.Combine(folder, PixelsName);
        foreach (var line in File.ReadLines(list))
        {
            var cells = line.Split('\t');
            // Of two lines with one name the later wins.
            sprites[cells[0]] = SpriteOf(cells, pixels);
        }
    }

    /// <summary>A line of the list, which <see cref="SpriteOf"/> reads.</summary>
    public static string LineOf(string name, StoredPixels pixels, Vector2 size, Vector2 pivot, Vector4 border, Vector4 reach) => string.Create(CultureInfo.InvariantCulture,
        $"{name}\t{pixels.Offset}\t{pixels.Length}\t{pixels.Width}\t{pixels.Height}\t{(pixels.Repeats ? 1 : 0)}\t{size.X}\t{size.Y}\t{pivot.X}\t{pivot.Y}\t{border.X}\t{border.Y}\t{border.Z}\t{border.W}\t{reach.X}\t{reach.Y}\t{reach.Z}\t{reach.W}");

    static Sprite SpriteOf(string[] cells, string file)
    {
        var pixels = new StoredPixels(file, long.Parse(cells[1]), int.Parse(cells[2]), int.Parse(cells[3]), int.Parse(cells[4]), cells[5] == "1");
        Span<float> n = stackalloc float[12];
        // Six cells come before these numbers: n[0] is cells[6], the X of the size, and n[11] is
        // cells[17]. LineOf writes "0.5" with a point in every culture, so it is read that way
        // too.
        for (var i = 0; i < n.Length; i++) n[i] = float.Parse(cells[i + 6], CultureInfo.InvariantCulture);
        return new Sprite(cells[0], new SpritePlace(pixels), new Vector2(n[0], n[1]), new Vector2(n[2], n[3]), new Vector4(n[4], n[5], n[6], n[7]), new Vector4(n[8], n[9], n[10], n[11]));
    }
}
