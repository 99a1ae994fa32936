/*
 * Plays the story from the prologue panel to the field with a robot that makes the choices. One
 * test collects each spoken line on the way and compares them with the table, the other quits at
 * one moment after another and starts again.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The opening story, from the first line to the village green.</summary>
public class PrologueTests : WorldTests
{
    /// <summary>
    /// Each has to stay true while Escape is held, so they describe a state that waits for the
    /// player.
    /// </summary>
    static readonly Func<bool>[] moments =
    [
        static () => World.Find<UIDialogue>() is { IsComplete: true },
        static () => GameMode.Current is ModePrologue && GameMode.InProgress,
        static () => UIPopupManager.Instance.Current is UIPlayerNameSelectPopup,
        static () => UIPopupManager.Instance.Current is UIPlayerCostumeSelectPopup,
        static () => UIPopupManager.Instance.Current is UIStartingCreatureSelectPopup,
    ];

    [Fact]
    public void EveryLineIsSaidAndSpeaksOfWhatWasChosen()
    {
        NewGame.Begin(seed: 1);
        using var robot = new Robot(1) { FirstCreature = CreatureKey.Creature_10006 };
        var said = new List<string>();
        robot.PlayUntil(() =>
        {
            // A line stays complete for many frames, so it is added only when it differs from the
            // last one.
            if (World.Find<UIDialogue>() is { IsComplete: true } line && said.LastOrDefault() != line.Message) said.Add(line.Message);
            return NewGame.IsInTheField();
        });
        Loop.Run(1);

        Assert.Equal(Table.Prologue.Values.Count(static step => step.type == "Dialogue"), said.Count);
        // A brace left in a line would be a placeholder that nobody filled in.
        Assert.DoesNotContain(said, static line => line.Contains('{'));
        Assert.Contains(said, static line => line.Contains("Robot"));
        // The friends take the other two along.
        Assert.Contains(said, static line => line.StartsWith("Mizzle, "));
        Assert.Contains(said, static line => line.Contains("Fernip?"));
        Assert.True(Ini.HasPrologueFinished);
        // Once the story is over its replacements must be gone, so the placeholder comes back
        // unchanged.
        Assert.Equal("{PLAYERNICKNAME}", LocalizeReplace.Replace("{PLAYERNICKNAME}"));
        Assert.Equal((1, 1), (Time.Scale, App.TimeScale));
    }

    /// <summary>The story begins anew until there is a creature. Escape leads nowhere.</summary>
    [Fact]
    public void WhoeverQuitsInTheMiddleGetsThereToo()
    {
        NewGame.Begin(seed: 1);
        using var robot = new Robot(1) { FirstCreature = CreatureKey.Creature_10010 };
        foreach (var moment in moments)
        {
            robot.PlayUntil(moment);
            Input.PressKey(Key.Escape);
            Loop.Run(0.5f);
            Input.ReleaseKey(Key.Escape);
            Assert.True(moment());
            // Without a creature the program must open on the prologue again, and the robot plays
            // from there to the next moment.
            NewGame.ComeBack(static () => World.Find<UIProloguePanel>() is not null);
        }
        Assert.Equal("Robot", User.Account.Nickname);
        // From here on quitting leads to the field instead of the story, with the chosen creature
        // as the only one.
        robot.PlayUntil(static () => User.Creature.GetOwnCreatureCount() > 0);
        NewGame.ComeBack(NewGame.IsInTheField);
        Assert.Equal([CreatureKey.Creature_10010], User.Creature.CachedCreatureDatas.Select(static creature => creature.Key));
        Assert.Equal("StartingCreature_3", User.Creature.startingCreatureKey);
    }
}
