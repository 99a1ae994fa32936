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
        if (attachment == SkeletonAttachment.None.Name) return SkeletonAttachment.None;
        foreach (var known in attachments)
            if (known.Name == attachment) return known;
        return attachment?.Split('@') is [var plain, var color] ? Dye(attachment, Find(plain), color) : null;
    }

    internal SkeletonAttachment Add(SkeletonAttachment attachment)
    {
        attachments.Add(attachment);
        return attachment;
    }

    /// <summary>For a figure that has this one's as its plan: what it draws itself takes the place of the plan's drawing of that name.</summary>
    internal SkeletonSlot Copy(SkeletonData figure)
    {
        var bend = Bend?.Select(bone => figure.BoneList[bone.Index]).ToArray();
        var copy = new SkeletonSlot(Name, Index, figure.BoneList[Bone.Index], figure.SkinList[0]) { Color = Color, Bend = bend };
        foreach (var attachment in attachments)
            if (!attachment.IsDyed) copy.Add(new SkeletonAttachment(attachment.Name, figure));
        return copy;
    }

    SkeletonAttachment? Dye(string name, SkeletonAttachment? plain, string color) =>
        plain is not null && look.Colors.TryGetValue(color, out var found) ? Add(new SkeletonAttachment(name, plain, found)) : null;
}
