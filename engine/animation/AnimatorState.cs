using System.Collections;

namespace Engine;

/// <summary>What an animator plays until a change leads elsewhere; without a clip it leaves things as they are.</summary>
public sealed class AnimatorState(string name, Clip? clip = null) : IEnumerable<StateChange>
{
    readonly List<StateChange> changes = [];
    readonly List<StateBehaviour> behaviours = [];

    public string Name { get; } = name;
    public Clip? Clip { get; internal set; } = clip;
    public float Speed { get; init; } = 1;

    /// <summary>The parameter that its speed is multiplied by.</summary>
    public string? SpeedBy { get; init; }

    public IReadOnlyList<StateBehaviour> Behaviours => behaviours;

    internal List<StateChange> Changes => changes;
    internal Playback? Playback;

    public void Add(StateChange change) => changes.Add(change);
    public void Add(StateBehaviour behaviour) => behaviours.Add(behaviour);

    IEnumerator<StateChange> IEnumerable<StateChange>.GetEnumerator() => changes.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => changes.GetEnumerator();
}

/// <summary>Told when an animator comes to the state that it is part of, and when it goes on.</summary>
/// <remarks>An object that is switched off in the middle of a state doesn't leave it.</remarks>
public abstract class StateBehaviour
{
    protected internal virtual void WhenEntered(Animator animator) { }
    protected internal virtual void WhenLeft(Animator animator) { }
}
