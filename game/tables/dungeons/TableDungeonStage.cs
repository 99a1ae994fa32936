/*
 * Finds dungeon stages and turns a stage row into what a fight needs. The table looks stages up by
 * dungeon type or by group, each with a level. A row builds the boss, its helpers and the
 * formation from its enemy stat rows, and works out entry prices, experience and rewards. For the
 * next stage it goes back to the table with its own type and level + 1.
 */
namespace KOL.Vantor.Table;

/// <summary>The stages of a dungeon stand below each other, from level 1 without gaps.</summary>
public partial class TableDungeonStage
{
    public enum Alias
    {
        DungeonType = 0,
        GroupKey = 1,
    }

    /// <summary>
    /// Both indexes end in level, so the first column alone gives a list of stages, and with a
    /// level it gives one stage.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        CreateIndexWithAlias(Alias.DungeonType, DungeonStageCol.dungeonType, DungeonStageCol.level);
        CreateIndexWithAlias(Alias.GroupKey, DungeonStageCol.groupKey, DungeonStageCol.level);
    }

    public List<TableDungeonStageData> GetDatas(DungeonType type) => GetIndexingListWithAlias(Alias.DungeonType, type);

    public List<TableDungeonStageData> GetDatas(string group) => GetIndexingListWithAlias(Alias.GroupKey, group);

    public TableDungeonStageData GetData(DungeonType type, int level) => GetIndexingDataWithAlias(Alias.DungeonType, type, level);

    public TableDungeonStageData GetData(string group, int level) => GetIndexingDataWithAlias(Alias.GroupKey, group, level);

    /// <summary>
    /// Compares with the number of stages, which works only while levels have no gaps: with 3
    /// stages, 0 and 4 are out. A type without stages counts 0, so every level is out.
    /// </summary>
    public bool IsOutOfRange(DungeonType type, int level) => level < 1 || level > (GetDatas(type)?.Count ?? 0);
}

public partial class TableDungeonStageData : IDungeonStageData
{
    const int BossSlot = 3;
    const int SuperRaidFactor = 2;

    public string Group => groupKey;

    public ModeType modeType => ModeType.Dungeon;

    public TableEnemyStatData TableBossStatData => Table.EnemyStat.GetData(bossStat);

    public TableEnemyStatData TableMinionStatData => Table.EnemyStat.GetData(minonStat);

    /// <summary>
    /// Converts anew on each access, so keep the result when it is needed in a loop.
    /// </summary>
    public IReadOnlyList<TableDungeonRewardData> TableDungeonRewardDatas => dungeonRewards.ConvertAll(Table.DungeonReward.GetData);

    public StatModifiers<StatType> StatModifiers => StatModifiers<StatType>.None;

    public BaseStat BossBaseStat => TableBossStatData.BaseStat;

    public BaseStat MinionBaseStat => TableMinionStatData.BaseStat;

    public UnitInfo CreateUnitInfo() => CreateUnitInfo(boss, TableBossStatData);

    public UnitInfo GetMinionUnitInfo() => CreateUnitInfo(minion, TableMinionStatData);

    public IReadOnlyList<SlotInfo> CreateSlotInfos() => [new SlotInfo(BossSlot, CreateUnitInfo())];

    /// <summary>Those whom the boss calls for help.</summary>
    public IReadOnlyList<SlotInfo> GetMinionSlotInfos() => [new SlotInfo(BossSlot, GetMinionUnitInfo())];

    public FormationData CreateFormationData() => new(groupKey, CreateSlotInfos()) { ShowSlot = false };

    public Price GetEnterPrice(bool isSuperRaid) => new Price(price, priceAmount) * (isSuperRaid ? SuperRaidFactor : 1);

    /// <summary>Free after the last stage, where nothing follows.</summary>
    public Price GetNextPrice(bool isSuperRaid) => GetNextDungeonData()?.GetEnterPrice(isSuperRaid) ?? Price.Free;

    /// <summary>
    /// GetNextPrice relies on null here after the last stage to fall back to a free price.
    /// </summary>
    public IPvEStageData GetNextDungeonData() => Table.DungeonStage.GetData(dungeonType, level + 1);

    public bool IsLastStage() => Table.DungeonStage.IsOutOfRange(dungeonType, level + 1);

    /// <summary>As many draws as attempts, one after another.</summary>
    public IReadOnlyList<RewardData> GetRewardDatas(bool isVictory, int attempt)
    {
        // Read once, so that all attempts draw from the same list.
        var rows = TableDungeonRewardDatas;
        var rewards = new List<RewardData>();
        for (var i = 0; i < attempt; i++) rewards.AddRange(Logic.Dungeon.GetRewardDatas(isVictory, rows));
        return rewards;
    }

    /// <summary>
    /// A defeat gives half in whole numbers, rounded down: 25 becomes 12.
    /// </summary>
    public int GetUnitXp(bool isVictory) => isVictory ? unitExp : unitExp / 2;

    public int GetAccountXp(bool isVictory) => isVictory ? playerExp : playerExp / 2;

    /// <summary>Only shown, so their amounts are 0.</summary>
    public List<RewardData> GetDropList() => dropItems.ConvertAll(item => RewardData.Create(item, 0));

    /// <summary>
    /// Each call makes a new guid, so two calls for the same boss give two different units.
    /// </summary>
    static UnitInfo CreateUnitInfo(string creature, TableEnemyStatData stat) => new()
    {
        guid = global::Vantor.Util.GenerateGuid(),
        key = creature,
        level = stat.level,
        rank = stat.rank,
        ascend = stat.ascend,
        skillLevels = stat.skillLevels,
    };
}
