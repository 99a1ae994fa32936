namespace Engine;

/// <summary>A picture in memory: rows from top to bottom, four bytes a pixel, colours multiplied by their alpha.</summary>
public class Texture
{
    readonly byte[]? pixels;

    public Texture(string name, int width, int height, byte[] pixels) : this(name, width, height) => this.pixels = pixels;

    private protected Texture(string name, int width, int height)
    {
        Name = name;
        Width = width;
        Height = height;
    }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }
    public virtual byte[] Pixels => pixels!;
    public bool Repeats { get; init; }

    /// <summary>A single white pixel, for plain colour.</summary>
    public static Texture White { get; } = new("white", 1, 1, [255, 255, 255, 255]);

    /// <summary>Grows when pixels change. Of drawings in memory the window then sends the changed rows again.</summary>
    public int Version { get; private protected set; }
    public int ChangedFrom { get; private set; }
    public int ChangedTo { get; private set; }

    /// <summary>What the window keeps for it. Whatever can be disposed of is, as soon as nobody needs the texture.</summary>
    public object? Handle { get; set; }

    public void MarkChanged(int fromRow, int toRow)
    {
        ChangedFrom = ChangedTo == 0 ? fromRow : Math.Min(ChangedFrom, fromRow);
        ChangedTo = Math.Max(ChangedTo, toRow);
        Version++;
    }

    /// <summary>The window has its own copy now.</summary>
    public void MarkSent() => ChangedFrom = ChangedTo = 0;

    /// <summary>The latest frame that showed something of it.</summary>
    internal int LastSeen { get; set; } = Time.Frame;
}
