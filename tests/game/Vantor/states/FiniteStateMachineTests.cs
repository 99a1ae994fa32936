/*
 * Checks the machine that runs one state and the one that runs many. States write to a shared log:
 * "+A" for entering, "-A" for leaving and "A" for an update, with the number from their parameters
 * behind the name. Tests request changes, run Update, and compare the log, which TakeLog empties
 * as it reads. Requests wait for the next Update unless the method says immediately.
 */
using Vantor;

namespace Tests;

public class FiniteStateMachineTests
{
    /// <summary>
    /// The machines build states from their types, so a test cannot hand them a list; a static one
    /// is emptied before each test.
    /// </summary>
    static readonly List<string> log = [];

    class Owner : Component { }

    class State : FiniteState<Owner>
    {
        protected string Name => GetType().Name + (StateParams is EventParam<int> number ? number.item1 : "");

        public override void OnEnter() => log.Add("+" + Name);

        public override void OnExit()
        {
            // The name is logged before the base method runs, so it shows the parameters the state
            // was left with.
            log.Add("-" + Name);
            base.OnExit();
        }

        public override void OnUpdate() => log.Add(Name);
    }

    class A : State { }
    class B : State { }
    /// <summary>
    /// Deriving from B tells lookups by base class from those by exact type.
    /// </summary>
    class C : B { }

    class Faulty : FiniteState<Owner>
    {
        public override void OnUpdate() => throw new InvalidOperationException("faulty");
    }

    /// <summary>Asks for another state while it is entered.</summary>
    class Opener : State
    {
        public override void OnEnter()
        {
            base.OnEnter();
            // This request comes in the middle of an Update and is carried out in the following
            // one.
            SetNextState(typeof(A));
        }
    }

    readonly SingleFiniteStateMachine<Owner> single = new(new Owner(), rollback: true);
    readonly MultiFiniteStateMachine<Owner> multi = new(new Owner());

    public FiniteStateMachineTests() => log.Clear();

    static string TakeLog()
    {
        var text = string.Join(" ", log);
        log.Clear();
        return text;
    }

    [Fact]
    public void ASingleStateChangesAtTheNextUpdate()
    {
        var a = single.SetNextState(typeof(A), null);
        // The waiting state is reused and takes the newer parameters, hence "+A1".
        Assert.Same(a, single.SetNextState(typeof(A), EventParam.Create(1)));
        single.Update();
        Assert.Equal("+A1 A1", TakeLog());

        single.SetNextState(typeof(A), null);
        // The last request wins: the one for A leaves no trace, and A1 is left only once.
        single.SetNextState(typeof(C), null);
        Assert.Equal("", TakeLog());
        single.Update();
        Assert.Equal("-A1 +C C", TakeLog());
        // The single machine also accepts a base class of the running state.
        Assert.True(single.IsCurrentState(typeof(B)));
        Assert.Same(a, single.SetNextStateImmediately(typeof(A), null));
        Assert.Equal("-C +A", TakeLog());
    }

    [Fact]
    public void RollbackWalksBackWithTheOldParameters()
    {
        single.SetNextStateImmediately(typeof(A), EventParam.Create(1));
        single.SetNextStateImmediately(typeof(B), EventParam.Create(2));
        single.SetNextStateImmediately(typeof(C), null);
        TakeLog();
        // With true the step back to B2 happens at once; with false the step to A1 waits for the
        // Update. After that no history is left.
        Assert.True(single.Rollback(true));
        Assert.True(single.Rollback(false));
        Assert.Equal("-C +B2", TakeLog());
        single.Update();
        Assert.Equal("-B2 +A1 A1", TakeLog());
        Assert.False(single.Rollback(true));
    }

    [Fact]
    public void TheEnterHookIsLeftOutOnceOnly()
    {
        single.SetNextStateImmediatelyWithoutOnEnter(typeof(A), null);
        single.SetNextStateImmediately(typeof(B), null);
        // The same state is entered again, now with its hook: leaving it out applied to one entry
        // only.
        single.SetNextStateImmediately(typeof(A), null);
        Assert.Equal("-A +B -B +A", TakeLog());

        multi.SetNextStateImmediatelyWithoutOnEnter(typeof(A), null);
        multi.SetRemoveStateImmediately(typeof(A));
        multi.SetNextStateImmediately(typeof(A), null);
        Assert.Equal("-A +A", TakeLog());
    }

    [Fact]
    public void ManyStatesComeAndGoAtTheNextUpdate()
    {
        multi.SetNextStateImmediately(typeof(A), EventParam.Create(1));
        // This machine lets two states of one type run side by side, so both must be left later.
        multi.SetNextStateImmediately(typeof(A), EventParam.Create(2));
        TakeLog();
        multi.SetRemoveState(typeof(A), true);
        multi.SetNextState(typeof(Opener), null);
        var never = multi.SetNextState(typeof(C), null);
        // Withdrawn before the Update, this state is neither entered nor left.
        multi.SetRemoveState(never, true);
        multi.Update();
        Assert.Equal("-A1 -A2 +Opener Opener", TakeLog());
        multi.Update();
        // The new state is entered first; then all are updated in the order they came.
        Assert.Equal("+A Opener A", TakeLog());
        multi.Clear();
        // Clear leaves the states in reverse order of entry.
        Assert.Equal("-A -Opener", TakeLog());
    }

    [Fact]
    public void WhatIsOnItsWayCountsAndWhatIsLeavingDoesNot()
    {
        var c = multi.SetNextState(typeof(C), null);
        // GetCurrState includes waiting states and accepts a base class. IsCurrentState counts
        // only running ones and, in this machine, wants the exact type.
        Assert.Same(c, multi.GetCurrState(typeof(B)));
        Assert.False(multi.IsCurrentState(typeof(C)));
        multi.Update();
        Assert.True(multi.IsCurrentState(typeof(C)));
        Assert.False(multi.IsCurrentState(typeof(B)));
        multi.SetRemoveState(c, true);
        // The state still runs until the next Update but is no longer found.
        Assert.Null(multi.GetCurrState(typeof(C)));
    }

    /// <summary>A state that is stored twice would later run as two states at once.</summary>
    [Fact]
    public void AFaultyStateLeavesTheOthersTheirFrame()
    {
        using var errors = new HeardLog(isProvoked: true);
        multi.SetNextState(typeof(Faulty), null);
        multi.SetNextState(typeof(A), null);
        multi.Update();
        // Faulty is updated before A; its exception goes to the log and does not keep A from its
        // turn.
        Assert.Equal("+A A", TakeLog());
    }

    [Fact]
    public void AStateRemovedTwiceIsLeftOnce()
    {
        var a = multi.SetNextStateImmediately(typeof(A), null);
        multi.SetRemoveState(a, true);
        // The immediate removal also settles the waiting one, so the Update finds nothing to
        // leave.
        multi.SetRemoveStateImmediately(a);
        multi.Update();
        Assert.Equal("+A -A", TakeLog());
        // Unlike the single machine, this one answers each request with a new state.
        Assert.NotSame(multi.SetNextState(typeof(A), null), multi.SetNextState(typeof(A), null));
    }
}
