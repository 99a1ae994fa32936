using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A skill of a creature and how far it has grown. Below level 1 it is locked.</summary>
public class SkillData(string key, int baseLevel) : BaseData(key)
{
    public int Level = baseLevel;

    [JsonIgnore] public TableSkillData TableSkillData => Table.Skill.GetData(Key);
    [JsonIgnore] public List<TableSkillLevelData> TableSkillLevelDatas => Table.SkillLevel.GetDatas(Key);
    [JsonIgnore] public TableSkillLevelData TableSkillLevelData => Table.SkillLevel.GetData(Key, Level);

    public void Unlock() => Level = 1;

    public bool IsLock() => Level < 1;

    public void AddLevel(int amount) => Level += amount;

    public int GetMaxLevel() => TableSkillLevelDatas?.Count ?? 1;

    public bool CanLevelUp() => !IsLock() && !IsMaxLevel();

    public bool IsMaxLevel() => Level >= GetMaxLevel();

    public int GetLeftLevelUpCount() => GetMaxLevel() - Level;

    /// <summary>Skills have no prices of their own: materials pay for them.</summary>
    public IReadOnlyList<Price> GetPrices() => null;
}
