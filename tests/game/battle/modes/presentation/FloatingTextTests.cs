/*
 * Checks the texts that rise from a creature: numbers for hits, words for buffs, and how they
 * wait, make room and vanish. They are copies of templates under FloatingText.Root. Some tests go
 * through Damage or Buff, while others copy a template and call Initialize themselves, which goes
 * around the waiting line of the words. Shown reads the texts that are in the world at that
 * moment.
 */
namespace Tests;

public class FloatingTextTests : BattleTests
{
    readonly Creature creature;

    public FloatingTextTests() => creature = Place(Team.Player1, x: 2);

    /// <summary>
    /// Sorted by sibling index, so that the comparisons don't rest on the order in which FindAll
    /// comes upon them.
    /// </summary>
    static List<FloatingText> Shown => [.. World.FindAll<FloatingText>().OrderBy(text => text.SceneObject.SiblingIndex)];

    /// <summary>
    /// A weak hit of 0.3 is raised to 1 so that it doesn't look like none, while a real 0 stays
    /// "0". Larger amounts lose their fraction: 1234.4 becomes "1234".
    /// </summary>
    [Theory]
    [InlineData(0.3f, "1")]
    [InlineData(0, "0")]
    [InlineData(1234.4f, "1234")]
    public void WhateverHitsShowsAtLeastOne(float amount, string text) => Assert.Equal(text, FloatingText.ToString(amount));

    [Theory]
    [InlineData(TribeAdvantageType.None, false, "FloatingTextDmgNormal", 1)]
    [InlineData(TribeAdvantageType.Offensive, true, "FloatingTextDmgAdv", 1.5f)]
    [InlineData(TribeAdvantageType.Defensive, false, "FloatingTextDmgDisadv", 1)]
    public void NumbersShowHowAHitWent(TribeAdvantageType advantage, bool isCritical, string template, float scale)
    {
        // A number appears at once, without a frame in between. The object carries the name of its
        // template, which tells the kinds of hit apart.
        FloatingText.Damage(creature, 10, isCritical, advantage);
        var text = Assert.Single(Shown);
        Assert.Equal((template, scale), (text.SceneObject.Name, text.Transform.LocalScale.X));
    }

    /// <summary>0.3 to 0.1 seconds between them, as the settings of these tests say.</summary>
    [Fact]
    public void WordsWaitForEachOtherAndGoBackToTheirPool()
    {
        Loop.Run(1);
        // Words are only put in line here; the first appears with the next frame. After 0.15
        // seconds it is still alone, and after 0.3 the second joins it.
        for (var i = 0; i < 3; i++) FloatingText.Buff(creature, $"Buff {i}", null);
        Assert.Empty(Shown);
        Loop.RunFrame();
        Assert.Equal(["Buff 0"], Shown.Select(text => text.textMessage.Text));
        Loop.Run(0.15f);
        Assert.Single(Shown);
        Loop.Run(0.15f);
        Assert.Equal(["Buff 0", "Buff 1"], Shown.Select(text => text.textMessage.Text));
        Loop.Run(3);
        Assert.Empty(Shown);
    }

    [Fact]
    public void TextsGiveWayToThoseThatCameLater()
    {
        var template = FloatingText.Templates.First(static template => template.Name == FloatingTextName.Heal);
        // Twelve texts at the same spot in the same moment, more than the waiting line would let
        // through, so that they have to push each other away.
        for (var i = 0; i < 12; i++) template.Copy(FloatingText.Root).Get<FloatingText>().Initialize(creature.SocketBody, Vector3.Zero, "10", null);
        Loop.Run(0.4f);
        var heights = Shown.ConvertAll(static text => text.room.AnchoredPosition.Y);
        // The first in order stands highest, and each one is more than 20 above the next.
        Assert.All(heights.Zip(heights.Skip(1)), pair => Assert.True(pair.First - pair.Second > 20, $"{pair}"));
    }
    [Fact]
    public void WordsStayInTheWindowWhileTheyRise()
    {
        // The upper edge of the window lies at 400 with this camera, and the creature stands just
        // below it at 350.
        SceneObject.Create("Camera", new Camera { Size = 400 });
        creature.SetPosition(new Vector3(0, 350, 0));
        var text = FloatingText.Templates.First(static template => template.Name == FloatingTextName.Buff).Copy(FloatingText.Root).Get<FloatingText>();
        text.Initialize(creature.SocketHead, Vector3.Zero, "Attack grows", null);
        var highest = 0f;
        for (var frame = 0; frame < 50; frame++)
        {
            Loop.RunFrame();
            // Measures the upper edge of the letters, half a text size above their centre, and
            // keeps the highest of 50 frames.
            highest = Math.Max(highest, text.seen.WorldRect.Center.Y + text.textMessage.Size / 2);
        }
        // The lower limit matters too: the text has to rise up to the edge, not merely stay far
        // below it.
        Assert.InRange(highest, 390, 400);
    }
}
