/// <summary>A catch that has begun. The save keeps it, so that whoever leaves the game in the middle finds the creature again.</summary>
public class CaptureData
{
    public string CreatureKey;
    public bool IsAfterBattle;
    public int Attempt;
    public float StackedRate;
    /// <summary>The row of the net that has just missed, until the player decides about another one.</summary>
    public string MissedNet = "";
}
