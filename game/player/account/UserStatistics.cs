/// <summary>How often the player did what, ever.</summary>
public class UserStatistics
{
    /// <summary>
    /// Counted by UserAccount.Start, each time a save is started.
    /// </summary>
    public int logins;
    public int kills;
    public int deaths;
    public int clicks;
    public int crafts;
    public int gachas;
    public int orViews;
    public int orClicks;
    public int purchases;
    public int formations;
    public int autoBattles;
    public int payments;
    public int failBattles;
    /// <summary>
    /// The field's name is its key in the save, so respelling it would lose the stored count.
    /// </summary>
    public int pacakgeImpressions;
    public int missionClaimCount;
}
