/*
 * Tests when a battle is over and who has won it, using a bare GameMode and creatures whose health
 * is set by hand. The constructor adds a time limit of 90 seconds to the defines, and Pass moves
 * the clock of the mode without running the loop.
 */
using KOL.Vantor.Table;

namespace Tests;

public class GameModeTests : BattleTests
{
    sealed class Mode() : GameMode(null)
    {
        /// <summary>
        /// Marks the battle as running without BeginBattle and lets all the seconds pass in one
        /// step.
        /// </summary>
        public void Pass(float seconds)
        {
            InProgress = true;
            OnUpdate(seconds);
        }
    }

    readonly Mode mode = new();

    public GameModeTests() => Tables.Set(new TableDefine([.. Table.Define.Values, new() { Key = "MODE_STAGE_BOSS_LIMIT_TIME", IntValue = 90 }]));

    /// <summary>Who lives, how long the fight has taken, who gave up; and whether it is over and won.</summary>
    [Theory]
    [InlineData(1, 1, 0, Team.Nothing, false, false)]
    [InlineData(1, 0, 0, Team.Nothing, true, true)]
    [InlineData(0, 1, 0, Team.Nothing, true, false)]
    [InlineData(0, 0, 0, Team.Nothing, true, true)]
    [InlineData(1, 1, 90, Team.Nothing, true, false)]
    [InlineData(1, 0, 90, Team.Nothing, true, true)]
    [InlineData(1, 0, 0, Team.Player1, true, false)]
    [InlineData(1, 1, 0, Team.Player2, true, true)]
    public void WhoHasWon(float left, float right, float seconds, Team gaveUp, bool isFinished, bool isVictory)
    {
        Place(Team.Player1).healthPoint = left;
        Place(Team.Player2).healthPoint = right;
        mode.Pass(seconds);
        mode.Defeat(gaveUp);
        // The rows show which rule comes first. Giving up loses even against an empty side;
        // otherwise an empty right side means victory, even if the left is empty or the time is
        // up; and the limit with both alive is a defeat.
        Assert.Equal((isFinished, isVictory), (mode.IsGameFinished(), mode.IsVictory()));
        Assert.Equal(!isFinished, mode.YieldGameFinish().KeepsWaiting);
    }

    [Fact]
    public void AfterTheBattleNobodyIsHurtAnyMore()
    {
        var (winner, loser) = (Place(Team.Player1), Place(Team.Player2));
        mode.BeginBattle();
        loser.ImmediatelyDead();
        mode.EndBattle();
        winner.TakeDamage(loser, 50, new DamageInfo(), "");
        Assert.Equal(100, winner.healthPoint);
        Assert.False(GameMode.InProgress);
    }
}
