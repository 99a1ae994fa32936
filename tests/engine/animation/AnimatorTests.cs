/*
 * Drives an Animator in frames of a tenth of a second and checks its states, conditions, blends
 * and events. Most tests use the door built by Place, whose watchers and listener write into one
 * shared list, so the order of calls can be compared. The expected rotations follow from the
 * door's clip lengths and the number of frames run.
 */
namespace Tests;

public class AnimatorTests : WorldTests
{
    const float Frame = 0.1f;

    readonly List<string> calls = [];

    class Watch(string name, List<string> calls) : StateBehaviour
    {
        protected internal override void WhenEntered(Animator animator) => calls.Add("into " + name);
        protected internal override void WhenLeft(Animator animator) => calls.Add("out of " + name);
    }

    /// <summary>
    /// The animator finds Told by its name, although it is private.
    /// </summary>
    class Listener(List<string> calls) : Component
    {
        void Told(string text) => calls.Add(text);
    }

    /// <summary>A door that opens by itself and closes when told.</summary>
    Animator Place()
    {
        // Opening takes 0.2 seconds and closing 0.4. The change to Close belongs to no single
        // state, so it can be taken from Open as well as from Idle.
        var animator = new Animator
        {
            new AnimatorState("Open", new Clip("Open").Ease(Ease.Linear).Rotation((0, 0), (0.2f, 90)).Event(0.2f, "Told", "opened")) { new Watch("open", calls), StateChange.To("Idle").AtEnd() },
            new AnimatorState("Idle") { new Watch("idle", calls) },
            new AnimatorState("Close", new Clip("Close").Ease(Ease.Linear).Rotation((0, 50), (0.4f, 0))) { SpeedBy = "Haste" },
            StateChange.To("Close").On("Close").Unless("Locked").Blend(0.2f),
        };
        // Close plays at the speed held in Haste, so 1 is its normal pace.
        animator.Set("Haste", 1);
        SceneObject.Create("Door", animator, new Listener(calls));
        return animator;
    }

    static void Run(int frames)
    {
        for (var i = 0; i < frames; i++) Loop.RunFrame(Frame);
    }

    [Fact]
    public void EventsComeBeforeTheChangeOfStateAndLeavingBeforeEntering()
    {
        var animator = Place();
        Run(1);
        Assert.Equal(("Open", 0.5f), (animator.State.Name, animator.Progress));
        Run(1);
        // The event lies exactly at the clip's end and must still be told before the state is
        // left.
        Assert.Equal(["into open", "opened", "out of open", "into idle"], calls);
        Assert.Equal("Idle", animator.State.Name);
    }

    [Fact]
    public void ATriggerWaitsForItsOtherConditionsAndIsUsedUp()
    {
        var animator = Place();
        animator.Set("Locked", true);
        // The trigger is kept through all five frames while Locked forbids the change.
        animator.Fire(Animator.IdOf("Close"));
        Run(5);
        Assert.Equal("Idle", animator.State.Name);
        animator.Set("Locked", false);
        Run(1);
        Assert.Equal("Close", animator.State.Name);
        Assert.False(animator.Flag("Close"));
    }

    [Fact]
    public void ABlendGoesOverFromThePoseOfTheMoment()
    {
        var animator = Place();
        // Open has ended and Idle has no clip, so the door still stands at 90.
        Run(3);
        animator.Fire("Close");
        Run(1);
        // The frame that takes the change only begins the blend.
        Assert.Equal(90, animator.Transform.LocalRotation);
        Run(1);
        // After 0.1 seconds Close alone would show 50 * 0.75 = 37.5, and the blend of 0.2 seconds
        // is half done. The result lies midway between 90 and 37.5.
        Assert.Equal((90 + 37.5f) / 2, animator.Transform.LocalRotation, 3);
        Run(1);
        // The blend is over, and Close is halfway from 50 to 0.
        Assert.Equal(25, animator.Transform.LocalRotation, 3);
    }

    [Fact]
    public void AParameterCanHurryAState()
    {
        var animator = Place();
        animator.Play("Close");
        // Four times the speed fits the 0.4 seconds of the clip into one frame.
        animator.Set("Haste", 4);
        Run(1);
        Assert.Equal((0, 1), (animator.Transform.LocalRotation, animator.Progress));
    }

    [Fact]
    public void AWokenObjectStartsWithItsFirstStateWithoutOldTriggers()
    {
        var animator = Place();
        Run(5);
        animator.Fire("Close");
        animator.SceneObject.Active = false;
        animator.SceneObject.Active = true;
        Assert.Equal(("Open", 0), (animator.State.Name, animator.Transform.LocalRotation));
        // Had the trigger outlived the sleep, the door would be closing now.
        Run(3);
        Assert.Equal("Idle", animator.State.Name);
    }

    [Fact]
    public void HeldAtSpeedZeroItChangesStateButDoesNotPlay()
    {
        var animator = Place();
        animator.Speed = 0;
        animator.Fire("Close");
        Run(5);
        Assert.Equal(("Close", 0), (animator.State.Name, animator.Progress));
        animator.Speed = 1;
        // Two frames are 0.2 of 0.4 seconds.
        Run(2);
        Assert.Equal(0.5f, animator.Progress, 3);
    }

    [Fact]
    public void AnAnimatorAtRestLeavesItsObjectAlone()
    {
        var animator = Place();
        Run(5);
        animator.Transform.LocalRotation = 12;
        Run(5);
        Assert.Equal(12, animator.Transform.LocalRotation);
    }

    [Fact]
    public void RunningAnimatorsAllocateNothing()
    {
        for (var i = 0; i < 50; i++)
        {
            var clip = new Clip("Turn") { Wrap = Wrap.Loop }.Rotation((0, 0), (1, 90)).Alpha((0, 0), (1, 1)).Event(0.5f, "Bare");
            SceneObject.Create("Turning", new Animator { new AnimatorState("Turn", clip) }, new SpriteRenderer(), new Quiet());
        }
        // These frames let allocations that happen only once pass before counting begins.
        Run(20);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Receives the event without allocating, so it adds nothing to the count.
    /// </summary>
    class Quiet : Component
    {
        void Bare() { }
    }
}
