/// <summary>A place in the ranking. The key is the player's id.</summary>
public class PlayerScore(string key) : BaseData(key)
{
    public string PlayerName { get; set; } = "";
    public long Score { get; set; }
    /// <summary>1 is the highest.</summary>
    public int Rank { get; set; }
}
