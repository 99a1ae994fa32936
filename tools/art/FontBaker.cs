using SkiaSharp;

namespace Tools.Art;

/// <summary>Lays the font of all texts into the content: players may have none with Korean letters, and others are wider. Its licence stands in content/fonts.</summary>
static class FontBaker
{
    const string Family = "NanumSquareRound";

    public static void Bake(string target)
    {
        foreach (var style in new[] { SKFontStyle.Normal, SKFontStyle.Bold })
        {
            using var font = SKFontManager.Default.MatchFamily(Family, style);
            if (font is null)
            {
                Console.WriteLine($"content : warning : {Family} is not installed here, so the game uses what its players have.");
                return;
            }
            var file = Path.Combine(target, FontFace.FileOf(Family, style) + ".ttf");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            using var from = font.OpenStream();
            using var to = File.Create(file);
            var part = new byte[from.Length];
            to.Write(part, 0, from.Read(part, part.Length));
        }
    }
}
