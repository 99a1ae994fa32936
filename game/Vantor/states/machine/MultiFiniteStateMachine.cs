/*
 * Moves state objects between four lists: NextStates waits to enter, CurrentStates runs,
 * RemoveStates marks running ones that are to leave, and StoredStates keeps those that can be used
 * again. Update first leaves the marked states, then enters the waiting ones, then calls OnUpdate.
 * The Immediately methods do their change within the call instead. The Temp lists are copies to
 * loop over, so that hooks may change the real lists meanwhile.
 */
namespace Vantor;

/// <summary>Runs any number of states side by side. What is asked for during a frame comes and goes at the next update.</summary>
public class MultiFiniteStateMachine<T>(T owner) : FiniteStateMachine<T>(owner) where T : EngineObject
{
    public List<FiniteState<T>> CurrentStates { get; set; } = [];
    public List<FiniteState<T>> CurrentTempStates { get; set; } = [];
    public List<FiniteState<T>> NextStates { get; set; } = [];
    public List<FiniteState<T>> NextTempStates { get; set; } = [];
    public List<FiniteState<T>> RemoveStates { get; set; } = [];
    public List<FiniteState<T>> RemoveTempStates { get; set; } = [];
    public List<FiniteState<T>> StoredStates { get; set; } = [];

    /// <summary>Leaves all states, the latest first.</summary>
    public override void Clear()
    {
        for (var i = CurrentStates.Count - 1; i >= 0; i--) Call(CurrentStates[i], Exit);
        StoredStates.AddRange(CurrentStates);
        // These were never entered, so they go back without OnExit.
        StoredStates.AddRange(NextStates);
        CurrentStates.Clear();
        NextStates.Clear();
        // The marked ones were still in CurrentStates and have just been left and stored; a mark
        // that stayed would make the next update leave them again.
        RemoveStates.Clear();
    }

    public override void Update()
    {
        ChangeStates();
        CallAll(static state => state.OnUpdate());
    }

    public override void UpdateLate() => CallAll(static state => state.OnLateUpdate());

    public override void UpdateFixed() => CallAll(static state => state.OnFixedUpdate());

    public override void DrawDebug()
    {
        for (var i = 0; i < CurrentStates.Count; i++) CurrentStates[i].OnDrawDebug();
    }

    public override void DebugGui()
    {
        for (var i = 0; i < CurrentStates.Count; i++) CurrentStates[i].OnDebugGui();
    }

    /// <summary>Adds another state of the class, even when one runs already.</summary>
    public override FiniteState<T> SetNextState(Type type, IEventParam nextParams)
    {
        // SetParams runs now, in the asker's call; OnEnter follows only at the next update.
        var state = SetNextStateParams(type, nextParams);
        NextStates.Add(state);
        return state;
    }

    public override FiniteState<T> SetNextStateImmediately(Type type, IEventParam nextParams)
    {
        var state = SetNextStateParams(type, nextParams);
        AddStateImmediately(state);
        return state;
    }

    public override FiniteState<T> SetNextStateImmediatelyWithoutOnEnter(Type type, IEventParam nextParams)
    {
        var state = GetState(type);
        state.IsOnEnter = false;
        state.SetParams(nextParams);
        AddStateImmediately(state);
        return state;
    }

    /// <summary>Fetches a state and gives it its parameters; nobody runs it yet.</summary>
    public FiniteState<T> SetNextStateParams(Type type, IEventParam nextParams)
    {
        var state = GetState(type);
        state.SetParams(nextParams);
        return state;
    }

    public override void SetRemoveState(FiniteState<T> state, bool isWarnning)
    {
        if (state == null) return;
        // A waiting state was never entered, so it returns to the store without OnExit: added and
        // removed in one frame, it never runs. A running one is only marked and still gets its
        // hooks until the next update. The Contains check keeps OnExit from running twice.
        if (NextStates.Remove(state)) StoredStates.Add(state);
        else if (!RemoveStates.Contains(state)) RemoveStates.Add(state);
    }

    public override void SetRemoveState(Type type, bool isWarnning)
    {
        // Marking leaves CurrentStates as it is, so this loop may go over the real list.
        foreach (var state in CurrentStates)
            if (state.GetType() == type) SetRemoveState(state, isWarnning);
        StorePending(type);
    }

    public override void SetRemoveStateImmediately(FiniteState<T> state)
    {
        if (state == null) return;
        CurrentStates.Remove(state);
        // Else it would be left and stored once more at the next update.
        RemoveStates.Remove(state);
        state.OnExit();
        StoredStates.Add(state);
    }

    public virtual void SetRemoveStateImmediately(Type type)
    {
        // An OnExit may remove further states at once and shorten the list. With three states, if
        // the exit of index 2 removes the other two, Count is 0 when i is 1, and the check skips
        // it.
        for (var i = CurrentStates.Count - 1; i >= 0; i--)
            if (i < CurrentStates.Count && CurrentStates[i].GetType() == type) SetRemoveStateImmediately(CurrentStates[i]);
        StorePending(type);
    }

    /// <summary>One that is on its way in counts, one on its way out doesn't.</summary>
    public override FiniteState<T> GetCurrState(Type type)
    {
        // Bases match here too, while IsCurrentState wants the exact class. A waiting state comes
        // before a running one, and its OnEnter hasn't run yet.
        var state = FirstOf(NextStates, type) ?? FirstOf(CurrentStates, type);
        return RemoveStates.Contains(state) ? null : state;
    }

    public override bool IsCurrentState(Type type) => HasExactly(CurrentStates, type);

    public override bool IsNextState(Type type) => HasExactly(NextStates, type);

    public virtual FiniteState<T> GetState(Type type) => TakeStored(StoredStates, type) ?? Build(type);

    void AddStateImmediately(FiniteState<T> state)
    {
        // SetParams may already have asked for the state's own removal: it is then stored or
        // marked, and must not start to run.
        if (StoredStates.Contains(state) || RemoveStates.Contains(state)) return;
        CurrentStates.Add(state);
        state.Enter();
    }

    // What the hooks ask for in here waits for the next update.
    void ChangeStates()
    {
        // Leaving comes before entering. When a state is removed and its class added again in one
        // frame, the old object isn't stored yet at the request, so a second one is built; here
        // the first exits before the second enters.
        if (RemoveStates.Count > 0)
        {
            foreach (var state in RemoveStates) CurrentStates.Remove(state);
            // An OnExit may mark more states, which would break a loop over RemoveStates itself;
            // those wait for the next update.
            Refill(RemoveTempStates, RemoveStates);
            RemoveStates.Clear();
            foreach (var state in RemoveTempStates) Call(state, Exit);
            // Stored only after the whole round of exits, so that a request from an OnExit can't
            // be given a state of this round.
            StoredStates.AddRange(RemoveTempStates);
            RemoveTempStates.Clear();
        }
        // Checked after the exits: a state that an OnExit has just asked for through SetNextState
        // is entered in this same update.
        if (NextStates.Count > 0)
        {
            Refill(NextTempStates, NextStates);
            NextStates.Clear();
            foreach (var state in NextTempStates)
            {
                CurrentStates.Add(state);
                Call(state, static state => state.Enter());
            }
            NextTempStates.Clear();
        }
    }

    void StorePending(Type type)
    {
        for (var i = NextStates.Count - 1; i >= 0; i--)
        {
            if (NextStates[i].GetType() != type) continue;
            StoredStates.Add(NextStates[i]);
            NextStates.RemoveAt(i);
        }
    }

    static readonly Action<FiniteState<T>> Exit = static state => state.OnExit();

    void CallAll(Action<FiniteState<T>> hook)
    {
        // The round is fixed here: a state added by a hook waits for the next round, and one
        // removed by a hook still gets its call. Hooks must not start another round on this
        // machine, since refilling the shared copy breaks the loop.
        Refill(CurrentTempStates, CurrentStates);
        foreach (var state in CurrentTempStates) Call(state, hook);
        CurrentTempStates.Clear();
    }

    /// <summary>An error in one state is its own; the others go on.</summary>
    static void Call(FiniteState<T> state, Action<FiniteState<T>> hook)
    {
        // The caller's list work goes on after an error: a state whose OnEnter throws stays in
        // CurrentStates and is updated, and one whose OnExit throws is still stored.
        try
        {
            hook(state);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, state.GetType().Name);
        }
    }

    static void Refill(List<FiniteState<T>> list, List<FiniteState<T>> from)
    {
        list.Clear();
        list.AddRange(from);
    }

    static FiniteState<T> FirstOf(List<FiniteState<T>> states, Type type)
    {
        foreach (var state in states)
            if (type.IsInstanceOfType(state)) return state;
        return null;
    }

    static bool HasExactly(List<FiniteState<T>> states, Type type)
    {
        foreach (var state in states)
            if (state.GetType() == type) return true;
        return false;
    }
}
