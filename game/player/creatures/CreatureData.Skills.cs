using Newtonsoft.Json;

public partial class CreatureData
{
    [JsonIgnore] public IReadOnlyList<SkillData> SkillDatas => m_SkillDatas;

    /// <summary>A new list, in the order of the creature's skills.</summary>
    [JsonIgnore] public List<int> SkillLevels => m_SkillDatas.ConvertAll(skill => skill.Level);

    /// <summary>One of the places "Passive1" to "Passive3".</summary>
    public void UnlockSkill(string passiveId) => FindSkill(TableCreatureData.GetPassive(passiveId))?.Unlock();

    /// <summary>Past any limit: for developers.</summary>
    public void OnSkillLevelUp(string skillKey, int amount) => FindSkill(skillKey)?.AddLevel(amount);

    public int GetTotalSkillLv() => m_SkillDatas.Sum(skill => skill.Level);

    public int GetTotalSkillMaxLv() => m_SkillDatas.Sum(skill => skill.GetMaxLevel());

    public int GetTotalLeftLevelUpCount() => m_SkillDatas.Sum(skill => skill.CanLevelUp() ? skill.GetLeftLevelUpCount() : 0);

    public bool CanAnySkillLevelUp() => GetTotalLeftLevelUpCount() > 0;

    public bool IsSkillLvMaxAll() => m_SkillDatas.TrueForAll(skill => skill.IsMaxLevel());

    public bool IsSkillNoti() => SkillTypeNoti.Count > 0;

    public bool IsSkillNoti(SkillType skillType) => SkillTypeNoti.Contains(skillType);

    /// <summary>Skills ask for no attention of their own: nothing is marked.</summary>
    public void AddSkillNoti(SkillType skillType) { }

    public void RemoveSkillNoti(SkillType skillType) => SkillTypeNoti.Remove(skillType);

    internal SkillData FindSkill(string skillKey) => m_SkillDatas.Find(skill => skill.Key == skillKey);

    /// <summary>What was learnt of a skill that is gone goes to the one that has taken its place.</summary>
    void FitSkills()
    {
        var skills = TableCreatureData.skills;
        for (var i = m_SkillDatas.Count - 1; i >= 0; i--)
        {
            if (skills.Contains(m_SkillDatas[i].Key)) continue;
            if (i < skills.Count && FindSkill(skills[i]) is null) m_SkillDatas[i] = new SkillData(skills[i], Math.Min(m_SkillDatas[i].Level, Table.SkillLevel.GetMaxLevel(skills[i])));
            else m_SkillDatas.RemoveAt(i);
        }
    }
}
