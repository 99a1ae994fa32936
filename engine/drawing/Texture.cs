namespace Engine;

/// <summary>A picture in memory: rows from top to bottom, four bytes a pixel, colours multiplied by their alpha.</summary>
public sealed class Texture(string name, int width, int height, Func<byte[]> read)
{
    byte[]? pixels;

    public Texture(string name, int width, int height, byte[] pixels) : this(name, width, height, () => pixels) { }

    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels => pixels ??= read();
    public bool Repeats { get; init; }

    /// <summary>A single white pixel, for plain colour.</summary>
    public static Texture White { get; } = new("white", 1, 1, [255, 255, 255, 255]);

    /// <summary>Grows when pixels change; the window then sends the changed rows again.</summary>
    public int Version { get; private set; }
    public int ChangedFrom { get; private set; }
    public int ChangedTo { get; private set; }

    /// <summary>What the window keeps for it.</summary>
    public object? Handle { get; set; }

    public void MarkChanged(int fromRow, int toRow)
    {
        ChangedFrom = ChangedTo == 0 ? fromRow : Math.Min(ChangedFrom, fromRow);
        ChangedTo = Math.Max(ChangedTo, toRow);
        Version++;
    }

    /// <summary>The window has its own copy now; should anybody ask for the pixels, they are read again.</summary>
    public void MarkSent()
    {
        ChangedFrom = ChangedTo = 0;
        pixels = null;
    }
}
