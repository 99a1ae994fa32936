/// <summary>The creatures of the player.</summary>
public class UserCreature
{
    readonly List<string> keys = [];

    public int GetOwnCreatureCount() => keys.Count;

    /// <summary>Nobody plays without a creature.</summary>
    public void TrySetDefault()
    {
        if (keys.Count == 0) keys.Add("Creature_10002");
    }
}
