/*
 * Checks what a dungeon remembers of its clears, that a victory reaches the save file, and how
 * long a dungeon stays open once it is forced open. The tests use the first dungeon in the table
 * and go through User.Dungeon and Logic.Dungeon. One of them changes a table row for its duration
 * and has to put it back.
 */
namespace Tests;

public class DungeonProgressTests : PlayerTests
{
    /// <summary>
    /// Looked up anew at each use, so the asserts read the state as it is after the calls before
    /// them.
    /// </summary>
    static DungeonData Dungeon => User.Dungeon.GetDungeonData(Table.Dungeon.Values[0].Key);

    [Fact]
    public void OneNewLevelAtATimeWithTheBestTime()
    {
        var key = Dungeon.Key;
        User.Dungeon.OnClearDungeon(key, 3, 40);
        User.Dungeon.OnClearDungeon(key, 1, 50);
        User.Dungeon.OnClearDungeon(key, 3, 60);
        User.Dungeon.OnClearDungeon(key, 3, 30);
        Assert.Equal((3, 3), (Dungeon.Level, Dungeon.Attempt));
        // The lowest time stays: stage 3 was cleared in 40, 60 and 30 and keeps 30, while stage 1
        // has its single 50.
        Assert.Equal((50, 30), (Dungeon.GetDungeonStageData(1).BestRecord, Dungeon.GetDungeonStageData(3).BestRecord));
        // Stage numbers outside the dungeon's range give null instead of an exception.
        Assert.Null(Dungeon.GetDungeonStageData(0));
        Assert.Null(Dungeon.GetDungeonStageData(99));
    }

    /// <summary>The program may die a moment later.</summary>
    [Fact]
    public void ExperienceIsSavedWithTheVictory()
    {
        User.Formation.TryDeploy(ModeType.Campaign, null, SlotInfo.Convert(0, User.Creature.Add("Creature_10032")));
        Logic.Dungeon.RecvPvERewards([], Table.FieldStage.GetData(1, 1), User.Formation.Get(ModeType.Campaign, null).SlotInfos, isVictory: true, isSuperRaid: false, RSN.None);
        // The whole user is compared with the file, so anything that RecvPvERewards changed after
        // its last save would show up here as a difference.
        Assert.Equal(DataManager.UserData.ToJson(), Vantor.LocalSaveFile.LoadData(DataFolder.File("user.dat")));
    }

    /// <summary>The days are counted from Monday; the row says on which the dungeon is open by itself.</summary>
    [Theory]
    [InlineData(DayOfWeekFlags.Monday, 6, 28)] // Sunday evening, and Monday goes on by itself
    [InlineData(DayOfWeekFlags.Wednesday, 6, 24)]
    public void OpenedForADay(DayOfWeekFlags open, int day, int hours)
    {
        var row = Dungeon.Data;
        var usual = row.openDayOfWeek;
        try
        {
            // Reflection reaches a setter that isn't public. The row belongs to the static table
            // and would carry the changed day into other tests, hence the finally.
            typeof(KOL.Vantor.Table.TableDungeonData).GetProperty("openDayOfWeek").SetValue(row, open);
            Wait(new TimeSpan(day, 12, 0, 0));
            Assert.False(Dungeon.IsOpen());
            Dungeon.ForceOpen();
            Assert.True(Dungeon.IsOpen());
            // Forcing opens the dungeon for 24 hours, which is the result for Wednesday. With
            // Monday that span runs into the day on which it is open anyway, so the time counts to
            // the end of Monday: 4 hours of Sunday and 24 more make 28.
            Assert.Equal(hours, Dungeon.GetRemainingOpenTime().TotalHours, 0.01);
        }
        finally
        {
            typeof(KOL.Vantor.Table.TableDungeonData).GetProperty("openDayOfWeek").SetValue(row, usual);
        }
    }
}
