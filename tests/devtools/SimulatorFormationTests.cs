using Devtools;

namespace Tests;

public class SimulatorFormationTests : PlayerTests
{
    readonly UISimulatorFormationPopup popup;

    public SimulatorFormationTests()
    {
        popup = Popups.OpenPopup<UISimulatorFormationPopup>();
        Loop.Run(0.3f);
    }

    List<UIFormationCreatureSimulatorElement> Creatures => [.. popup.scroller.SceneObject.AllInChildren<UIFormationCreatureSimulatorElement>()];

    static string Names(UISimulatorSlot[] slots) => string.Join(" ", slots.Select(static slot => slot.creature.SceneObject.Active ? slot.creature.imageIcon.Sprite.Name.Replace("_Icon", "") : "."));

    /// <summary>Each side has its own five. Whoever is chosen again leaves.</summary>
    [Fact]
    public void TheEditedSideIsFilledAndEmptied()
    {
        var creatures = Creatures;
        foreach (var creature in creatures.Take(6)) creature.OnClick();
        creatures[1].OnClick();
        popup.OnClickTeam(2);
        creatures[0].OnClick();
        popup.blueSlots[0].OnClick();
        Assert.DoesNotContain(".", Names(popup.blueSlots)[..7]);
        Assert.Equal(4, Names(popup.blueSlots).Split(' ').Count(static name => name != "."));
        Assert.Equal(". . . .", Names(popup.redSlots).Split(' ', 2)[1]);
        popup.blueSlots[0].OnClick();
        Assert.StartsWith(". . ", Names(popup.blueSlots));
    }

    [Fact]
    public void WhatGrowsByHandGrowsInTheTeamToo()
    {
        var creature = Creatures[0];
        creature.OnClick();
        var before = popup.combatPower.setterCombatPowerBlue.txtCp.Text;
        creature.OnClickLongTab();
        var growth = Popups.GetPopup<UISimulatorGrowthPopup>();
        growth.OnClickRankUp();
        growth.OnClickLvUp();
        growth.OnClosePopup();
        Assert.NotEqual(before, popup.combatPower.setterCombatPowerBlue.txtCp.Text);
        Assert.Equal(0, User.Creature.totalEvo);
    }
}
