namespace Engine;

/// <summary>A place in the drawing order that shows one attachment at a time.</summary>
public sealed class SkeletonSlot
{
    readonly List<SkeletonAttachment> attachments = [];
    readonly SkeletonSkin look;

    internal SkeletonSlot(string name, int index, SkeletonBone bone, SkeletonSkin look)
    {
        this.look = look;
        Name = name;
        Index = index;
        Bone = bone;
    }

    public string Name { get; }
    public int Index { get; }
    public SkeletonBone Bone { get; }
    public IReadOnlyList<SkeletonAttachment> Attachments => attachments;

    /// <summary>Which of the skin's colours its drawings take; null leaves them as they are drawn.</summary>
    internal string? Color { get; init; }

    /// <summary>The joints that its drawings bend over; null keeps them stiff.</summary>
    internal SkeletonBone[]? Bend { get; init; }

    /// <summary>"Cap" by its name, and "Cap@red" as that cap in one of the skeleton's colours.</summary>
    public SkeletonAttachment? Find(string? attachment)
    {
        foreach (var known in attachments)
            if (known.Name == attachment) return known;
        return attachment?.Split('@') is [var plain, var color] ? Dye(attachment, Find(plain), color) : null;
    }

    internal SkeletonAttachment Add(SkeletonAttachment attachment)
    {
        attachments.Add(attachment);
        return attachment;
    }

    internal SkeletonSlot Copy(SkeletonSkin look)
    {
        var copy = new SkeletonSlot(Name, Index, Bone, look) { Color = Color, Bend = Bend };
        copy.attachments.AddRange(attachments);
        return copy;
    }

    SkeletonAttachment? Dye(string name, SkeletonAttachment? plain, string color) =>
        plain is not null && look.Colors.TryGetValue(color, out var found) ? Add(new SkeletonAttachment(name, plain, found)) : null;
}
