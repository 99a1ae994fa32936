/// <summary>A place in the ranking. The key is the player's id.</summary>
public class PlayerScore(string key) : BaseData(key)
{
    /// <summary>Whoever has no name yet is called by their id.</summary>
    public string PlayerName { get; set; } = "";
    public bool HasName => PlayerName != "" && PlayerName != Key;
    public long Score { get; set; }
    /// <summary>1 is the highest.</summary>
    public int Rank { get; set; }
}
