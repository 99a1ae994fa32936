using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A creature of the player, as it is saved.</summary>
public partial class CreatureData : BaseCreatureData, IComparable<CreatureData>
{
    public string Guid = Vantor.Util.GenerateGuid();
    /// <summary>Until the player has looked at it.</summary>
    public bool IsNew = true;
    public string CustomName = "";
    /// <summary>It isn't fed to others as long as the player doesn't unlock it.</summary>
    public bool IsLock;
    public LevelData Level = new();
    public RankUpData RankUp;
    public AscendData Ascend = new();

    [JsonProperty] readonly List<SkillData> m_SkillDatas = [];

    /// <summary>Kinds of skills that a mark points at.</summary>
    public List<SkillType> SkillTypeNoti = [];

    /// <summary>The guids of what it wears.</summary>
    public Dictionary<ArtifactPartType, string> equipArtifacts = [];

    /// <summary>Precious creatures start locked, so that none is fed to another by mistake.</summary>
    public CreatureData(string key) : base(key)
    {
        // The game may have lost it since it was saved.
        if (TableCreatureData is null) return;
        RankUp = new RankUpData(Rarity);
        IsLock = Rarity > Rarity.Rare;
    }

    /// <summary>What the player called it, or else the name of its form.</summary>
    [JsonIgnore] public string Name => HasCustomName ? CustomName.AsName() : Localize.Get(TableCreatureEvoData.name);

    [JsonIgnore] public bool HasCustomName => !string.IsNullOrEmpty(CustomName);

    /// <summary>The key of the text.</summary>
    [JsonIgnore] public string CreatureGradeFullName => TableCreatureEvoData.name;

    /// <summary>Its form.</summary>
    [JsonIgnore] public TableCreatureEvoData TableCreatureEvoData => GetTableCreatureEvoData(Ascend.Level);

    [JsonIgnore] public BaseStat BaseStat => TableCreatureData.GetBaseStat(Ascend.Level);

    public static bool IsValid(string key) => !IsInvalid(key);

    public static bool IsInvalid(string key) => string.IsNullOrEmpty(key);

    /// <summary>After loading, and once for a new creature: ties the ladders to it and gives it the skills of its row.</summary>
    public void Start()
    {
        BindLadders();
        foreach (var row in TableCreatureData.TableSkillDatas)
        {
            if (m_SkillDatas.Exists(skill => skill.Key == row.Key)) break;
            m_SkillDatas.Add(new SkillData(row.Key, row.isInnate ? 1 : 0));
        }
    }

    /// <summary>The game may have fewer levels than when it was saved, and other skills.</summary>
    internal void FitTables()
    {
        BindLadders();
        RankUp.Level = Math.Clamp(RankUp.Level, RankUp.GetMinLevel(), RankUp.GetMaxLevel());
        Level.Level = Math.Clamp(Level.Level, Level.GetMinLevel(), Level.GetMaxLevel());
        Ascend.Level = Math.Clamp(Ascend.Level, Ascend.GetMinLevel(), Table.CreatureAscend.GetMaxAscendLevel());
        FitSkills();
    }

    public TableCreatureEvoData GetTableCreatureEvoData(int evoLevel) => Table.CreatureEvo.GetDataByAscend(Key, evoLevel);

    /// <summary>An empty name gives it back the one of its form.</summary>
    public void Rename(string name) => CustomName = name;

    public void SetLock(bool isLock) => IsLock = isLock;

    public StatModifiers<StatType> CalcGrowthStatModifiers() => CreatureUtility.CalcGrowthStatModifiers(RankUp.Level, Level.Level);

    /// <summary>The rarest come first, then the highest levels.</summary>
    public int CompareTo(CreatureData rhs) => (rhs.Rarity, rhs.Level.Level).CompareTo((Rarity, Level.Level));

    /// <summary>Something about it can grow now.</summary>
    public bool HasNotification() => Level.CanLevelUp() || RankUp.CanLevelUp() || Ascend.CanLevelUp() || IsSkillNoti();

    void BindLadders()
    {
        Level.Bind(this);
        RankUp.Bind(this);
        Ascend.Bind(this);
    }
}
