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
}
