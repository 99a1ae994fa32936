using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A creature of the player, as it is saved.</summary>
public partial class CreatureData : BaseCreatureData
{
    public string Guid = Vantor.Util.GenerateGuid();
    public bool IsNew = true;
    public string CustomName = "";
    public bool IsLock;
    public LevelData Level = new();
    public RankUpData RankUp;
    public AscendData Ascend = new();
    /// <summary>The guids of what it wears.</summary>
    public Dictionary<ArtifactPartType, string> equipArtifacts = [];

    [JsonProperty] readonly List<SkillData> m_SkillDatas = [];

    /// <summary>Precious creatures start locked, so that none is fed to another by mistake.</summary>
    public CreatureData(string key) : base(key)
    {
        RankUp = new RankUpData(Rarity);
        IsLock = Rarity > Rarity.Rare;
    }

    [JsonIgnore] public IReadOnlyList<SkillData> SkillDatas => m_SkillDatas;

    /// <summary>A new list, in the order of the creature's skills.</summary>
    [JsonIgnore] public List<int> SkillLevels => m_SkillDatas.ConvertAll(skill => skill.Level);

    /// <summary>After loading, and once for a new creature: ties the ladders to it and gives it the skills of its row.</summary>
    public void Start()
    {
        Level.Bind(this);
        RankUp.Bind(this);
        Ascend.Bind(this);
        foreach (var row in TableCreatureData.TableSkillDatas)
        {
            if (m_SkillDatas.Exists(skill => skill.Key == row.Key)) break;
            m_SkillDatas.Add(new SkillData(row.Key, row.isInnate ? 1 : 0));
        }
    }

    /// <summary>One of the places "Passive1" to "Passive3".</summary>
    public void UnlockSkill(string passiveId)
    {
        var key = TableCreatureData.GetPassive(passiveId);
        m_SkillDatas.Find(skill => skill.Key == key)?.Unlock();
    }
}
