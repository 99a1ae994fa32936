/*
 * Runs the two gallery pages on which things are fired and fights are fought, and listens for
 * errors meanwhile. The range gets its shots one after the other on the same field; the battle is
 * steered by keys and watched until a side has won. HeardLog gathers errors for a whole test, so
 * one list serves all the checks in it.
 */
using Gallery;

namespace Tests;

public class BattlePagesTests : WorldTests
{
    readonly HeardLog log = new();

    public override void Dispose()
    {
        log.Dispose();
        base.Dispose();
    }

    /// <summary>Everything that the tables know hits the dummies without an error.</summary>
    [Fact]
    public void EverythingCanBeFired()
    {
        var show = GalleryShow.Start("range");
        Loop.RunFrame();
        var field = World.Find<RangeField>();
        foreach (var shot in (RangeShot[])[.. RangeShot.Skills(), .. RangeShot.Actions(), .. RangeShot.Objects(), .. RangeShot.Effects(), .. RangeShot.Buffs()])
        {
            field.Prepare(shot.Caster);
            shot.Fire(field);
            // Forty frames let a shot play out before the log is read, so that an error is told
            // with the name of the shot that caused it.
            for (var i = 0; i < 40; i++) Loop.RunFrame();
            Assert.True(log.Errors.Count == 0, shot.Name + ": " + log.Errors.FirstOrDefault());
        }
        show.Page.Close();
    }

    [Fact]
    public void AFightEndsAndIsTheSameWhenItIsShownAgain()
    {
        var show = GalleryShow.Start("battle");
        Press(Key.D2);
        var first = Fight();
        Assert.NotEmpty(first);
        Press(Key.R);
        // After R the same figures must come out, after N other ones.
        Assert.Equal(first, Fight());
        Press(Key.N);
        Assert.NotEqual(first, Fight());
        show.Page.Close();
        Assert.False(GameMode.InProgress);
        Assert.Empty(log.Errors);
    }

    static void Press(Key key)
    {
        Input.PressKey(key);
        Loop.RunFrame();
        Input.ReleaseKey(key);
    }

    /// <summary>What is left of everybody, and when.</summary>
    static List<float> Fight()
    {
        while (World.FindAll<Label>().All(label => !label.Text.EndsWith("side has won.")) && Time.Now < 400) Loop.RunFrame();
        // The time stands before the health of the creatures, so two fights with the same
        // survivors still differ if one took longer.
        return [(float)Time.Now, .. UnitManager.Instance.Creatures.Select(creature => creature.healthPoint)];
    }
}
