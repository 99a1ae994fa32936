using System.Collections.Concurrent;
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Tools.Art;

/// <summary>Packs all drawings into texture pages, those of one folder together, and writes the list of sprites.</summary>
static class DrawingBaker
{
    const int PageSize = 2048;

    /// <summary>Around each drawing its edge pixels are repeated, so that neighbours never shine through.</summary>
    const int Margin = 4;

    public static void Bake(string source, string target, List<string> problems)
    {
        var drawings = Load(source, problems);
        foreach (var same in drawings.GroupBy(d => d.Drawing.Name).Where(g => g.Count() > 1))
            problems.Add($"{string.Join(", ", same.Select(d => d.File))}: drawings in all folders need names of their own.");
        if (problems.Count > 0) return;

        Directory.CreateDirectory(Path.Combine(target, "pages"));
        using var list = new StreamWriter(Path.Combine(target, "sprites.tsv")) { NewLine = "\n" };
        var jobs = new List<Action>();
        foreach (var folder in drawings.GroupBy(d => d.Folder).OrderBy(g => g.Key, StringComparer.Ordinal))
        {
            var together = new PagePacker(PageSize, Margin);
            foreach (var (drawing, _, _) in folder.OrderByDescending(d => d.Drawing.Height).ThenBy(d => d.Drawing.Name, StringComparer.Ordinal))
                together.Add(drawing, alone: drawing.Repeats);
            for (var i = 0; i < together.Pages.Count; i++)
            {
                var page = together.Pages[i];
                var name = $"{folder.Key.Replace('/', '-')}{i}";
                Describe(page, name, list);
                jobs.Add(() => Draw(page, Path.Combine(target, "pages", name + ".png")));
            }
        }
        Parallel.ForEach(jobs, job => job());
    }

    static List<(Drawing Drawing, string Folder, string File)> Load(string source, List<string> problems)
    {
        var found = new ConcurrentBag<(Drawing, string, string)>();
        var wrong = new ConcurrentBag<string>();
        Parallel.ForEach(Directory.EnumerateFiles(source, "*.svg", SearchOption.AllDirectories), file =>
        {
            try
            {
                var folder = Path.GetRelativePath(source, Path.GetDirectoryName(file)!).Replace('\\', '/');
                foreach (var drawing in Drawing.Read(file)) found.Add((drawing, folder == "." ? "loose" : folder.Split('/')[0], file));
            }
            catch (Exception error) when (error is FormatException or XmlException or ArgumentException)
            {
                wrong.Add(error is FormatException ? error.Message : $"{file}: {error.Message}");
            }
        });
        problems.AddRange(wrong.Order(StringComparer.Ordinal));
        return [.. found];
    }

    static void Describe(PagePacker.Page page, string name, StreamWriter list)
    {
        list.WriteLine(string.Create(CultureInfo.InvariantCulture, $"page\t{name}\t{page.Width}\t{page.Height}\t{(page.Repeats ? 1 : 0)}"));
        foreach (var (drawing, x, y) in page.Drawings)
        {
            list.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{drawing.Name}\t{x}\t{y}\t{drawing.Width}\t{drawing.Height}\t{drawing.Size.X}\t{drawing.Size.Y}\t{drawing.Pivot.X}\t{drawing.Pivot.Y}\t{drawing.Border.X}\t{drawing.Border.Y}\t{drawing.Border.Z}\t{drawing.Border.W}\t{drawing.Reach.X}\t{drawing.Reach.Y}\t{drawing.Reach.Z}\t{drawing.Reach.W}"));
        }
    }

    static void Draw(PagePacker.Page page, string file)
    {
        using var picture = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(picture))
        {
            foreach (var (drawing, x, y) in page.Drawings)
            {
                using var pixels = drawing.Rasterise();
                using var image = SKImage.FromBitmap(pixels);
                if (!page.Repeats) RepeatEdges(canvas, image, x, y);
                canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
            }
        }
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    static void RepeatEdges(SKCanvas canvas, SKImage image, int x, int y)
    {
        int w = image.Width, h = image.Height;
        canvas.DrawImage(image, new SKRect(0, 0, 1, h), new SKRect(x - Margin, y, x, y + h), SKSamplingOptions.Default);
        canvas.DrawImage(image, new SKRect(w - 1, 0, w, h), new SKRect(x + w, y, x + w + Margin, y + h), SKSamplingOptions.Default);
        canvas.DrawImage(image, new SKRect(0, 0, w, 1), new SKRect(x, y - Margin, x + w, y), SKSamplingOptions.Default);
        canvas.DrawImage(image, new SKRect(0, h - 1, w, h), new SKRect(x, y + h, x + w, y + h + Margin), SKSamplingOptions.Default);
    }
}
