/*
 * Plays two clips of 0.2 seconds one after the other and checks that the dispatcher reports each
 * start and end once, in order.
 */
namespace Tests;

public class AnimationEventDispatcherTests : WorldTests
{
    [Fact]
    public void EachClipTellsWhenItBeginsAndEnds()
    {
        var heard = new List<string>();
        var dispatcher = new AnimationEventDispatcher { onAnimationStarted = name => heard.Add("+" + name), onAnimationFinished = name => heard.Add("-" + name) };
        SceneObject.Create("Clips", dispatcher, new Animator
        {
            new AnimatorState("A", new Clip("A").Rotation((0, 0), (0.2f, 90))) { StateChange.To("B").AtEnd() },
            new AnimatorState("B", new Clip("B").Rotation((0, 90), (0.2f, 0))),
        });
        // Longer than both clips together, so the end of B is heard too.
        Loop.Run(0.6f);
        Assert.Equal(["+A", "-A", "+B", "-B"], heard);
    }
}
