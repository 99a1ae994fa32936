using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Which field the player is on, how far they ever came, and the symbols of the areas that they left behind.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserStage : BaseUser
{
    [JsonProperty] readonly List<int> m_StageRewards = [];
    [JsonProperty] readonly List<string> m_AreaSymbols = [];
    [JsonProperty] readonly OrderedDictionary<int, WildCreatureData> m_WildCreatureDatas = [];

    readonly List<StagePlayData> m_StagePlayDatas = [];

    [JsonProperty] public int FieldLevel { get; private set; }
    [JsonProperty] public int StageLevelHighest { get; private set; }
    /// <summary>Up to which level the player has got the reward for clearing fields.</summary>
    [JsonProperty] public int RewardLevel { get; private set; }
    [JsonProperty] public DateTime lastClearedAt { get; private set; }

    /// <summary>For whoever shows it, who then sets it back.</summary>
    public bool IsAreaChanged { get; set; }
    public bool IsRegionChanged { get; set; }

    public IReadOnlyList<string> AreaSymbols => m_AreaSymbols;
    public IReadOnlyList<StagePlayData> StagePlayDatas => m_StagePlayDatas;

    public int FieldNumber => StageUtility.ToFieldNumber(FieldLevel);
    public int AreaNumber => StageUtility.ToAreaNumber(FieldLevel);
    public int RegionNumber => StageUtility.ToRegionNumber(FieldLevel);

    public TableFieldData TableFieldData => Table.Field.GetData(FieldLevel);
    public TableAreaData TableAreaData => Table.Area.GetData(RegionNumber, AreaNumber);
    public TableAreaData TableAreaDataNext => Table.Area.GetData(RegionNumber, AreaNumber + 1);
    public TableRegionData TableRegionData => Table.Region.GetData(RegionNumber);

    public int ClearedStageLevel => StageLevelHighest - 1;

    /// <summary>In minutes.</summary>
    public float TimeSpentFromBeforeStage => (float)(FixedDateTime.UtcNow - lastClearedAt).TotalMinutes;

    public override void Initialize()
    {
        RewardLevel = FieldLevel = StageLevelHighest = 1;
        UpdateStageClearTime();
    }

    /// <summary>A save may know of no field.</summary>
    public override void Start()
    {
        if (FieldLevel < 1) Initialize();
    }

    /// <summary>The game may have fewer fields than when the player was last here.</summary>
    internal void FitTables()
    {
        var last = Table.Field.GetLastFieldLevel();
        FieldLevel = Math.Min(FieldLevel, last);
        StageLevelHighest = Math.Clamp(StageLevelHighest, Math.Max(FieldLevel, 1), last);
    }

    /// <summary>Those who come into a new area of their region get the symbol of the one they leave.</summary>
    public void SetCurrentFieldLevel(int fieldLevel)
    {
        fieldLevel = Math.Max(fieldLevel, 1);
        if (IsFieldExceed(fieldLevel)) return;

        var left = TableAreaData;
        var before = Table.Field.GetData(StageLevelHighest);
        FieldLevel = fieldLevel;
        StageLevelHighest = Math.Max(StageLevelHighest, FieldLevel);
        var now = Table.Field.GetData(StageLevelHighest);
        if (before.region != now.region) IsRegionChanged = true;
        else if (before.area != now.area)
        {
            IsAreaChanged = true;
            AddAreaSymbol(left.symbol);
        }
        ClearStagePlayData();
    }

    public void SetNextField() => SetCurrentFieldLevel(FieldLevel + 1);
    public void SetPrevField() => SetCurrentFieldLevel(FieldLevel - 1);

    public bool IsLastField() => FieldLevel >= Table.Field.GetLastFieldLevel();
    public bool IsFieldExceed(int fieldLevel) => Table.Field.GetLastFieldLevel() < fieldLevel;

    public void StartProgress() => FieldLevel = StageLevelHighest;

    public void AddAreaSymbol(string key)
    {
        if (Table.AreaSymbol.Contains(key) && !HasAreaSymbol(key)) m_AreaSymbols.Add(key);
    }

    public bool HasAreaSymbol(string key) => m_AreaSymbols.Contains(key);

    /// <summary>True as often as there are rewards to give.</summary>
    public bool TryCheckClearReward()
    {
        if (!HasClearReward()) return false;
        RewardLevel++;
        return true;
    }

    public bool HasClearReward() => RewardLevel < FieldLevel;

    public void UpdateStageClearTime() => lastClearedAt = FixedDateTime.UtcNow;

    /// <summary>Remembers who of the enemies still stands.</summary>
    public void SaveStagePlayData() => SaveStagePlayData(UnitManager.Instance.FindUnits(Team.Player2));

    public void SaveStagePlayData(IReadOnlyList<Creature> creatures)
    {
        ClearStagePlayData();
        foreach (var creature in creatures)
            if (!creature.IsDead()) m_StagePlayDatas.Add(new StagePlayData(creature.TableCreatureData, creature.Transform.Position, creature.SpawnRate));
    }

    public void ClearStagePlayData() => m_StagePlayDatas.Clear();

    public void ResetWildCreatureData() => m_WildCreatureDatas.Clear();
}
