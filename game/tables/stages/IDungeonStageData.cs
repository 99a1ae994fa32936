using KOL.Vantor.Table;

public interface IDungeonStageData : IPvEStageData
{
    /// <summary>The row of the creature.</summary>
    string boss { get; }
    string headIcon { get; }
    TableEnemyStatData TableBossStatData { get; }

    /// <summary>What the stage may bring, for the screens.</summary>
    List<RewardData> GetDropList();
    /// <summary>Whom the boss calls for help.</summary>
    IReadOnlyList<SlotInfo> GetMinionSlotInfos();

    static IDungeonStageData GetData(DungeonType dungeonType, int level) => Table.DungeonStage.GetData(dungeonType, level);
    static IDungeonStageData GetData(string key, int level) => Table.DungeonStage.GetData(key, level);
}
