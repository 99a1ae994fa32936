using SkiaSharp;

namespace Tools.Art;

/// <summary>Makes the pictures for lists and cards: Fernip_Icon shows the head and shoulders of the skeleton Fernip.</summary>
static class PortraitBaker
{
    const int Size = 128, Scale = 2, Pixels = Size * Scale;

    /// <summary>How much of the picture the head may take, and where its chin is.</summary>
    const float HeadWidth = 0.94f, HeadHeight = 0.81f, Chin = 0.84f;

    /// <summary>Of the icon in lists, on the desktop and in the taskbar.</summary>
    static readonly int[] iconSizes = [16, 32, 48, Pixels];

    /// <summary>Whose portrait is the icon of the program.</summary>
    const string Emblem = "Fernip";

    /// <param name="target">The baked content, which has the drawings and skeletons already.</param>
    public static void Bake(string target)
    {
        Assets.Open(target);
        var figures = Assets.FilesOf("Skeletons").Select(file => Assets.Load<SkeletonData>(file.Path)!).Where(data => data.FindBone("Head") is not null).ToArray();
        using var painter = new FigurePainter();
        using var writer = new SpriteWriter(target);
        using var picture = new SKBitmap(new SKImageInfo(Pixels, Pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Once all parts have been seen, the textures stay as they are.
        foreach (var figure in figures) painter.Draw(Only(figure, static _ => true));
        foreach (var figure in figures)
        {
            using (var canvas = new SKCanvas(picture))
            {
                canvas.Clear(SKColors.Transparent);
                Paint(figure, painter, canvas);
            }
            writer.Add(figure.Name + "_Icon", SpriteWriter.Pack(picture), new Vector2(Size), new Vector2(0.5f));
            if (figure.Name != Emblem) continue;
            File.WriteAllBytes(Path.Combine(target, "WindowIcon.png"), Small(picture, Size));
            SaveIcon(picture, Path.Combine(target, "WindowIcon.ico"));
        }
    }

    /// <summary>As Windows takes it: what there is, then the pictures.</summary>
    static void SaveIcon(SKBitmap picture, string file)
    {
        var pictures = iconSizes.Select(size => Small(picture, size)).ToArray();
        using var icon = new BinaryWriter(File.Create(file));
        WriteShorts(0, 1, pictures.Length);
        var at = 6 + 16 * pictures.Length;
        foreach (var (size, packed) in iconSizes.Zip(pictures))
        {
            // 256 doesn't fit, and is written as 0.
            WriteShorts((byte)size | (byte)size << 8, 0, 1, 32);
            icon.Write(packed.Length);
            icon.Write(at);
            at += packed.Length;
        }
        Array.ForEach(pictures, icon.Write);

        void WriteShorts(params int[] values) => Array.ForEach(values, value => icon.Write((short)value));
    }

    static byte[] Small(SKBitmap picture, int size)
    {
        using var small = picture.Resize(new SKSizeI(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var packed = small.Encode(SKEncodedImageFormat.Png, quality: 100);
        return packed.ToArray();
    }

    static void Paint(SkeletonData figure, FigurePainter painter, SKCanvas canvas)
    {
        // Round like a bust below; above, ears have room in the corners.
        using var frame = new SKRoundRect();
        frame.SetRectRadii(new SKRect(0, 0, Pixels, Pixels), [Corner(0.1f), Corner(0.1f), Corner(0.5f), Corner(0.5f)]);
        canvas.ClipRoundRect(frame, antialias: true);

        var head = AreaOf(painter.Draw(Only(figure, IsOnHead)));
        var scale = Math.Min(Pixels * HeadWidth / head.Width, Pixels * HeadHeight / head.Height);
        var above = Pixels * HeadHeight - head.Height * scale;
        canvas.Translate(Pixels / 2f, Pixels * Chin - above * 0.4f);
        canvas.Scale(scale, -scale);
        canvas.Translate(-head.Center.X, -head.Bottom);
        var neck = NeckOf(figure);
        painter.Paint(Only(figure, bone => neck.Contains(bone) || IsOnHead(bone)), canvas);
    }

    static SKPoint Corner(float share) => new(Pixels * share, Pixels * share);

    /// <summary>All that carries the head, but for the whole figure.</summary>
    static List<SkeletonBone> NeckOf(SkeletonData figure)
    {
        var neck = new List<SkeletonBone>();
        for (var bone = figure.FindBone("Head")!.Parent; bone?.Parent is not null; bone = bone.Parent) neck.Add(bone);
        return neck;
    }

    static bool IsOnHead(SkeletonBone bone) => bone.Name == "Head" || bone.Parent is { } parent && IsOnHead(parent);

    /// <summary>The figure as it is drawn, without what hangs on other bones.</summary>
    static Skeleton Only(SkeletonData figure, Func<SkeletonBone, bool> shown)
    {
        var skeleton = new Skeleton { Data = figure, Clock = SkeletonClock.ByHand };
        _ = new SceneObject(figure.Name) { skeleton };
        foreach (var slot in figure.Slots)
            if (!shown(slot.Bone)) skeleton.Attach(slot.Name, null);
        return skeleton;
    }

    static Rect AreaOf(DrawList drawing)
    {
        if (drawing.Vertices.IsEmpty) return new Rect(0, 0, 1, 1);
        var area = new Rect(drawing.Vertices[0].Position, default);
        foreach (var corner in drawing.Vertices) area = area.Union(new Rect(corner.Position, default));
        return area;
    }
}
