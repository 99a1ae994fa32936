/*
 * Reads all SVG files below a folder in parallel and writes their pixels through SpriteWriter.
 * Load gathers drawings and errors, Bake then checks the names, and only with an empty list of
 * problems is the writer opened, so bad input writes no sprites.
 */
using System.Collections.Concurrent;
using System.Xml;

namespace Tools.Art;

/// <summary>Turns all drawings into pixels.</summary>
static class DrawingBaker
{
    public static void Bake(string source, string target, List<string> problems)
    {
        var drawings = Load(source, problems);
        // Names ignore the folder: a/hat.svg and b/hat.svg would both be hat.
        foreach (var same in drawings.GroupBy(d => d.Drawing.Name).Where(g => g.Count() > 1))
            problems.Add($"{string.Join(", ", same.Select(d => d.File))}: drawings in all folders need names of their own.");
        if (problems.Count > 0) return;

        using var writer = new SpriteWriter(target);
        // Packing runs on several threads, but AsOrdered hands the results over by name, so the
        // order of writing does not depend on timing.
        var packed = drawings.Select(d => d.Drawing).OrderBy(d => d.Name, StringComparer.Ordinal).AsParallel().AsOrdered().Select(drawing => (drawing, Pack(drawing)));
        foreach (var (drawing, pixels) in packed) writer.Add(drawing.Name, pixels, drawing.Size, drawing.Pivot, drawing.Border, drawing.Reach);
    }

    static List<(Drawing Drawing, string File)> Load(string source, List<string> problems)
    {
        var found = new ConcurrentBag<(Drawing, string)>();
        var wrong = new ConcurrentBag<string>();
        Parallel.ForEach(Directory.EnumerateFiles(source, "*.svg", SearchOption.AllDirectories), file =>
        {
            try
            {
                foreach (var drawing in Drawing.Read(file)) found.Add((drawing, file));
            }
            catch (Exception error) when (error is FormatException or XmlException or ArgumentException)
            {
                // A FormatException from Drawing already names the file; the others get it added
                // here.
                wrong.Add(error is FormatException ? error.Message : $"{file}: {error.Message}");
            }
        });
        problems.AddRange(wrong.Order(StringComparer.Ordinal));
        return [.. found];
    }

    static SpriteWriter.Packed Pack(Drawing drawing)
    {
        using var pixels = drawing.Rasterise();
        return SpriteWriter.Pack(pixels, drawing.Repeats);
    }
}
