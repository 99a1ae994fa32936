namespace Engine;

/// <summary>A component that moves its object by clips in each frame.</summary>
interface IAnimated
{
    ref int Slot { get; }
    void Step();
}

/// <summary>Advances animators and clips, in the order in which they became active.</summary>
static class Animations
{
    static readonly FrameList active = new(static component => ref ((IAnimated)component).Slot);

    public static void Join(Component animated) => active.Add(animated);

    public static void Leave(Component animated) => active.Remove(animated);

    internal static void Step() => active.Run(static component => Lifecycle.Call(component, static c => ((IAnimated)c).Step()));
}
