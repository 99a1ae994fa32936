namespace Engine;

/// <summary>A look: which attachments are shown and in which colours. What it doesn't say stays as in the skeleton's own look.</summary>
public sealed class SkeletonSkin(string name)
{
    public string Name { get; } = name;

    /// <summary>Attachments by slot.</summary>
    internal Dictionary<string, SkeletonAttachment?> Shown { get; private init; } = [];

    /// <summary>Colours by the names that the slots use for them.</summary>
    internal Dictionary<string, Color> Colors { get; private init; } = [];

    internal SkeletonSkin Copy() => new(Name) { Shown = new(Shown), Colors = new(Colors) };
}
