public static partial class Logic
{
    public delegate void CreatureLevelUpHandler(CreatureData creature);

    public static event CreatureLevelUpHandler OnCreatureLevelUp;

    /// <summary>What happens to a creature that grows. Whoever calls has taken the price.</summary>
    public static partial class Creature
    {
        /// <param name="remainExp">What is left for the next level.</param>
        public static void LevelUp(CreatureData creature, int adder, int remainExp)
        {
            // Levels go first, because the experience that is left counts towards the level just
            // reached.
            creature.Level.AddLevel(adder);
            creature.Level.SetRemainExp(remainExp);
            TaskManager.Instance.ReportCreatureLvUp(creature, adder);
            NotificationBadge.Notify(BadgeType.Creature);
            NotificationBadge.Notify(BadgeType.CreatureLevel);
            DataSyncManager.Instance.Synchronize();
            Tell(LOG_CREATURE_GROWTH_TYPE.CreatureLevelUp, creature, creature.Level.Level);
            OnCreatureLevelUp?.Invoke(creature);
            CombatPower.OnCreatureLevelUp(creature.Guid);
        }

        /// <summary>Begins again at level 1, with more levels ahead.</summary>
        public static void RankUp(CreatureData creature, int adder)
        {
            if (creature.RankUp.IsMaxLevel()) return;
            // Made before the rank and level change and completed by SetNextStatSystem after them,
            // so that the popup can compare both states.
            var difference = new UIDisplayDiffStat(creature);
            creature.RankUp.AddLevel(adder);
            creature.Level.ResetLevel();
            TaskManager.Instance.ReportCreatureRankUp(creature);
            difference.SetNextStatSystem();
            NotificationBadge.NotifyAll();
            Tell(LOG_CREATURE_GROWTH_TYPE.CreatureRankUp, creature, creature.RankUp.Level);
            ShowRankUp(creature, difference);
        }

        /// <summary>Straight to the highest rank, as if it had gone through all levels on the way.</summary>
        public static void FeastRankUp(CreatureData creature)
        {
            if (creature.RankUp.IsMaxLevel()) return;
            var difference = new UIDisplayDiffStat(creature);
            // Each pass climbs one rank. With 4 as the highest rank, a creature at rank 1 takes
            // three passes, and Finish fills up the levels before the second and the third. The
            // rank it starts from is left as it is, so its missing levels aren't reported.
            for (var isFirst = true; !creature.RankUp.IsMaxLevel(); isFirst = false)
            {
                if (!isFirst) Finish(creature);
                creature.RankUp.AddLevel(1);
                creature.Level.ResetLevel();
                TaskManager.Instance.ReportCreatureRankUp(creature);
            }
            // Raised once for the whole climb, not for each rank.
            OnCreatureLevelUp?.Invoke(creature);
            NotificationBadge.NotifyAll();
            EventManager.UI.Send(EventName.UICreatureInfoPopup.OnRefreshNotification);
            difference.SetNextStatSystem();
            ShowRankUp(creature, difference);
        }

        public static void AscendUp(CreatureData creature, int adder)
        {
            if (creature.Ascend.IsMaxLevel()) return;
            var difference = new UIDisplayDiffStat(creature);
            // Both are read before AddLevel, since the form is looked up by the ascend level and
            // would already be the new one afterwards.
            var (evolves, before) = (GrowthUtility.Ascend.IsEvolutionStep(creature), creature.TableCreatureEvoData.evoStep);
            creature.Ascend.AddLevel(adder);
            var after = creature.TableCreatureEvoData.evoStep;
            difference.SetNextStatSystem();
            TaskManager.Instance.ReportCreatureAscend(creature, 1);
            // The book keeps the highest step, so a lower one reported here can't set it back.
            User.CreatureIndex.ReportEvolution(creature.Key, after);
            NotificationBadge.NotifyAll();
            Tell(LOG_CREATURE_GROWTH_TYPE.CreatureAscend, creature, creature.Ascend.Level);
            // Log and not Tell: the popup has just been told to refresh, and only the record of
            // the new form is missing.
            if (after != before) Log(LOG_CREATURE_GROWTH_TYPE.CreatureEvolution, creature, after);
            DataSyncManager.Instance.Synchronize();
            var param = new UIAscendResultPopupParam(difference, creature);
            if (evolves) UIPopupManager.Instance.OpenPopup<UIAscendResultEvoPopup>(param);
            else UIPopupManager.Instance.OpenPopup<UIAscendResultNoneEvoPopup>(param);
            if (User.Creature.IsPet(creature.Guid)) GameEvent.PetChange(creature.Guid);
            CombatPower.OnCreatureAscend(creature.Guid);
        }

        /// <summary>Each unit trains one skill, drawn at random.</summary>
        public static void SkillUp(CreatureData creature, int adder)
        {
            var results = OnSkillLevelUp(creature, adder);
            // Nothing was trained, as when every skill is locked or at its highest level: no
            // popup, log or task follows.
            if (results.Count == 0) return;
            // A result holds the level after its step, so one that went from 2 to 3 passes 2 as
            // the level before.
            var infos = results.ConvertAll(result => new UpgradeSkillInfo(creature.FindSkill(result.key), result.level - 1));
            UIPopupManager.Instance.OpenPopup<UISkillUpResultPopup>(new UISkillUpResultPopupParma(infos));
            Tell(LOG_CREATURE_GROWTH_TYPE.CreatureSkillUp, creature, results.Count);
            TaskManager.Instance.ReportCreatureSkillLvUp(creature, results.Count);
            CombatPower.OnSkillLevelUp(creature.Guid);
        }

        /// <summary>What skills can't take any more is lost.</summary>
        public static List<SkillUpResult> OnSkillLevelUp(CreatureData creature, int amount)
        {
            var results = SkillUpResult.SkillUpResults;
            // A list of its own, so that dropping a full skill below doesn't take it from the
            // creature. CanLevelUp leaves out locked skills.
            var open = creature.SkillDatas.Where(static skill => skill.CanLevelUp()).ToList();
            for (; amount > 0 && open.Count > 0; amount--)
            {
                var skill = open[UtilRandom.Range(0, open.Count)];
                skill.AddLevel(1);
                results.Add(new SkillUpResult { key = skill.Key, level = skill.Level });
                // A full skill leaves the draw. With one open skill two levels short of its limit,
                // an amount of 5 gives two results, and the loop ends with three units unused.
                if (skill.IsMaxLevel()) open.Remove(skill);
            }
            return results;
        }

        /// <summary>
        /// Fills up the current rank before the next one: at level 1 of 20 it adds 19 and reports
        /// 19, so that tasks count the levels that were skipped.
        /// </summary>
        static void Finish(CreatureData creature)
        {
            var missing = creature.Level.GetMaxLevel() - creature.Level.Level;
            creature.Level.AddLevel(missing);
            creature.Level.Exp = 0;
            TaskManager.Instance.ReportCreatureLvUp(creature, missing);
        }

        /// <summary>
        /// The shared end of both ways to rank up. They call it after SetNextStatSystem, so the
        /// popup gets the new stats too.
        /// </summary>
        static void ShowRankUp(CreatureData creature, UIDisplayDiffStat difference)
        {
            DataSyncManager.Instance.Synchronize();
            UIPopupManager.Instance.OpenPopup<UIRankUpResultPopup>(new UIRankUpResultPopupParam(difference, creature));
            CombatPower.OnCreatureRankUp(creature.Guid);
        }

        /// <summary>
        /// Refreshes the creature popup and then logs; Log alone does only the second.
        /// </summary>
        static void Tell(LOG_CREATURE_GROWTH_TYPE type, CreatureData creature, int value)
        {
            EventManager.UI.Send(EventName.UICreatureInfoPopup.OnRefreshNotification);
            Log(type, creature, value);
        }

        static void Log(LOG_CREATURE_GROWTH_TYPE type, CreatureData creature, int value) =>
            EventManager.LogEvent.Send(EventName.LogCheckPoint.CreatureGrowth, type, creature.Key, value);
    }
}
