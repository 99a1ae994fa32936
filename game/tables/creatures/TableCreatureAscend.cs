namespace KOL.Vantor.Table;

/// <summary>Ascensions stand in order from 0, so the last row is the highest.</summary>
public partial class TableCreatureAscend
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureAscendCol.ascendLevel);

    public TableCreatureAscendData GetData(int ascendLv) => GetIndexingData(ascendLv);

    public int GetMaxAscendLevel() => Values[^1].ascendLevel;

    /// <summary>The currency of a material: each role has its own, and there is one for all.</summary>
    public string GetAscendRoleTypeMaterialCurrencyKey(RoleType roleType, AscendMaterialType aType, bool isCommon)
    {
        var grades = isCommon ? Table.Define.ASCEND_MATERIAL_CURRENCY_KEYS_COMMON : roleType switch
        {
            RoleType.Attack => Table.Define.ASCEND_MATERIAL_CURRENCY_KEYS_ATTACK,
            RoleType.Defence => Table.Define.ASCEND_MATERIAL_CURRENCY_KEYS_DEFENCE,
            RoleType.Special => Table.Define.ASCEND_MATERIAL_CURRENCY_KEYS_SPECIAL,
            RoleType.Support => Table.Define.ASCEND_MATERIAL_CURRENCY_KEYS_SUPPORT,
            _ => throw new ArgumentOutOfRangeException(nameof(roleType), roleType, "This role has no materials of its own."),
        };
        return grades[(int)aType];
    }

    /// <summary>The first material of a list is the role's own, the others are for all.</summary>
    public string ConvertMaterialKeysToCurrencyKey(int index, RoleType roleType, AscendMaterialType aType) =>
        GetAscendRoleTypeMaterialCurrencyKey(roleType, aType, index != 0);
}

public partial class TableCreatureAscendData
{
    public List<AscendMaterialType> GetMaterials(Rarity rarity) =>
        Of(rarity, commonMaterials, unCommonMaterials, rareMaterials, epicMaterials, legendMaterials, mythicMaterials);

    public List<int> GetAmount(Rarity rarity) =>
        Of(rarity, commonMaterialCounts, unCommonMaterialCounts, rareMaterialCounts, epicMaterialCounts, legendMaterialCounts, mythicMaterialCounts);

    /// <summary>What the ascension costs, material by material.</summary>
    public Price[] GetPrices(RoleType role, Rarity rarity) =>
        Price.ToArray([.. GetMaterials(rarity).Select((material, i) => Table.CreatureAscend.ConvertMaterialKeysToCurrencyKey(i, role, material))], GetAmount(rarity));

    /// <summary>The place of the passive skill that this ascension unlocks, or an empty text.</summary>
    public string GetSkill(Rarity rarity) => Of(rarity, commonSkill, unCommonSkill, rareSkill, epicSkill, legendSkill, mythicSkill);

    /// <summary>What the creature learns by it; null for nothing.</summary>
    public TableSkillData GetSkill(TableCreatureData creature) =>
        HasSkillLevelUp(creature.rarity) ? Table.Skill.GetData(creature.GetPassive(GetSkill(creature.rarity))) : null;

    public bool HasSkillLevelUp(Rarity rarity) => !string.IsNullOrEmpty(GetSkill(rarity));

    static T Of<T>(Rarity rarity, params ReadOnlySpan<T> columns) =>
        (uint)rarity < columns.Length ? columns[(int)rarity] : throw new ArgumentOutOfRangeException(nameof(rarity), rarity, "Ascensions have no columns for it.");
}
