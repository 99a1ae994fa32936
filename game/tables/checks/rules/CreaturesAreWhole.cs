/*
 * Checks creatures in two ways: one by one for their rows, skills and drawings, and then against
 * each other, since places in the collection book and skeletons may not be shared. CheckSkills
 * compares the order and locks of the skills with what the ascensions unlock. CheckFigures gathers
 * the clips that the creature and its skills play and looks for them in the skeleton of each form.
 * CheckWildOnes goes the other way, from areas and rarities to creatures that can live there.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Each creature has forms, stats, and its skills in the places where the game looks for them.</summary>
sealed class CreaturesAreWhole : ContentRule
{
    protected override void Check()
    {
        var items = Table.Item.Values.Select(item => item.typeKey).ToHashSet();
        foreach (var creature in Table.Creature.Values)
        {
            Require(Table.CreatureEvo.GetDatas(creature.Key) is not null, creature, "key", "no row of CreatureEvo says what it looks like");
            // The counts have to be equal, so a new row in CreatureAscend calls for another row in
            // each stat group. A group without rows gives null, which equals no count.
            Require(Table.CreatureStat.GetDatas(creature.statGroupKey)?.Count == Table.CreatureAscend.Values.Count, creature, "statGroupKey", "CreatureStat needs a row for each ascension");
            Require(creature.TableTribeData is not null, creature, "tribe", "the tribe has no row");
            Require(creature.noCapture || creature.indexNo > 0, creature, "indexNo", "who can be captured has a place in the collection book");
            Require(creature.noCapture || items.Contains(creature.Key), creature, "noCapture", "who can be captured needs an item, which is how one gets it");
            CheckSkills(creature, creature.TableSkillDatas);
            CheckFigures(creature);
        }
        // The first creature keeps the place and the later ones are told: three with indexNo 5
        // make two complaints. Those with 0 have no place and can't clash.
        foreach (var place in Table.Creature.Values.Where(creature => creature.indexNo > 0).GroupBy(creature => creature.indexNo))
            foreach (var creature in place.Skip(1)) Require(false, creature, "indexNo", $"{place.First().Key} has the same place in the collection book");
        foreach (var drawing in Table.CreatureEvo.Values.GroupBy(form => form.spine))
            foreach (var form in drawing.Skip(1)) Require(false, form, "spine", $"{drawing.First().Key} looks the same");
        CheckWildOnes();
    }

    void CheckSkills(TableCreatureData creature, List<TableSkillData> skills)
    {
        Require(!skills.Contains(null), creature, "skills", "a skill is still to come");
        // A null in one of the first two places fails the pattern too, as does a list of fewer
        // than two.
        Require(skills is [{ skillType: SkillType.BasicAttack }, { skillType: SkillType.Active }, ..], creature, "skills", "the first is the basic attack, the second a special move");
        // Bosses aren't kept, so nothing unlocks their skills.
        if (creature.boss) return;
        Require(skills.Skip(2).All(skill => skill is null or { IsPassive: true }), creature, "skills", "passive skills begin at the third place");
        var learned = new HashSet<string>();
        // Common creatures are left out, so learned stays empty for them and all their skills have
        // to be innate.
        foreach (var ascension in Table.CreatureAscend.Values)
            if (creature.rarity != Rarity.Common && ascension.GetSkill(creature.rarity) is { Length: > 0 } place)
            {
                learned.Add(creature.GetPassive(place));
                Require(Table.Skill.Get(creature.GetPassive(place)) is { isInnate: false }, creature, "skills", $"ascension {ascension.ascendLevel} unlocks {place}, which isn't there or was never locked");
            }
        // This is the reverse of the check above: there an unlock needs a locked skill, here a
        // locked skill needs an unlock.
        foreach (var skill in skills) Require(skill is null or { isInnate: true } || learned.Contains(skill.Key), creature, "skills", $"{skill?.Key} is locked, and no ascension of a {creature.rarity} creature unlocks it");
    }

    void CheckFigures(TableCreatureData creature)
    {
        HashSet<string> clips = ["Idle", "Walk", "Stun"];
        if (creature.boss) clips.Add("Appearance");
        foreach (var action in creature.TableSkillDatas.SelectMany(skill => skill?.actions ?? []).Select(Table.SkillAction.Get))
            if (action is not null) clips.UnionWith([action.animationReady, action.animation]);
        // An action without an animation leaves an empty text in the set, which would be looked
        // for as a clip.
        clips.Remove("");

        foreach (var form in Table.CreatureEvo.GetDatas(creature.Key) ?? [])
        {
            var figure = Assets.Load<SkeletonData>(form.spine);
            Require(figure is not null, form, "spine", $"there is no skeleton \"{form.spine}\" in content/skeletons");
            if (figure is not null) foreach (var clip in clips) Require(figure.FindClip(clip) is not null, form, "spine", $"{form.spine} has no clip \"{clip}\", which it or its skills need");
        }
    }

    /// <summary>
    /// A rarity with minArea 2 is checked for the areas from 2 on, and needs in each a creature
    /// that can be captured and whose tribe has a minArea no higher than that area. A creature
    /// without a tribe row doesn't count, as null compares as false.
    /// </summary>
    void CheckWildOnes()
    {
        // Where none does, others would leave their homes for it.
        foreach (var area in Table.Area.Values)
            foreach (var rarity in Table.Rarity.Values.Where(rarity => rarity.wildCreatureRate > 0 && rarity.minArea <= area.areaNumber))
                Require(Table.Creature.GetDatas(rarity.rarity)?.Exists(creature => !creature.noCapture && creature.TableTribeData?.minArea <= area.areaNumber) == true, rarity, "wildCreatureRate", $"no creature of this rarity lives wild in {area.Key}");
    }
}
