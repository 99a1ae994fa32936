/*
 * Names a battle's outcome for one side and turns it round for the other; a value outside the
 * three becomes Draw.
 */
namespace KOL.Base;

/// <summary>
/// Win is zero, so a result that was never set reads as Win.
/// </summary>
public enum UserBattleResultType
{
    Win = 0,
    Lose = 1,
    Draw = 2,
}

public static class UserBattleResultTypeExtensions
{
    /// <summary>As the opponent sees it.</summary>
    public static UserBattleResultType GetReverseResult(this UserBattleResultType result) => result switch
    {
        UserBattleResultType.Win => UserBattleResultType.Lose,
        UserBattleResultType.Lose => UserBattleResultType.Win,
        _ => UserBattleResultType.Draw,
    };
}
