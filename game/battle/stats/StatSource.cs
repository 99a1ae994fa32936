/// <summary>Who changed a stat, when it is no row with a name of its own.</summary>
public static class StatSource
{
    public const string RankLevel = "RankLevel";
    public const string Campaign = "Campaign";
    public const string AreaSymbol = "AreaSymbol";
}
