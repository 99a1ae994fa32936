/*
 * Finds the stages of a field and supplies what a battle there needs: enemies, their strength,
 * prices, rewards and the stage that follows. The table part indexes rows by field and stage
 * number, and the row part goes back to it to look for its successor. Level, rank and the like
 * come from one strength row that all enemies of the stage share.
 */
using System.Globalization;
using Util = global::Vantor.Util;

namespace KOL.Vantor.Table;

/// <summary>The stages of a field are numbered from 1 without gaps.</summary>
public partial class TableFieldStage
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(FieldStageCol.campaignLevel, FieldStageCol.level);

    public TableFieldStageData GetData(int field, int level) => GetIndexingData(field, level);

    public IReadOnlyList<TableFieldStageData> GetDatas(int campaignLevel) => GetIndexingList(campaignLevel);

    /// <summary>
    /// Stage numbers start at 1 and list positions at 0, hence the subtraction: of 10 stages, 10
    /// becomes position 9 and is in range, 11 becomes 10 and isn't.
    /// </summary>
    public bool IsOutOfRange(int campaignLevel, int stageLevel) => Util.OutOfRangeReadOnly(stageLevel - 1, GetDatas(campaignLevel));
}

/// <summary>A battle on the field against somebody who stands there.</summary>
public partial class TableFieldStageData : ICampaignStageData
{
    /// <summary>
    /// The invariant culture keeps the name the same on every device, as formations are looked up
    /// by it.
    /// </summary>
    public string Group => campaignLevel.ToString(CultureInfo.InvariantCulture);
    public ModeType modeType => ModeType.Campaign;

    /// <summary>How strong the enemies are.</summary>
    public TableEnemyStatFieldData TableEnemyStatFieldData => Table.EnemyStatField.GetData(statKey);

    public StatModifiers<StatType> StatModifiers => TableEnemyStatFieldData.StatModifiers;

    /// <summary>Only dungeons have them: here creatures fight with their own stats.</summary>
    public BaseStat BossBaseStat => throw new NotImplementedException($"{Key} is a stage of a field, and those have no stats for bosses.");
    public BaseStat MinionBaseStat => throw new NotImplementedException($"{Key} is a stage of a field, and those have no stats for minions.");

    public int Level() => level;

    public IReadOnlyList<SlotInfo> CreateSlotInfos()
    {
        var slots = new List<SlotInfo>();
        // The position in the list is the place in the formation, so empty entries are skipped
        // without moving up the rest: "a", "", "b" fill places 0 and 2.
        for (var i = 0; i < creatures.Count; i++)
            if (!string.IsNullOrEmpty(creatures[i])) slots.Add(new SlotInfo(i, CreateUnitInfo(creatures[i])));
        return slots;
    }

    /// <param name="creatureKey">With "$" in front it asks for a creature that the player's own ones decide.</param>
    public UnitInfo CreateUnitInfo(string creatureKey)
    {
        var stat = TableEnemyStatFieldData;
        return new UnitInfo
        {
            guid = Util.GenerateGuid(),
            key = DynamicKey.Replace(creatureKey),
            level = stat.level,
            rank = stat.rank,
            ascend = stat.ascend,
            skillLevels = stat.skillLevels,
        };
    }

    /// <summary>
    /// Builds the enemies anew, so their guids differ from those of an earlier CreateSlotInfos
    /// call.
    /// </summary>
    public FormationData CreateFormationData() => new(Group, CreateSlotInfos()) { ShowSlot = false };

    public Price GetEnterPrice(bool isSuperRaid) => Price.Free;
    public Price GetNextPrice(bool isSuperRaid) => Price.Free;

    /// <summary>
    /// Looks only within the same field; the first stage of the next field is not reached this way.
    /// </summary>
    public IPvEStageData GetNextDungeonData() => Table.FieldStage.GetData(campaignLevel, level + 1);

    /// <summary>
    /// Asks whether the following number is out of range: in a field of 10 stages, stage 10 asks
    /// for 11 and is the last.
    /// </summary>
    public bool IsLastStage() => Table.FieldStage.IsOutOfRange(campaignLevel, level + 1);

    public IReadOnlyList<RewardData> GetRewardDatas(bool isVictory, int attempt)
    {
        var rewards = new List<RewardData>();
        // A defeat skips the loop and gives an empty list, not null. Each attempt adds every item
        // again without merging: 2 items and 3 attempts make 6 entries. Items and counts are
        // paired by position, so rewardCounts needs an entry for each item.
        for (var roll = 0; isVictory && roll < attempt; roll++)
            for (var i = 0; i < rewardItems.Count; i++) rewards.Add(RewardData.Create(rewardItems[i], rewardCounts[i]));
        return rewards;
    }

    public int GetUnitXp(bool isVictory) => isVictory ? unitExp : 0;
    public int GetAccountXp(bool isVictory) => isVictory ? playerExp : 0;
}
