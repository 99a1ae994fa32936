/*
 * Works the simulator's formation popup by its list, its team buttons and taps on the places. Blue
 * and Red turn the five places of each side into a line of creature numbers, with a dot for an
 * empty place, and the tests compare those lines. The popup edits the object in both, so changes
 * can be read there too.
 */
using Devtools;
using Simulator;

namespace Tests;

public class SimulatorFormationTests : PlayerTests
{
    readonly UISimulatorFormationPopupParam both = new();
    readonly UISimulatorFormationPopup popup;

    public SimulatorFormationTests()
    {
        SceneObject.Create("Camera", new Camera { Size = 3.6f });
        popup = Popups.OpenPopup<UISimulatorFormationPopup>(both);
        Loop.Run(0.3f);
    }

    /// <summary>
    /// Collected anew at each call, so it follows the list as it is now.
    /// </summary>
    List<UIFormationCreatureSimulatorElement> Creatures => [.. popup.scroller.SceneObject.AllInChildren<UIFormationCreatureSimulatorElement>()];

    static string Number(UIFormationCreatureSimulatorElement creature) => creature.Data.CreatureData.Key["Creature_".Length..];

    /// <summary>Who stands at the five places of a side.</summary>
    string Blue => Names(popup.uiFormation.uiP1SlotElements);
    string Red => Names(popup.uiFormation.uiP2SlotElements);

    static string Names(UIFormationSlotElement[] slots) =>
        string.Join(" ", slots.Select(static slot => slot.uiDeployElement.SceneObject.Active ? slot.uiDeployElement.TableCreatureData.Key["Creature_".Length..] : "."));

    /// <summary>Each side has its own five. Whoever is chosen again leaves, and only those of the edited side can be touched.</summary>
    [Fact]
    public void TheEditedSideIsFilledAndEmptied()
    {
        // Six are clicked for five places, so the last finds the side full and changes nothing.
        var who = Creatures.Take(6).Select(Number).ToArray();
        foreach (var creature in Creatures.Take(6)) creature.OnClick();
        Assert.Equal($"{who[0]} {who[1]} {who[2]} {who[3]} {who[4]}", Blue);
        // Clicking a chosen creature again removes it. Its place stays empty and the others don't
        // move up.
        Creatures[1].OnClick();
        // From here on clicks fill the second side, from its first place. The same creature may
        // stand on both sides.
        popup.OnClickTeam(2);
        Creatures[0].OnClick();
        Creatures[2].OnClick();
        Assert.Equal(($"{who[0]} . {who[2]} {who[3]} {who[4]}", $"{who[0]} {who[2]} . . ."), (Blue, Red));

        Loop.Run(0.5f);
        // The second side is being edited, so taps on the first must do nothing, while the tap on
        // the other side empties its place.
        foreach (var slot in popup.uiFormation.uiP1SlotElements) Hand.Tap(slot.uiDeployElement);
        Hand.Tap(popup.uiFormation.uiP2SlotElements[0].uiDeployElement);
        Assert.Equal(($"{who[0]} . {who[2]} {who[3]} {who[4]}", $". {who[2]} . . ."), (Blue, Red));
    }

    /// <summary>The creatures are new ones, and still the marks in the list are theirs.</summary>
    [Fact]
    public void TheTeamsOfTheLastRecordComeBack()
    {
        // The value is static, so an earlier fight could have left teams there.
        ModeSimulationParam.Last = null;
        var (blue, red) = (new TeamData(), new TeamData());
        blue.formation.Place(1, SlotInfo.Convert(1, blue.owns["Creature_10006"]));
        red.formation.Place(0, SlotInfo.Convert(0, red.owns["Creature_10002"]));
        RecordData.Record(blue, red, Team.Player2, 75);
        popup.OnClickLastTeams();
        Assert.Equal((". 10006 . . .", "10002 . . . ."), (Blue, Red));
        // The list must recognize the restored creature as the chosen one: the click then removes
        // it instead of adding it again.
        Creatures.Find(static creature => Number(creature) == "10006").OnClick();
        popup.OnButtonClear(2);
        Assert.Equal((". . . . .", ". . . . ."), (Blue, Red));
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
        growth.skillContainer.elements[0].OnClickLvUp();
        growth.OnClosePopup();
        Assert.NotEqual(before, popup.combatPower.setterCombatPowerBlue.txtCp.Text);
        // A single click on the skill leads to level 2 in the slot itself, not just in the growth
        // popup.
        Assert.Equal(2, both.CurTeamFormation.SlotInfos[0].unitInfo.skillLevels[0]);
        // The rank was raised for the simulated creature only, so the player's own count stays 0.
        Assert.Equal(0, User.Creature.totalEvo);
    }
}
