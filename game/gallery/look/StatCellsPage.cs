/*
 * Shows stat widgets in three panels: a creature's totals, sample changes, and what evolution
 * brings. Panels fetches the starting creature and passes it to the two iterators that need it,
 * while Changes works from fixed numbers. Widgets are yielded first and filled when the iterator
 * resumes.
 */
namespace Gallery;

public class StatCellsPage : BoardPage
{
    public override string Hint => "Tables of stats, and stats before and after a change.";

    protected override IEnumerable<SceneObject> Panels()
    {
        var creature = User.Creature.GetStartingCreatureData();
        return [Panel(-418, 400, Totals(creature)), Panel(4, 420, Changes()), Panel(421, 390, Growth(creature))];
    }

    static IEnumerable<SceneObject> Totals(CreatureData creature)
    {
        yield return Look.Element(Place.TopStrip(350), out UICreatureTotalStats table);
        // The table is first entered with the creature alone and then refreshed with a chosen
        // stone.
        table.OnEnter(creature);
        var chosen = new UISelectArtifactData();
        // Picks a stone that nobody wears, for a part where this creature already has one, so the
        // choice stands for a swap. First throws if the sample player has no such stone.
        chosen.Select(isEquip: false, User.Artifact.GetDatas(ArtifactPartType.All).First(stone => !stone.HasOwner() && !creature.IsEmptySlot(stone.PartType)).Guid);
        table.Refresh(creature, chosen);
        yield return Look.Element(Place.TopStrip(76), out UIGrowthStat growth);
        // Needs a creature with an ascend level of 3 or more among the cached ones; First throws
        // otherwise.
        growth.Initialize(User.Creature.CachedCreatureDatas.First(static other => other.Ascend.Level > 2));
    }

    static IEnumerable<SceneObject> Changes()
    {
        yield return Look.Element(Place.TopStrip(114), out UIStatIncreaseGroup group);
        // The numbers are the value before and the value after: attack damage goes from 1250 to
        // 1381, a gain of 131.
        group.Initialize([new(StatType.AttackDamage, 1250, 1381), new(StatType.CriticalRate, 0.15f, 0.2f), new(StatType.AttackRange, 1.5f, 1.75f)]);
        yield return Look.Element(Place.TopStrip(36), out UIStatIncreaseDiffElement all);
        all.Initialize(new GlobalStatDiffData(KOL.Vantor.Table.GlobalStatKey.GlobalStat_01001) { PrevValue = 0.1f, CurrValue = 0.25f });
        yield return Look.Element(Place.TopStrip(36), out UIStatsIncreamentElement number);
        number.Initialize("Img_Icon_Stat_Atk", 1.5f, 2.25f);
        yield return Look.Element(Place.TopStrip(36), out UIGainStatSlot slot);
        slot.OnRefresh(StatType.HealthPoint, 10.2f, 12);
    }

    static IEnumerable<SceneObject> Growth(CreatureData creature)
    {
        yield return Row(64, Shown(120, 64, out UICreatureEvoEffectElement stat), Shown(120, 64, out UICreatureEvoEffectElement skill));
        stat.RefreshStat(StatType.AttackDamage, 0.2f);
        skill.RefreshSkill(creature.SkillDatas[1].Key);
        // Index counts from 0 after the skip, so the third skill has step 0 and is shown unlocked
        // with number 2; the next ones are locked with 4, 6 and so on.
        foreach (var (step, learnt) in creature.SkillDatas.Skip(2).Index())
        {
            yield return Look.Element(Place.TopStrip(76), out UICreatureEvoSkillElement later);
            later.Refresh(isUnlock: step == 0, learnt.TableSkillData.icon, step * 2 + 2);
            // Written after Refresh, so that the skill's name is what the text ends up with.
            later.textDesc.Text = Localize.Get(learnt.TableSkillData.name);
        }
        yield return Row(36, Shown(150, 36, out UICreatureTags tags));
        tags.Refresh(creature.TableCreatureData);
    }
}
