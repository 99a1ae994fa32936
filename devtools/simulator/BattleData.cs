namespace Simulator;

/// <summary>A line-up for a spreadsheet.</summary>
public class BattleData(FormationData formation, IReadOnlyDictionary<string, CreatureData> owns)
{
    /// <summary>Null for one that the side doesn't have.</summary>
    public readonly List<CreatureData> creatures =
        [.. formation.SlotInfos.Values.Where(static slot => !SlotInfo.IsNullOrEmpty(slot)).Select(slot => owns.GetValueOrDefault(slot.unitInfo.key))];

    public void ToClipBoard() => CreatureDataFormatter.ToClipBoard(creatures);
}

public static class CreatureDataFormatter
{
    /// <summary>One line: three cells for each creature.</summary>
    public static void ToClipBoard(IEnumerable<CreatureData> creatures) =>
        Clipboard.Text = string.Concat(creatures.Select(static creature => creature is null ? "\t\t\t\t" : $"\t{creature.Key}\t{creature.Ascend.Level}\t{creature.Level.Level}\t"));
}
