namespace Engine;

/// <summary>A motion by name. All it says is relative to the drawing.</summary>
public sealed class SkeletonClip
{
    internal static readonly SkeletonClip Empty = new() { Name = "" };

    internal SkeletonClip() { }

    public required string Name { get; init; }

    /// <summary>In seconds.</summary>
    public float Length { get; internal init; }

    /// <summary>By time.</summary>
    public IReadOnlyList<SkeletonEvent> Events => EventList;

    internal SkeletonEvent[] EventList { get; init; } = [];
    internal SkeletonCurve[] Curves { get; init; } = [];
    internal SkeletonShow[] Shows { get; init; } = [];

    /// <summary>The same motion with the drawings of another figure that has the same slots.</summary>
    internal SkeletonClip For(SkeletonData figure) => new()
    {
        Name = Name,
        Length = Length,
        EventList = EventList,
        Curves = Curves,
        Shows = [.. Shows.Select(show => show with { What = [.. show.What.Select(what => figure.SlotList[show.Slot].Find(what?.Name))] })],
    };
}

/// <summary>A moment of a clip that somebody may wait for, such as the blow of an attack.</summary>
public readonly record struct SkeletonEvent(string Name, float Time);

/// <summary>Which attachments a slot shows in the course of a clip.</summary>
sealed record SkeletonShow(int Slot, float[] Times, SkeletonAttachment?[] What)
{
    /// <summary>False before the first change.</summary>
    public bool At(float time, out SkeletonAttachment? shown)
    {
        var i = Times.Length - 1;
        while (i >= 0 && Times[i] > time) i--;
        shown = i < 0 ? null : What[i];
        return i >= 0;
    }
}
