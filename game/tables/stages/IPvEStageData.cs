/// <summary>A stage against creatures of the computer: who fights, how strong they are, what there is to win.</summary>
public interface IPvEStageData : IGameStageData
{
    string Key { get; }
    /// <summary>The formations for the stage are kept under this name.</summary>
    string Group { get; }
    int unitExp { get; }
    int playerExp { get; }
    /// <summary>Within the group, from 1.</summary>
    int level { get; }
    string mapFullImage { get; }

    /// <summary>Rolled once for each attempt.</summary>
    IReadOnlyList<RewardData> GetRewardDatas(bool isVictory, int attempt);
    /// <summary>For each of the player's creatures.</summary>
    int GetUnitXp(bool isVictory);
    int GetAccountXp(bool isVictory);

    /// <summary>For every enemy.</summary>
    StatModifiers<StatType> StatModifiers { get; }
    BaseStat BossBaseStat { get; }
    BaseStat MinionBaseStat { get; }

    /// <summary>The enemies and their places, new ones on each call.</summary>
    IReadOnlyList<SlotInfo> CreateSlotInfos();
    FormationData CreateFormationData();

    Price GetEnterPrice(bool isSuperRaid);
    Price GetNextPrice(bool isSuperRaid);
    /// <summary>The next stage of the group, null behind the last one.</summary>
    IPvEStageData GetNextDungeonData();
    bool IsLastStage();

    static IPvEStageData GetFieldData(string fieldStageKey) => Table.FieldStage.GetData(fieldStageKey);
}
