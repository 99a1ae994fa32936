/*
 * Skeletons are in the list from Join to Leave, and Step updates each by the seconds that its own
 * Clock picks.
 */
namespace Engine;

/// <summary>Advances skeletons that move by themselves.</summary>
static class Skeletons
{
    static readonly FrameList running = new(static component => ref ((Skeleton)component).StepSlot);

    internal static void Join(Skeleton skeleton) => running.Add(skeleton);

    internal static void Leave(Skeleton skeleton) => running.Remove(skeleton);

    internal static void Step() => running.Run(static component =>
    {
        var skeleton = (Skeleton)component;
        var seconds = skeleton.Clock switch
        {
            SkeletonClock.Scaled => Time.Step,
            SkeletonClock.Unscaled => Time.UnscaledStep,
            _ => 0,
        };
        // Zero means another Clock than these two, or a step without time: the skeleton stays in
        // the list but isn't updated.
        if (seconds > 0) skeleton.Update(seconds);
    });

    // All have left with their world.
    internal static void Reset() { }
}
