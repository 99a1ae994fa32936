/*
 * Shows widgets that are filled from one record, in three panels: creatures, stones, and stats
 * with skills. Panels stores the player's starting creature in a field, and the iterators for
 * creatures and for stats read it later. A widget is created through an out variable and yielded
 * within its row, then filled when the iterator resumes, so the panels must be enumerated fully.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class SettersPage : BoardPage
{
    CreatureData creature;

    public override string Hint => "Widgets that fill themselves from one record: creatures, stones, stats and skills.";

    protected override IEnumerable<SceneObject> Panels()
    {
        // Assigned before the iterators are made, since their bodies read the field as soon as
        // they are enumerated.
        creature = User.Creature.GetStartingCreatureData();
        return [Panel(-422, 390, Creatures()), Panel(13, 460, Stones()), Panel(433, 360, StatsAndSkills())];
    }

    IEnumerable<SceneObject> Creatures()
    {
        yield return Row(132, Shown(126, 132, out UISetterCreatureElement own), Shown(126, 132, out UISetterCreatureElement wild), Shown(48, 48, out UISetterEquipped placed));
        yield return Look.Element(Place.TopStrip(32), out UISetterCreatureStat stat);
        yield return Row(230, Shown(150, 230, out UICreatureEvo form), Shown(150, 230, out UICreatureEvo hidden));
        yield return Look.Element(Place.TopStrip(110), out UISetterCreatureSkill skill);
        // Filling starts after the fourth piece has been taken, so these calls run when the
        // consumer asks for a fifth.
        own.Set(creature);
        // Built from a key alone, in contrast to the full record of the player's creature in the
        // cell beside it.
        wild.Set(new CreatureShortData(CreatureKey.Creature_10043));
        placed.Set(true);
        stat.Set(creature.Key, creature.Level.Level, creature.RankUp.Level, creature.Ascend.Level, creature.equipArtifacts.Values);
        // The number passed is one above the argument of GetTableCreatureEvoData: 1 goes with 2,
        // and 3 with 4 below.
        form.Refresh(creature.GetTableCreatureEvoData(1), 2, isHidden: false);
        hidden.Refresh(creature.GetTableCreatureEvoData(3), 4, isHidden: true);
        skill.Set(creature.Key, 1);
    }

    static IEnumerable<SceneObject> Stones()
    {
        // Fewer than three worn stones simply give fewer cells, but at least one is needed,
        // because the first is used by index further down.
        var stones = User.Artifact.GetDatas(ArtifactPartType.All).Where(stone => stone.HasOwner()).Take(3).ToArray();
        var cells = new UISetterArtifactElement[stones.Length];
        // The spread runs the Select at once, so every entry of cells is assigned before the row
        // is yielded and the loop below can fill them.
        yield return Row(108, [.. stones.Select((_, i) => Shown(92, 96, out cells[i])), Shown(92, 96, out UISetterArtifactBoxElement box)]);
        yield return Look.Element(Place.TopStrip(370), out UISetterArtifactDetail detail);
        for (var i = 0; i < stones.Length; i++) cells[i].Set(stones[i]);
        cells[0].SetOwner(stones[0]);
        box.Set(RewardData.Create(ItemKey.Item_ArtifactBox_Z_2, 1));
        detail.Set(stones[0]);
    }

    IEnumerable<SceneObject> StatsAndSkills()
    {
        // The changes cover a gain, a loss and zero. Bonus and change are fixed samples, while the
        // value in the first cell is computed from the creature.
        foreach (var (type, bonus, change) in new[] { (StatType.AttackDamage, 120f, 35f), (StatType.CriticalRate, 0.12f, -0.05f), (StatType.Defense, 0, 0) })
        {
            yield return Row(32, Shown(130, 32, out UISetterStat stat), Shown(70, 32, out UISetterStatBonous added), Shown(80, 32, out UISetterStatValueChanged changed));
            stat.Set(type, CreatureUtility.GetFinalStat(creature, type));
            added.Set(type, bonus);
            changed.Set(type, change);
        }
        yield return Row(96, Shown(76, 76, out UISkillIconElement known), Shown(76, 76, out UISkillIconElement locked), Shown(76, 76, out UISkillIconElement first));
        // Indexes 1 and ^1 need a creature with at least two skills, and they show different
        // skills when it has three or more.
        known.Initialize(creature.SkillDatas[1]);
        locked.Initialize(creature.SkillDatas[^1]);
        // The same skill as in the cell before, but given as its table row, without the creature's
        // own skill data.
        first.Initialize(creature.SkillDatas[^1].TableSkillData);

        var row = creature.SkillDatas[1].TableSkillData;
        yield return Look.Element(Place.TopStrip(80), out UISkillElement skill);
        skill.Initialize(new UISkillData(row.name, 3, row.icon, row.desc));
        yield return Look.Element(Place.TopStrip(34), out UISkillGrowthElement growth);
        growth.OnRefresh("+10%", isUnlock: true, 2.ToLv());
        yield return Row(124, Shown(320, 124, out UICommonLevelUp levelUp));
        // Colouring is switched on for all price widgets before Refresh hands them their prices.
        foreach (var price in levelUp.uiPrices) price.useColoring = true;
        levelUp.Refresh([new Price(CurrencyKey.Currency_Gold, 500), new Price(CurrencyKey.Currency_Gem, 9999)], available: true, isMax: false);
    }
}
