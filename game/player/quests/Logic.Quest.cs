public static partial class Logic
{
    public static class Quest
    {
        /// <summary>Gives the reward of a quest that is done. The quest goes on first: receiving saves, and a save in which it still waited would pay twice.</summary>
        /// <param name="from">Where the player sees it.</param>
        /// <returns>False when there is nothing to claim.</returns>
        public static bool ClaimReward(QuestData questData, Vector3? from = null)
        {
            if (!questData.IsClearAndNotClaimed()) return false;
            var row = questData.TableQuestData;
            // Before the claim, so that a quest for the whole tier counts it.
            TaskManager.Instance.ReportQuestClear(row.Key);
            Claim(questData);
            RewardManager.Instance.ClearRewards().AddReward(row.RewardDatas).Unpack().Summary().OnSequencePlay(from).Receive(RSN.QuestClear, row.Key).Sync(SyncType.Immediately);
            return true;
        }

        /// <summary>Marks a quest that is done; its reward is given by the caller.</summary>
        public static void Claim(QuestData questData)
        {
            User.Quest.SetQuestClaimed(questData);
            var kind = questData.TableQuestData.kind;
            var container = User.Quest.GetQuestContainer(kind);
            if (QuestUtil.IsMission(kind))
            {
                container.IncrementStep();
                User.Account.Statistics.missionClaimCount++;
            }
            if (container.IsMilestoneClaimed()) ProcessMilestoneComplete(kind, container);
            NotificationBadge.Notify(QuestTaskManager.ToBadgeType(kind));
            EventManager.LogEvent.Send(EventName.LogCheckPoint.ClaimQuest, questData);
        }

        /// <summary>Challenges and missions go on to the next tier; weekly and monthly quests begin anew.</summary>
        public static void ProcessMilestoneComplete(MissionKind kind, QuestContainer container)
        {
            switch (kind)
            {
                case MissionKind.Creature or MissionKind.Rune or MissionKind.Dungeon or MissionKind.Beginner or MissionKind.Intermediate:
                    if (!container.CanTierUp(kind)) return;
                    container.IncrementTier();
                    break;
                case MissionKind.Weekly or MissionKind.Monthly: break;
                default: return;
            }
            container.Import(kind);
            TaskManager.Instance.UpdateStaticQuest();
        }
    }
}
