namespace Engine;

/// <summary>A drawing that a slot can show. It is drawn where it belongs, so its pivot is the point between the feet.</summary>
public sealed class SkeletonAttachment
{
    readonly string? skeleton;
    Sprite? sprite;
    SkeletonBend? bend;

    internal SkeletonAttachment(string name, string skeleton)
    {
        Name = name;
        this.skeleton = skeleton;
    }

    internal SkeletonAttachment(string name, Sprite sprite)
    {
        Name = name;
        this.sprite = sprite;
    }

    public string Name { get; }

    /// <summary>The skeleton's drawing of that name, "Beast_Tail" for the Tail of Beast, or else the one that is named so itself.</summary>
    public Sprite Sprite => sprite ??= Assets.Load<Sprite>($"{skeleton}_{Name}") ?? Assets.Load<Sprite>(Name) ?? Missing();

    /// <summary>In the coordinates of the drawing.</summary>
    internal Rect Area => new(-Sprite.Pivot * Sprite.Size, Sprite.Size);

    internal void Draw(DrawList to, SkeletonSlot slot, Matrix3x2[] moves, in Matrix3x2 toWorld)
    {
        if (slot.Bend is null) to.Quad(Sprite.Texture, moves[slot.Bone.Index] * toWorld, Area, Sprite.Uv);
        else (bend ??= new SkeletonBend(Area, slot.Bend)).Draw(to, Sprite, moves, toWorld);
    }

    Sprite Missing()
    {
        EngineLog.Error($"The skeleton {skeleton} shows \"{Name}\", but content/drawings has no drawing {skeleton}_{Name} or {Name}.");
        return Sprite.White;
    }
}
