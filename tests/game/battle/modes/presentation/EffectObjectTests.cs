/*
 * Checks effects that depend on time or on what they hang on: one that ends by itself, one with a
 * fixed scale and a lightning line. Each test sets up the surroundings, runs the loop by hand and
 * then reads the transform, the active flag or the points.
 */
namespace Tests;

public class EffectObjectTests : BattleTests
{
    [Fact]
    public void EffectsLastAsLongAtAnyBattleSpeedButWaitWhileTheEngineStands()
    {
        // At double battle speed an effect that followed it would be gone after a quarter of a
        // second, yet this one still has to be there after 0.4.
        App.TimeScale = 2;
        // The templates of these tests last half a second.
        var creature = Place(Team.Player1);
        var effect = Effect.ShowHeal(creature);
        Assert.Same(creature.SocketHead, effect.Transform.Parent);
        Loop.Run(0.4f);
        // A whole second at scale 0 doesn't count. The 0.2 seconds afterwards bring the sum to
        // 0.6, past the half second.
        Time.Scale = 0;
        Loop.Run(1);
        Assert.True(effect.SceneObject.Active);
        Time.Scale = 1;
        Loop.Run(0.2f);
        Assert.False(effect.SceneObject.Active);
    }

    [Fact]
    public void AFixedOneKeepsItsSizeAndIsNeverMirrored()
    {
        var parent = SceneObject.Create("Parent");
        var effect = new SceneObject("Effect") { new EffectObject { autoKill = false, fixedScale = true } };
        effect.Place();
        effect.SetParent(parent, keepWorldPlacement: false);
        // The effect has to undo this scale: -0.5 times -2 and 0.5 times 2 both give 1, so it is
        // neither mirrored nor enlarged.
        parent.Transform.LocalScale = new Vector3(-2, 2, 1);
        Loop.RunFrame();
        Assert.Equal(new Vector3(-0.5f, 0.5f, 1), effect.Transform.LocalScale);
    }

    [Fact]
    public void LightningJumpsBetweenItsEnds()
    {
        var (start, end) = (SceneObject.Create("Start").Transform, SceneObject.Create("End").Transform);
        end.Position = new Vector3(4, 0, 0);
        var line = new LineRenderer();
        var lightning = SceneObject.Create("Lightning", new LightningEffect(), line).Get<LightningEffect>();
        lightning.Initialize(start, end);
        Assert.False(line.Enabled);
        Loop.RunFrame();
        var before = line.Points.ToArray();
        Loop.RunFrame();
        Assert.Equal(5, line.Points.Count);
        // The first and last points sit on the two ends, which don't move. The three between them
        // are drawn anew in each frame.
        Assert.Equal([true, false, false, false, true], before.Zip(line.Points, (a, b) => a == b));
    }
}
