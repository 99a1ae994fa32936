using System.Collections;

namespace Engine;

/// <summary>States of an animator of which one plays at a time. Later layers have the last word about what several of them move.</summary>
public sealed class AnimatorLayer : IEnumerable<AnimatorState>
{
    readonly List<AnimatorState> states = [];
    readonly List<StateChange> changes = [];
    AnimatorState? wanted;
    float blend, blended;

    public AnimatorState? State { get; private set; }

    /// <summary>How much of the state's clip has been played: 1 at its end; a clip that repeats counts on.</summary>
    public float Progress
    {
        get
        {
            if (State?.Playback is not { Length: > 0 } playback) return 1;
            return playback.IsOver ? 1 : playback.Time / playback.Length;
        }
    }

    /// <summary>Of the state's clip, in seconds.</summary>
    public float Length => State?.Clip?.Length ?? 0;

    /// <summary>The first one is where it starts.</summary>
    public void Add(AnimatorState state) => states.Add(state);

    /// <summary>A way that can be taken from every state.</summary>
    public void Add(StateChange change) => changes.Add(change);

    internal IReadOnlyList<AnimatorState> States => states;

    internal IEnumerable<StateChange> AllChanges => changes.Concat(states.SelectMany(state => state.Changes));

    internal AnimatorState? Find(string name)
    {
        foreach (var state in states)
            if (state.Name == name) return state;
        return null;
    }

    internal void Start(Animator animator)
    {
        var start = wanted ?? states.FirstOrDefault();
        wanted = null;
        if (start is not null) Enter(animator, start, 0);
    }

    internal void Forget() => State = null;

    /// <summary>Cuts to the state; a sleeping animator begins with it when it wakes.</summary>
    internal void Play(Animator animator, AnimatorState state)
    {
        if (animator.IsRunning) Enter(animator, state, 0);
        else wanted = state;
    }

    /// <summary>Drops the ways that lead nowhere, with a word about each.</summary>
    internal void DropLostWays(Animator animator)
    {
        bool IsLost(StateChange change)
        {
            if (Find(change.Target) is not null) return false;
            EngineLog.Error($"{animator} has a way to the state \"{change.Target}\", but no such state.");
            return true;
        }
        changes.RemoveAll(IsLost);
        foreach (var state in states) state.Changes.RemoveAll(IsLost);
    }

    /// <summary>The clip moves, then its events are sent, then a change of state is looked for.</summary>
    /// <returns>Whether anything moved, so that the next frame matters too.</returns>
    internal bool Step(Animator animator, float seconds)
    {
        if (State is not { Playback: { } playback } state) return false;
        var speed = state.SpeedBy is null ? state.Speed : state.Speed * animator.Number(state.SpeedBy);
        var moves = playback.Advance(seconds * speed) | blended < blend;
        if (moves)
        {
            blended += seconds;
            playback.Show(blended < blend ? blended / blend : 1);
            playback.SendEvents(animator);
            // An event may have sent it elsewhere.
            if (!animator.IsRunning || !ReferenceEquals(State, state)) return true;
        }
        if ((Due(animator, changes) ?? Due(animator, state.Changes)) is not { } change) return moves;
        change.UseTriggers(animator);
        Enter(animator, Find(change.Target)!, change.BlendSeconds);
        return true;
    }

    StateChange? Due(Animator animator, List<StateChange> ways)
    {
        foreach (var way in ways)
            if (way.IsDue(animator, Progress) && (way.Target != State!.Name || way.NeedsTrigger)) return way;
        return null;
    }

    void Enter(Animator animator, AnimatorState next, float blendSeconds)
    {
        var left = State;
        State = next;
        (blend, blended) = (blendSeconds, 0);
        var playback = next.Playback ??= new Playback(next.Clip ?? new Clip(next.Name), animator.SceneObject);
        playback.Rewind();
        playback.Begin();
        playback.Show(blend > 0 ? 0 : 1);
        if (left is not null) Tell(animator, left, static (behaviour, animator) => behaviour.WhenLeft(animator));
        if (ReferenceEquals(State, next)) Tell(animator, next, static (behaviour, animator) => behaviour.WhenEntered(animator));
    }

    static void Tell(Animator animator, AnimatorState state, Action<StateBehaviour, Animator> hook)
    {
        foreach (var behaviour in state.Behaviours)
        {
            try
            {
                hook(behaviour, animator);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, $"state \"{state.Name}\" of {animator}");
            }
        }
    }

    IEnumerator<AnimatorState> IEnumerable<AnimatorState>.GetEnumerator() => states.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => states.GetEnumerator();
}
