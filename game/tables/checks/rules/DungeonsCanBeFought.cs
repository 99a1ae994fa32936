/*
 * Checks the dungeons first and then their stages. For a stage, Check drops the rewards that have
 * no row and passes the rest on: CheckRewards compares their number with the list in the stage to
 * notice the dropped ones, and CheckDrops compares what can be drawn with what the stage shows.
 * CheckBoss looks at the boss, its strength and its helpers.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Each dungeon has days, a boss who can fight, and gold for everybody who tries.</summary>
sealed class DungeonsCanBeFought : ContentRule
{
    protected override void Check()
    {
        foreach (var dungeon in Table.Dungeon.Values)
        {
            // A day is one bit, so PopCount gives 1 for a single day and 2 for two days, which is
            // refused.
            Require(dungeon.openDayOfWeek == DayOfWeekFlags.Everyday || int.PopCount((int)dungeon.openDayOfWeek) == 1, dungeon, "openDayOfWeek", "the list shows one day, or none when it is always open");
            Require(Table.DungeonStage.GetDatas(dungeon.type)?.TrueForAll(stage => stage.groupKey == dungeon.Key) == true, dungeon, "type", "its stages have to carry its type and its key, and nobody else's");
            // Without a boss row there is no tribe to compare, so the helper passes. A helper that
            // has no row or no tribe rule fails.
            foreach (var helper in dungeon.tribeAdvCreatures)
                Require(Table.Creature.Get(dungeon.enemyCreatureKey) is not { } boss || Table.TribeRule.Get(Table.Creature.Get(helper)?.tribeRule)?.targets.Contains(boss.tribe) == true, dungeon, "tribeAdvCreatures", $"the tribe of {helper} is no help there");
        }
        foreach (var stage in Table.DungeonStage.Values)
        {
            var rewards = stage.TableDungeonRewardDatas.Where(row => row is not null).ToList();
            CheckBoss(stage);
            CheckRewards(stage, rewards);
            CheckDrops(stage, rewards);
        }
    }

    void CheckBoss(TableDungeonStageData stage)
    {
        var boss = Table.Creature.Get(stage.boss);
        Require(boss is { boss: true }, stage, "boss", $"{stage.boss} is no creature that is marked as a boss");
        // An unknown boss counts as having no skills, but the stat row is needed all the same:
        // without it the comparison with null is false.
        Require(stage.TableBossStatData?.skillLevels.Count >= (boss?.skills.Count ?? 0), stage, "bossStat", "EnemyStat says nothing about its strength, or not about all of its skills");
        if (boss is not null && CallsForHelp(boss)) Require(stage.TableMinionStatData is not null && Table.Creature.Contains(stage.minion), stage, "minonStat", "the boss calls for help, and nothing says how strong that is");
    }

    /// <summary>
    /// Effects also follows the actions that an effect leads to, so a summon further down the chain
    /// is found.
    /// </summary>
    static bool CallsForHelp(TableCreatureData boss) =>
        boss.TableSkillDatas.Any(skill => skill?.Effects().Any(effect => effect.effectType == SkillEffectType.Summon) == true);

    void CheckDrops(TableDungeonStageData stage, IEnumerable<TableDungeonRewardData> rewards)
    {
        // Amounts and chances are paired by position, and both have to be above 0. Amounts 10,0
        // with chances 0,5 make the pairs (10, 0) and (0, 5), so nothing is given.
        var given = rewards.Where(reward => reward.rewardAmounts.Zip(reward.rewardProbs).Any(draw => draw is { First: > 0, Second: > 0 })).Select(reward => reward.reward).ToHashSet();
        Require(given.SetEquals(stage.dropItems), stage, "dropItems", $"its rewards are {string.Join(',', given)}");
    }

    void CheckRewards(TableDungeonStageData stage, List<TableDungeonRewardData> rewards)
    {
        Require(rewards.Count == stage.dungeonRewards.Count, stage, "dungeonRewards", "a reward is still to come");
        foreach (var reward in rewards) Require(reward.rewardAmounts.Count >= reward.rewardProbs.Count, reward, "rewardAmounts", "each chance needs its amount");
        // Rewards without any chance are taken out after the grouping, so a group that loses all
        // of them stays as an empty list and is told below.
        var groups = rewards.GroupBy(reward => reward.groupTag, reward => reward).Select(group => group.Where(reward => reward.SumProbs > 0).ToList()).ToList();
        Require(groups.TrueForAll(group => group.Count > 0), stage, "dungeonRewards", "in one groupTag nothing can be drawn");
        // TrueForAll holds for an empty list, so the count keeps an empty group from passing as
        // gold.
        Require(groups.Exists(group => group.Count > 0 && group.TrueForAll(reward => reward.reward == ItemKey.Item_Gold)), stage, "dungeonRewards", "losers get half the gold, so one groupTag has to hold nothing else");
    }
}
