namespace Engine;

/// <summary>A place in the drawing order that shows one attachment at a time.</summary>
public sealed class SkeletonSlot
{
    readonly List<SkeletonAttachment> attachments = [];

    internal SkeletonSlot(string name, int index, SkeletonBone bone)
    {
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

    public SkeletonAttachment? Find(string? attachment)
    {
        foreach (var known in attachments)
            if (known.Name == attachment) return known;
        return null;
    }

    internal void Add(SkeletonAttachment attachment) => attachments.Add(attachment);

    internal SkeletonSlot Copy()
    {
        var copy = new SkeletonSlot(Name, Index, Bone) { Color = Color, Bend = Bend };
        copy.attachments.AddRange(attachments);
        return copy;
    }
}
