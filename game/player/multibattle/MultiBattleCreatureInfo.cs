/// <summary>What a series has brought to one of the team.</summary>
public class MultiBattleCreatureInfo(CreatureData creatureData)
{
    public CreatureData CreatureData { get; } = creatureData;
    public int TotalXp { get; private set; }
    public int StartLevel { get; } = creatureData.Level.Level;
    /// <summary>
    /// Starts equal to StartLevel, so the difference between them is the number of levels gained.
    /// </summary>
    public int CurrentLevel { get; private set; } = creatureData.Level.Level;

    /// <summary>
    /// Reads the level of each creature, so the list must hold no null.
    /// </summary>
    public static List<MultiBattleCreatureInfo> Create(IReadOnlyList<CreatureData> creatures) => [.. creatures.Select(static creature => new MultiBattleCreatureInfo(creature))];

    public void AddXp(int xp) => TotalXp += xp;

    /// <summary>
    /// A lower level arriving late changes nothing: 12 after 14 leaves 14.
    /// </summary>
    public void OnLevelUp(int newLevel) => CurrentLevel = Math.Max(CurrentLevel, newLevel);
}
