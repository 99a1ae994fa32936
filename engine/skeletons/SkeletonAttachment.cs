namespace Engine;

/// <summary>A drawing that a slot can show. It is drawn where it belongs, so its pivot is the point between the feet.</summary>
public sealed class SkeletonAttachment
{
    readonly SkeletonData? skeleton;
    readonly SkeletonAttachment? plain;
    Sprite? sprite;
    SkeletonBend? bend;

    internal SkeletonAttachment(string name, SkeletonData skeleton)
    {
        Name = name;
        this.skeleton = skeleton;
    }

    internal SkeletonAttachment(string name, Sprite sprite)
    {
        Name = name;
        this.sprite = sprite;
    }

    internal SkeletonAttachment(string name, SkeletonAttachment plain, Color color)
    {
        Name = name;
        this.plain = plain;
        Color = color;
    }

    /// <summary>Every slot has it. It shows nothing: for clothes that take something off.</summary>
    public static SkeletonAttachment None { get; } = new("None", Sprite.White);

    public string Name { get; }

    /// <summary>Another one in a colour of its own.</summary>
    internal bool IsDyed => plain is not null;

    /// <summary>In place of the slot's colour.</summary>
    public Color? Color { get; }

    /// <summary>Looked up when it is drawn first.</summary>
    public Sprite Sprite => sprite ??= plain?.Sprite ?? Find();

    /// <summary>In the coordinates of the drawing.</summary>
    internal Rect Area => new(-Sprite.Pivot * Sprite.Size, Sprite.Size);

    internal void Draw(DrawList to, SkeletonSlot slot, Matrix3x2[] moves, in Matrix3x2 toWorld)
    {
        if (this == None) return;
        if (slot.Bend is null) to.Quad(Sprite.Texture, moves[slot.Bone.Index] * toWorld, Area, Sprite.Uv);
        else (bend ??= new SkeletonBend(Area, slot.Bend)).Draw(to, Sprite, moves, toWorld);
    }

    /// <summary>The Tail of a cat is the drawing Cat_Tail, or that of the cat's plan, or any drawing called Tail.</summary>
    IEnumerable<string> Drawings()
    {
        for (var owner = skeleton; owner is not null; owner = owner.Plan) yield return $"{owner.Name}_{Name}";
        yield return Name;
    }

    Sprite Find()
    {
        foreach (var drawing in Drawings())
            if (Assets.Load<Sprite>(drawing) is { } sprite) return sprite;
        EngineLog.Error($"The skeleton {skeleton!.Name} shows \"{Name}\", but content/drawings has none of these: {string.Join(", ", Drawings())}.");
        return Sprite.White with { Size = new Vector2(20, 20) };
    }
}
