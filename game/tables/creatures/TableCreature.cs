namespace KOL.Vantor.Table;

public partial class TableCreature
{
    public enum Alias
    {
        Rarity = 0,
        /// <summary>The collection book.</summary>
        Index = 1,
    }

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        CreateIndexWithAlias(Alias.Rarity, CreatureCol.rarity);
        CreateSortingIndexWithAlias(Alias.Index, Order(CreatureCol.indexNo), IsCollectable);
    }

    public List<TableCreatureData> GetDatas(Rarity rarity) => GetIndexingListWithAlias(Alias.Rarity, rarity);

    /// <summary>All that the collection book shows, in its order.</summary>
    public List<TableCreatureData> GetIndexDatas() => GetSortingListWithAlias(Alias.Index);

    public int GetCollectableCreatureCount() => FindAll(IsCollectable).Count;

    /// <summary>By its key, or by the name of one of its forms in any language; null when nobody is called so.</summary>
    public TableCreatureData FindByName(string name) => Get(name)
        ?? (Table.CreatureEvo.Values.Find(form => Localize.SupportedLanguages.Any(language => name.Equals(Localize.Get(form.name, language), StringComparison.OrdinalIgnoreCase))) is { } form ? Get(form.creatureKey) : null);

    /// <summary>Draws a wild creature: first how rare it is, then one that can be met in the area.</summary>
    public TableCreatureData GetCapturableCreatureData(TableAreaData tableAreaData)
    {
        var drawn = Table.Rarity.RandomRarity(tableAreaData.areaNumber);
        var creatures = GetDatas(drawn.IsSuccess ? drawn.Data.rarity : Rarity.Common) ?? GetDatas(Rarity.Common) ?? Values.FindAll(creature => !creature.noCapture);
        var here = creatures.FindAll(creature => !creature.noCapture && creature.TableTribeData.minArea <= tableAreaData.areaNumber);
        return UtilRandom.Range(here.Count > 0 ? here : creatures);
    }

    static bool IsCollectable(TableCreatureData creature) => creature.indexNo > 0;
}

public partial class TableCreatureData
{
    const int FirstPassive = 2;

    /// <summary>Null where a skill has no row.</summary>
    public List<TableSkillData> TableSkillDatas => skills.ConvertAll(Table.Skill.GetData);

    public List<int> DefaultSkillLevels => skills.ConvertAll(_ => 1);

    public TableRarityData TableRarityData => Table.Rarity.GetData(rarity);

    public TableTribeData TableTribeData => Table.Tribe.GetData(tribe);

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
