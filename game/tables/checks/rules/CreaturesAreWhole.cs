namespace KOL.Vantor.Table.Checks;

/// <summary>Each creature has forms, stats, and its skills in the places where the game looks for them.</summary>
sealed class CreaturesAreWhole : ContentRule
{
    protected override void Check()
    {
        foreach (var creature in Table.Creature.Values)
        {
            Require(Table.CreatureEvo.GetDatas(creature.Key) is not null, creature, "key", "no row of CreatureEvo says what it looks like");
            Require(Table.CreatureStat.GetDatas(creature.statGroupKey)?.Count == Table.CreatureAscend.Values.Count, creature, "statGroupKey", "CreatureStat needs a row for each ascension");
            Require(creature.TableTribeData is not null, creature, "tribe", "the tribe has no row");
            Require(creature.noCapture || creature.indexNo > 0, creature, "indexNo", "who can be captured has a place in the collection book");
            CheckSkills(creature, creature.TableSkillDatas);
        }
        CheckWildOnes();
    }

    void CheckSkills(TableCreatureData creature, List<TableSkillData> skills)
    {
        Require(!skills.Contains(null), creature, "skills", "a skill is still to come");
        Require(skills is [{ skillType: SkillType.BasicAttack }, { skillType: SkillType.Active }, ..], creature, "skills", "the first is the basic attack, the second a special move");
        // Bosses aren't kept, so nothing unlocks their skills.
        if (creature.boss) return;
        Require(skills.Skip(2).All(skill => skill is null or { IsPassive: true }), creature, "skills", "passive skills begin at the third place");
        foreach (var ascension in Table.CreatureAscend.Values)
            if (creature.rarity != Rarity.Common && ascension.GetSkill(creature.rarity) is { Length: > 0 } place)
                Require(Table.Skill.Get(creature.GetPassive(place)) is { isInnate: false }, creature, "skills", $"ascension {ascension.ascendLevel} unlocks {place}, which isn't there or was never locked");
    }

    void CheckWildOnes()
    {
        var areas = Table.Area.Values;
        foreach (var rarity in Table.Rarity.Values)
            if (rarity.wildCreatureRate > 0 && (areas.Count == 0 || areas.Exists(area => area.areaNumber >= rarity.minArea)))
                Require(Table.Creature.GetDatas(rarity.rarity)?.Exists(creature => !creature.noCapture) == true, rarity, "wildCreatureRate", "no creature of this rarity can be captured");
    }
}
