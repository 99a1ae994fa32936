/*
 * Checks flights made of steps: which steps run together, when a flight arrives, and what it does
 * when its target moves or vanishes. Send flies to a fixed point and SendTo to a transform; both
 * put the flying object, its sequencer and the steps on one scene object and start it. Arrivals
 * are counted in one field, and the tests advance time through Loop.
 */
using Vantor;

namespace Tests;

public class SequenceTests : WorldTests
{
    static readonly Vector3 end = new(10, 0, 0);

    int arrivals;

    Vantor.SequenceObject Send(params SequenceStep[] steps)
    {
        var flying = new Vantor.SequenceObject();
        SceneObject.Create("Coin", [flying, new Sequencer(), .. steps]);
        flying.Play(Vector3.Zero, end, _ => arrivals++);
        return flying;
    }

    SequenceObjectEx SendTo(Transform target, params SequenceStep[] steps)
    {
        var flying = new SequenceObjectEx();
        SceneObject.Create("Coin", [flying, new SequencerEx(), new SpriteRenderer(), .. steps]);
        flying.Play(Vector3.Zero, target, _ => arrivals++);
        return flying;
    }

    [Fact]
    public void AnOrderWaitsForTheSlowestOfTheOneBefore()
    {
        // The delay and the scale share the default order and start together. The move begins when
        // the longer one ends, at 0.5 seconds, so it is about halfway at 1.0 and has arrived by
        // 1.6.
        var coin = Send(new SequenceDelay { duration = 0.2f }, new SequenceScale { duration = 0.5f }, new SequenceMoveStraight { order = 1 });
        Loop.Run(0.4f);
        Assert.Equal(0, coin.GetCurPos().X);
        Assert.InRange(coin.Transform.LocalScale.X, 0.8f, 0.95f);
        Loop.Run(0.6f);
        Assert.InRange(coin.GetCurPos().X, 4, 6);
        Assert.Equal(0, arrivals);
        Loop.Run(0.6f);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void AMissingOrderEndsTheFlight()
    {
        // No step has order 1, so order 2 is never reached and the arrival callback stays silent.
        var coin = Send(new SequenceMoveStraight { duration = 0.2f }, new SequenceMoveStraight { order = 2 });
        Loop.Run(2);
        Assert.Equal((0, true), (arrivals, coin.GetCurPos().X < 10));
    }

    /// <summary>And where it was last when it is gone.</summary>
    [Fact]
    public void AnIconFollowsItsTarget()
    {
        var target = SceneObject.Create("Target");
        var coin = SendTo(target.Transform, new SequenceMoveCurveEx());
        Loop.Run(0.5f);
        target.Transform.Position = end;
        // One frame lets the coin see the new position before the target is destroyed; it then
        // flies on to that place.
        Loop.RunFrame();
        World.Destroy(target);
        Loop.Run(0.48f);
        Assert.InRange(coin.GetCurPos().X, 9, 10);
        Loop.Run(0.1f);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void ItCanBeSentOffAgainAsSoonAsItArrives()
    {
        var target = SceneObject.Create("Target").Transform;
        var coin = SendTo(target, new SequenceMoveCurveEx { duration = 0.1f });
        // This replaces the flight that SendTo began, callback included. On arrival the callback
        // starts another flight from within, and only that one counts, so the total is 1.
        coin.Play(end, target, again => again.Play(end, target, _ => arrivals++));
        Loop.Run(0.5f);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void PausesStopOnlyWhatLivesInScaledTime()
    {
        Time.Scale = 0;
        Send(new SequenceDelay { duration = 0.1f });
        Loop.Run(0.3f);
        Assert.Equal(0, arrivals);
        // The first coin is still waiting at scale zero, so the one arrival comes from this step.
        Send(new SequenceDelay { duration = 0.1f, unscaledTime = true });
        Loop.Run(0.3f);
        Assert.Equal(1, arrivals);
    }
}
