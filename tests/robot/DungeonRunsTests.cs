/*
 * Gives a free player a strong team, lets the robot win a dungeon once and then has it repeat the
 * dungeon as a multi battle. The first win has to come before the repeats, and both parts wait
 * until no popup and no match is left.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Down into a dungeon, and once it is won, again and again without a hand.</summary>
public class DungeonRunsTests() : FreePlayerTests(CreatureKey.Creature_10006)
{
    [Fact]
    public void ARobotGoesDownAndLetsItsTeamRepeatIt()
    {
        foreach (var key in new[] { "Creature_10002", "Creature_10010", "Creature_10019", "Creature_10011" }) User.Creature.Add(key);
        foreach (var creature in User.Creature.CachedCreatureDatas)
        {
            creature.RankUp.SetLevel(4);
            creature.Level.SetLevel(35);
        }
        User.Currency.SetValue(CurrencyKey.Currency_Energy, 100);
        User.Currency.SetValue(CurrencyKey.Currency_MultiBattleToken, 5);

        using var robot = new Robot(1) { Runs = 1 };
        robot.PlayUntil(static () => User.Dungeon.IsCleared(DungeonKey.Dungeon_001, 1) && UIPopupManager.Instance.Current is null && GameMode.Current is null);

        robot.Runs = 3;
        robot.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UIBattleMultiBattleCompletePopup>());
        // Each repeated run costs one token: 5 at the start less 3 runs leaves 2.
        Assert.Equal(2, User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken));
        robot.PlayUntil(static () => UIPopupManager.Instance.Current is null && GameMode.Current is null);
        Assert.Equal(0, robot.Losses);
    }

    public override void Dispose()
    {
        // Multi battle state is kept outside the world, so it is ended here before the next test
        // begins.
        Logic.MultiBattle.EndMultiBattle();
        base.Dispose();
    }
}
