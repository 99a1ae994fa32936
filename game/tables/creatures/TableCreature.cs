namespace KOL.Vantor.Table;

public partial class TableCreatureData
{
    const int FirstPassive = 2;

    /// <summary>Null where a skill has no row.</summary>
    public List<TableSkillData> TableSkillDatas => skills.ConvertAll(Table.Skill.GetData);

    public List<int> DefaultSkillLevels => skills.ConvertAll(_ => 1);

    public BaseStat GetBaseStat(int ascend) => Table.CreatureStat.CreateBaseStat(Table.CreatureStat.GetData(statGroupKey, ascend));

    /// <summary>The skill in one of the places that ascensions unlock, "Passive1" to "Passive3".</summary>
    public string GetPassive(string passiveId) => passiveId switch
    {
        "Passive1" => GetPassive(0),
        "Passive2" => GetPassive(1),
        "Passive3" => GetPassive(2),
        _ => throw new NotImplementedException($"Creatures have no skill slot \"{passiveId}\"."),
    };

    /// <summary>Empty when the creature has none there.</summary>
    public string GetPassive(int passiveIndex)
    {
        var place = passiveIndex + FirstPassive;
        return place >= 0 && place < skills.Count ? skills[place] : "";
    }
}
