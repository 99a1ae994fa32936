/*
 * Gives a free player's first creature a stone and plenty of material, then has the robot equip,
 * level up and ascend it by pressing named buttons in turn. Each row of presses starts on the
 * screen where the last one ended, so their order can't be changed.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>What is won makes creatures stronger, and somebody with nothing but a pointer finds out how.</summary>
public class GrowingTests() : FreePlayerTests(CreatureKey.Creature_10006)
{
    [Fact]
    public void ARobotDressesFeedsAndAscends()
    {
        var creature = User.Creature.CachedCreatureDatas[0];
        var stone = Logic.Artifact.CreateArtifact(ArtifactPartType.Triangle, ArtifactSetType.ATK, TribeType.None, Rarity.Rare, 0, 2).CreateMainOption();
        User.Artifact.Add(stone);
        foreach (var currency in Table.Currency.Values.Where(static currency => currency.type is CurrencyType.Exp or CurrencyType.Ascend)) User.Currency.SetValue(currency.Key, 99);
        User.Currency.SetValue(CurrencyKey.Currency_Gold, 1_000_000);

        using var robot = new Robot(1);
        robot.PressInTurn("Menu_Creatures", "Triangle", "Stone1", "Button_Equip");
        Assert.Equal(creature.Guid, stone.ownerGuid);

        robot.PressInTurn("Back", "MainButton", "UIItemCurrencyElement", "Upgrade");
        // The upgrade isn't checked at once, as it may take a moment to arrive.
        Loop.Run(3);
        Assert.True(creature.Level.Level > 1);

        robot.PressInTurn("MainButton", "Ascend", "Upgrade");
        Loop.Run(3);
        Assert.Equal(1, creature.Ascend.Level);
    }
}
