/*
 * Tests the creature book: mission counters, evolution steps, claims, the notification dot and the
 * capture log. Adding or ascending creatures has to reach User.CreatureIndex without further help,
 * while captures and some evolution steps are reported by hand. Mission looks the data up again on
 * each call, which matters once the user has been reloaded.
 */
namespace Tests;

public class CreatureIndexTests : PlayerTests
{
    const string Threefold = "Creature_10002";

    [Fact]
    public void EveryCreatureCounts()
    {
        Assert.False(User.CreatureIndex.Contains(Threefold));
        User.Creature.Add(Threefold, 3);
        User.CreatureIndex.GetCreatureIndexData(Threefold).ReportMission(IndexMissionType.Capture);

        Assert.Equal((3, 1), (Mission(Threefold, IndexMissionType.Get).Current, Mission(Threefold, IndexMissionType.Capture).Current));
        User.Creature.Remove(User.Creature.PetGuid);
        // OwnCount is 1 although several copies are owned, so it counts kinds and not creatures.
        Assert.Equal((true, 1), (User.CreatureIndex.Contains(Threefold), User.CreatureIndex.OwnCount));
    }

    [Fact]
    public void TheLastFormEarnsTheRewardsOfThoseBefore()
    {
        var mission = Mission(Threefold, IndexMissionType.Evolution);
        Assert.False(User.CreatureIndex.IsNotification());
        User.CreatureIndex.ReportEvolution(Threefold, 3);
        // A lower step reported later must not undo the higher one.
        User.CreatureIndex.ReportEvolution(Threefold, 2);

        List<(int, int)> claimed = [];
        // Claim has to use up the notification or this loop would not end. The single report of
        // step 3 pays for level 1, which asks for step 2, and then for level 2, which asks for
        // step 3.
        while (User.CreatureIndex.IsNotification())
        {
            claimed.Add((mission.Level, mission.Destination));
            mission.Claim();
        }
        Assert.Equal([(1, 2), (2, 3)], claimed);
        Assert.True(mission.IsComplete() && mission.IsCleared());
    }

    /// <summary>Also when the program ends right after the save that has the reward.</summary>
    [Fact]
    public void EachLevelPaysOnce()
    {
        var mission = Mission(Threefold, IndexMissionType.Evolution);
        Assert.False(mission.OnClaim());
        User.CreatureIndex.ReportEvolution(Threefold, 2);

        Assert.True(mission.OnClaim());
        // Reads the user back from the save. The mission variable still belongs to the data from
        // before, so the lines below fetch it again.
        DataManager.Instance.Initialize();

        Assert.Equal(2, Mission(Threefold, IndexMissionType.Evolution).Level);
        Assert.False(Mission(Threefold, IndexMissionType.Evolution).OnClaim());
    }

    /// <summary>Ascensions go on after the last form.</summary>
    [Fact]
    public void OnlyFormsThatThereAreAreNoted()
    {
        // Above Common, because a Common creature such as Creature_10032 cannot ascend.
        var twofold = User.Creature.Add(Table.Creature.GetIndexDatas().First(static row => Table.CreatureEvo.GetDatas(row.Key).Count == 2 && row.rarity > Rarity.Common).Key);
        // The rank limits ascension, so it goes to the maximum to make room for three. The book
        // still has to stop at step 2.
        twofold.RankUp.SetLevel(Table.CreatureRank.MaxRank);
        for (var i = 0; i < 3; i++) Logic.Creature.AscendUp(twofold, 1);
        Assert.Equal((3, 2), (twofold.Ascend.Level, User.CreatureIndex.GetCreatureIndexData(twofold.Key).EvolutionStep));
    }

    /// <summary>Whoever shows the dot asks when it is told to.</summary>
    [Fact]
    public void AnAscensionIsInTheBookBeforeTheDotsAreSet()
    {
        var creature = User.Creature.Add(Threefold);
        creature.RankUp.SetLevel(Table.CreatureRank.MaxRank);
        // Adding the creature also earned Get rewards, which would light the dot before the
        // ascension does. They are claimed first so that it starts dark.
        while (Mission(Threefold, IndexMissionType.Get).OnClaim()) { }
        var dot = new UINotificationBadge { badgeType = BadgeType.CreatureIndex, uiObject = new SceneObject("Dot") };
        new SceneObject("Badge") { dot, dot.uiObject }.Place();
        Assert.False(dot.uiObject.Active);
        while (creature.TableCreatureEvoData.evoStep == 1) Logic.Creature.AscendUp(creature, 1);
        // Nothing refreshes the dot here, so it is lit only if the book knew of the new form when
        // the badge was told to look.
        Assert.True(dot.uiObject.Active);
    }

    [Fact]
    public void CreaturesWithOneFormHaveNoMissionForMore() => Assert.Null(Mission("Creature_10032", IndexMissionType.Evolution));

    [Fact]
    public void TheLogKeepsTheLatestHundred()
    {
        var log = new UserCreatureCaptureLog();
        var heard = 0;
        log.OnCreatureCaptureLogAdded += added => heard = added.stageLevel;
        // The 101st entry pushes out stage 1, so the log runs from 2 to 101, and the listener
        // still hears of the last one.
        for (var i = 1; i <= 101; i++) log.Add(Threefold, i, null, Monday);
        Assert.Equal((100, 2, 101, 101), (log.Logs.Count, log.Logs[0].stageLevel, log.Logs[^1].stageLevel, heard));
    }

    static CreatureIndexMissionData Mission(string creature, IndexMissionType type) =>
        User.CreatureIndex.GetCreatureIndexData(creature).MissionDatas.FirstOrDefault(mission => mission.Type == type);
}
