/*
 * Checks how quests gather progress, get claimed, reset and are loaded from a save, mostly through
 * the player's own User.Quest. Progress enters through QuestData.Accept or is forced with
 * SetClear, and the claim follows as a second step. Missions run in containers with a step and a
 * tier: the step decides which missions count, the tier which quests the container holds. The
 * tests change that shared quest state directly, so the order of calls inside each one matters.
 */
namespace Tests;

public class UserQuestTests : PlayerTests
{
    /// <summary>
    /// Finds a quest by the index in its table row, not by its place in the list; First throws if
    /// the kind has no such row.
    /// </summary>
    static QuestData Quest(MissionKind kind, int index) => User.Quest.GetQuestDatas(kind).First(quest => quest.TableQuestData.index == index);

    [Theory]
    [InlineData("Quest_Daily_1_1", 12, 12, 24, 30)]
    [InlineData("Quest_Daily_1_0", 12, 1, 2, 3)]
    public void WhatIsDoneAddsUp(string key, int value, params int[] progress)
    {
        // The first quest adds the values up and stops at 30, so 12 + 12 + 12 gives 30 and not 36.
        // The second ignores the value and counts one for each call.
        var quest = new QuestData(key);
        foreach (var expected in progress)
        {
            quest.Accept(TaskData.Create(TaskType.None, value));
            Assert.Equal(expected, quest.Current);
        }
    }

    [Fact]
    public void SomeQuestsLookAtWhatThereIs()
    {
        // A static quest takes the latest value instead of adding to it. Destination + 5 clears it
        // with progress held at 1, and a later 1 brings it back down to 1. The destination must
        // exceed 1, or that last value would clear it too.
        var quest = User.Quest.GetAllQuestDatas().First(quest => quest.IsStatic && quest.Destination > 1);
        quest.Accept(TaskData.Create(TaskType.None, quest.Destination + 5));
        Assert.Equal((true, 1f), (quest.IsClearAndNotClaimed(), quest.Progress));
        quest.Accept(TaskData.Create(TaskType.None, 1));
        Assert.Equal(1, quest.GetCurrent());
    }

    [Fact]
    public void RewardsToTakeStandFirst()
    {
        var (open, ready, taken) = (Quest(MissionKind.Daily, 1), Quest(MissionKind.Daily, 2), Quest(MissionKind.Daily, 0));
        ready.SetClear();
        taken.SetClear();
        User.Quest.SetQuestClaimed(taken);
        // The array goes in exactly reversed, so a comparison that treated the three as equal
        // would leave them in the wrong order and fail.
        Assert.Equal([ready, open, taken], new[] { taken, open, ready }.Order());
    }

    [Fact]
    public void QuestsThatTheGameGainedComeToOldSaves()
    {
        // The save knows a single quest. Start has to add the missing ones without touching it:
        // the sum of 7 shows that its progress survived and that the added quests begin at zero.
        var old = JsonHelper.DeserializeObject<UserQuest>("""{"m_Quests":{"Daily":{"m_Datas":{"Quest_Daily_1_1":{"Key":"Quest_Daily_1_1","Current":7}},"m_Tier":1,"m_Step":1}}}""");
        old.Start();
        Assert.Equal(User.Quest.GetAllQuestDatas().Select(quest => quest.Key).Order(), old.GetAllQuestDatas().Select(quest => quest.Key).Order());
        Assert.Equal(7, old.GetAllQuestDatas().Sum(quest => quest.Current));
    }

    [Fact]
    public void OnlyDailyQuestsBeginAnewWithTheDay()
    {
        QuestData[] quests = [Quest(MissionKind.Daily, 1), Quest(MissionKind.Weekly, 1), Quest(MissionKind.Beginner, 1)];
        foreach (var quest in quests)
        {
            quest.SetClear();
            quest.OnClaim();
        }
        DataManager.UserData.StartDay();
        Assert.Equal([false, true, true], quests.Select(quest => quest.IsClaimed()));
    }

    [Fact]
    public void MissionsCountOnceTheyAreReached()
    {
        var container = User.Quest.GetQuestContainer(MissionKind.Beginner);
        Assert.Equal("0 1", Counting());
        container.IncrementStep();
        Assert.Equal("0 1 2", Counting());
        Assert.Same(Quest(MissionKind.Beginner, 2), User.Quest.GetCurProgressingMissionData());

        Assert.False(User.Quest.HasMissionNotification());
        container.Current.SetClear();
        // HasNotification takes a group here: a cleared beginner mission shows under Mission but
        // not under Quest.
        Assert.Equal((true, true, false), (User.Quest.HasMissionNotification(), User.Quest.HasNotification(MissionKind.Mission), User.Quest.HasNotification(MissionKind.Quest)));

        static string Counting() => string.Join(" ", User.Quest.GetQuestDatas(MissionKind.Beginner).Where(User.Quest.IsIncrementalProgressable).Select(quest => quest.TableQuestData.index).Order());
    }

    [Fact]
    public void BothLinesOfMissionsEnd()
    {
        List<MissionKind> lines = [];
        // Claiming the milestone is what moves the player to the next line, and None ends the
        // loop. If a claim did not advance, this would run forever.
        while (User.Quest.GetCurProgressingMissionKind() is not MissionKind.None and var kind)
        {
            lines.Add(kind);
            User.Quest.GetCurrentMissionContainer().MilestoneQuest.OnClaim();
        }
        Assert.Equal([MissionKind.Beginner, MissionKind.Intermediate], lines);
        Assert.Null(User.Quest.GetCurProgressingMissionData());
    }

    [Fact]
    public void AHigherTierHasOtherQuests()
    {
        var container = User.Quest.GetQuestContainer(MissionKind.Rune);
        container.IncrementStep();
        container.IncrementTier();
        Assert.Equal((true, false), (container.IsMilestoneTierClear(1), container.IsMilestoneTierClear(2)));
        // Import fills the container with the rows of its present tier, so it must follow
        // IncrementTier. The step taken in the old tier is gone afterwards.
        container.Import(MissionKind.Rune);
        Assert.Equal(1, container.Step);
        Assert.All(container.Datas.Values, quest => Assert.Equal(2, quest.TableQuestData.tier));
    }
}
