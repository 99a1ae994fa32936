/// <summary>What experience did to the player's own level.</summary>
public struct AccountXpResult
{
    public static readonly AccountXpResult Empty;

    public int deltaLevel;
    public int previousLevel;
    public int currentLevel;

    public readonly bool IsAccountLevelChanged => deltaLevel > 0;
}
