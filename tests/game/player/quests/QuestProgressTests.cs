/*
 * Checks how quests gain progress, how rewards are claimed and how tiers follow one another.
 * Actions reach the quests as reports to TaskManager, while Initialize has quests that depend on
 * the player's possessions recounted from the current state. Logic.Quest.ClaimReward pays out and
 * moves the tier's milestone quest, the one with index 0, forward. A finished quest keeps its
 * progress until it is claimed.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Whatever the player does moves quests on.</summary>
public class QuestProgressTests : PlayerTests
{
    /// <summary>
    /// First throws for a key that isn't among the player's quests, so a wrong key fails at once.
    /// </summary>
    static QuestData Quest(string key) => User.Quest.GetAllQuestDatas().First(quest => quest.Key == key);

    [Fact]
    public void CountedQuestsStopWhenTheyAreDone()
    {
        var quest = Quest("Quest_Daily_1_1");
        TaskManager.Instance.ReportSpendItem("Item_Energy", "Currency_Energy", 12);
        Assert.Equal(12, quest.Current);
        TaskManager.Instance.ReportSpendItem("Item_Gold", "Currency_Gold", 12);
        // 12 and 50 make 62, but the count stops at the goal of 30. The gold reported in between
        // doesn't count for this quest.
        TaskManager.Instance.ReportSpendItem("Item_Energy", "Currency_Energy", 50);
        Assert.Equal((30, true), (quest.Current, quest.IsClearAndNotClaimed()));
    }

    [Fact]
    public void QuestsThatLookAtThePlayersThingsFollowThemUntilTheyAreDone()
    {
        var quest = Quest("Challenge_Creature_1_2");
        var strong = Enumerable.Range(0, 3).Select(_ => User.Creature.Add("Creature_10034")).ToList();
        foreach (var creature in strong.Take(2)) creature.RankUp.SetLevel(3);
        // Recounts from the creatures as they are, because setting a rank directly reports nothing
        // to the quests by itself.
        TaskManager.Instance.Initialize();
        var before = quest.Current;
        strong[0].RankUp.SetLevel(1);
        TaskManager.Instance.ReportCreatureRankUp(strong[0]);
        // Progress can fall while the quest isn't done: of two creatures with rank 3 one has
        // dropped out.
        Assert.Equal(before - 1, quest.Current);

        foreach (var creature in strong) creature.RankUp.SetLevel(3);
        TaskManager.Instance.Initialize();
        // By now the quest is done with three creatures, so neither this loss nor the recount may
        // take it back.
        strong[0].RankUp.SetLevel(1);
        TaskManager.Instance.Initialize();
        Assert.Equal((3, true), (quest.Current, quest.IsClearAndNotClaimed()));
    }

    [Fact]
    public void ACreatureCountsFromTheMomentItMovesIn()
    {
        TaskManager.Instance.Initialize();
        var quest = Quest("Challenge_Creature_1_5");
        var before = quest.Current;
        // Nothing is reported by hand here; receiving the reward has to do that itself, once for
        // each of the two creatures.
        RewardManager.Instance.Receive(RewardData.Create(Table.Item.Convert("Creature_10034"), 2), RSN.Cheat, "");
        Assert.Equal(before + 2, quest.Current);
    }

    [Fact]
    public void ARewardIsGivenOnceAndCountsForTheWholeTier()
    {
        var quest = Quest("Quest_Daily_1_2");
        var gold = User.Currency.GetValue(CurrencyKey.Currency_Gold);
        // An unfinished quest can't be claimed. After SetClear the claim succeeds once, and the
        // gold check would reveal a second payment.
        Assert.False(Logic.Quest.ClaimReward(quest));
        quest.SetClear();
        Assert.True(Logic.Quest.ClaimReward(quest));
        Assert.False(Logic.Quest.ClaimReward(quest));
        Assert.Equal(gold + quest.TableQuestData.rewardAmount_1, User.Currency.GetValue(CurrencyKey.Currency_Gold));
        // The tier's milestone counts claimed rewards, so one claim brings it to 1.
        Assert.Equal(1, Quest("Quest_Daily_1_0").Current);
    }

    [Theory]
    [InlineData(MissionKind.Daily, 1, true)]
    [InlineData(MissionKind.Weekly, 1, false)]
    [InlineData(MissionKind.Creature, 2, false)]
    [InlineData(MissionKind.Beginner, 1, true)]
    public void TheLastRewardOfATierLeadsOn(MissionKind kind, int tier, bool isStillClaimed)
    {
        var container = User.Quest.GetQuestContainer(kind);
        // Descending order leaves the milestone with index 0 for last, after the claims that it
        // counts. The list is copied because claiming it can move the container to another tier
        // during the loop.
        foreach (var quest in container.Datas.Values.OrderByDescending(quest => quest.TableQuestData.index).ToList())
        {
            quest.SetClear();
            Logic.Quest.ClaimReward(quest);
        }
        // Creature goes on to tier 2 with an unclaimed milestone, and Weekly stands at tier 1
        // ready to be claimed again. Daily and Beginner stay at tier 1 with theirs claimed.
        Assert.Equal((tier, isStillClaimed), (container.Tier, container.IsMilestoneClaimed()));
    }

    [Fact]
    public void AfterTheLastMissionTheOneForTheWholeLineIsShown()
    {
        var container = User.Quest.GetQuestContainer(MissionKind.Beginner);
        // Leaves out the milestone, so it is the one quest of the line still unclaimed.
        foreach (var quest in container.Datas.Values.Where(quest => quest.TableQuestData.index > 0).ToList())
        {
            quest.SetClear();
            Logic.Quest.ClaimReward(quest);
        }
        Assert.Same(container.MilestoneQuest, User.Quest.GetCurProgressingMissionData());
        Assert.True(User.Quest.HasMissionNotification());
    }
}
