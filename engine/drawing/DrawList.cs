using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>So many triangles with one texture, inside one clip.</summary>
/// <param name="Plain">Only tinted: nothing else happens to their colours.</param>
public readonly record struct DrawCommand(Texture Texture, Rect? Clip, int FirstIndex, int IndexCount, bool Plain, DrawTarget Target);

/// <summary>Where triangles go.</summary>
public enum DrawTarget
{
    Picture,
    /// <summary>Onto a clear sheet of the picture's size. Each run of such commands has a new one.</summary>
    Sheet,
    /// <summary>To the picture. They show the sheet, in place of a texture.</summary>
    SheetOnPicture,
}

/// <summary>The picture of a frame as triangles in world units, in the order in which they cover each other.</summary>
public sealed class DrawList
{
    Vertex[] vertices = new Vertex[4096];
    int[] indices = new int[6144];
    readonly List<DrawCommand> commands = [];
    int vertexCount, indexCount, commandStart, commandVertex;
    Texture texture = Texture.White;
    Rect? clip;
    DrawTarget target;

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);
    public ReadOnlySpan<int> Indices => indices.AsSpan(0, indexCount);
    public IReadOnlyList<DrawCommand> Commands => commands;

    /// <summary>The part of the world that the picture shows, and the colour where nothing is drawn.</summary>
    public Rect View { get; set; }
    public Color Background { get; set; }

    /// <summary>How much of the world a pixel shows, for edges that are soft by just that.</summary>
    public float PixelSize => View.Height / Screen.Height;

    /// <summary>Only what lies inside is seen, until it is changed.</summary>
    public Rect? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Close();
            clip = value;
        }
    }

    /// <summary>The colours that the next vertices start from, taken from their renderer.</summary>
    public Vertex Brush;

    public void Clear()
    {
        commands.Clear();
        vertexCount = indexCount = commandStart = commandVertex = 0;
        clip = null;
        target = DrawTarget.Picture;
    }

    /// <summary>What follows is drawn onto a sheet of its own, so that nothing shows through it when this is laid over the picture.</summary>
    public void BeginSheet() => Aim(DrawTarget.Sheet);

    /// <param name="area">The part of the sheet on which something is.</param>
    public void LaySheet(in Rect area, float alpha)
    {
        Aim(DrawTarget.SheetOnPicture);
        Brush = new Vertex { Tint = Color.White.WithAlpha(alpha) };
        Quad(Texture.White, Matrix3x2.Identity, area, default);
        // Other pictures begin at the top, the sheet at the bottom.
        foreach (ref var corner in vertices.AsSpan(vertexCount - 4, 4)) corner.Uv = (corner.Position - View.Min) / View.Size;
        Aim(DrawTarget.Picture);
    }

    /// <summary>Closes the last command: call it once all is drawn.</summary>
    public void Finish() => Close();

    /// <summary>Room for triangles. The indices count from the first of these vertices and are given in the same call order.</summary>
    public void Add(Texture from, int newVertices, int newIndices, out Span<Vertex> vertexRoom, out Span<int> indexRoom, out int firstVertex)
    {
        if (!ReferenceEquals(texture, from))
        {
            Close();
            texture = from;
        }
        Grow(ref vertices, vertexCount + newVertices);
        Grow(ref indices, indexCount + newIndices);
        firstVertex = vertexCount;
        vertexRoom = vertices.AsSpan(vertexCount, newVertices);
        indexRoom = indices.AsSpan(indexCount, newIndices);
        vertexCount += newVertices;
        indexCount += newIndices;
    }

    /// <summary>An upright rectangle of the drawing's own space, turned and placed by the matrix.</summary>
    public void Quad(Texture from, in Matrix3x2 toWorld, in Rect shape, in Rect uv)
    {
        Add(from, 4, 6, out var v, out var i, out var first);
        v.Fill(Brush);
        var right = new Vector2(toWorld.M11, toWorld.M12) * shape.Width;
        var up = new Vector2(toWorld.M21, toWorld.M22) * shape.Height;
        var corner = Vector2.Transform(shape.Min, toWorld);
        v[0].Position = corner;
        v[1].Position = corner + right;
        v[2].Position = corner + right + up;
        v[3].Position = corner + up;
        v[0].Uv = new Vector2(uv.Left, uv.Top);
        v[1].Uv = new Vector2(uv.Right, uv.Top);
        v[2].Uv = new Vector2(uv.Right, uv.Bottom);
        v[3].Uv = new Vector2(uv.Left, uv.Bottom);
        i[0] = first;
        i[1] = first + 1;
        i[2] = first + 2;
        i[3] = first;
        i[4] = first + 2;
        i[5] = first + 3;
    }

    void Aim(DrawTarget next)
    {
        Close();
        target = next;
    }

    void Close()
    {
        if (indexCount > commandStart)
        {
            commands.Add(new DrawCommand(texture, clip, commandStart, indexCount - commandStart, IsPlain(Vertices[commandVertex..]), target));
            texture.LastSeen = Time.Frame;
        }
        commandStart = indexCount;
        commandVertex = vertexCount;
    }

    /// <summary>Whether the last three colours of all corners are clear. A corner is eight numbers of four bytes.</summary>
    static bool IsPlain(ReadOnlySpan<Vertex> corners)
    {
        var any = Vector256<int>.Zero;
        foreach (var corner in MemoryMarshal.Cast<Vertex, Vector256<int>>(corners)) any |= corner;
        return (any[5] | any[6] | any[7]) == 0;
    }

    static void Grow<T>(ref T[] array, int needed)
    {
        if (needed > array.Length) Array.Resize(ref array, Math.Max(needed, array.Length * 2));
    }
}
