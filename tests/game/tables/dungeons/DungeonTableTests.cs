/*
 * Covers the opening days of dungeons, the chain of stages and the boss's place. The first test
 * builds its own row, while the other two read the game's loaded tables through Table.DungeonStage
 * and so depend on their contents.
 */
using KOL.Vantor.Table;

namespace Tests;

public class DungeonTableTests
{
    [Theory]
    [InlineData("2026-01-05", DayOfWeekFlags.Monday, DayOfWeekFlags.Monday)] // Only in a week.
    [InlineData("2026-01-10", DayOfWeekFlags.Sunday | DayOfWeekFlags.Wednesday, DayOfWeekFlags.Sunday)]
    [InlineData("2026-01-10", (DayOfWeekFlags)0, (DayOfWeekFlags)0)]
    public void OpensAgainOnTheNextOfItsDays(string today, DayOfWeekFlags days, DayOfWeekFlags next) =>
        Assert.Equal(next, new TableDungeonData { openDayOfWeek = days }.GetNextOpenDay(DateTime.Parse(today)));

    [Fact]
    public void StagesLeadToTheNextOne()
    {
        var stages = Table.DungeonStage.GetDatas("Dungeon_001");
        for (var i = 0; i < stages.Count; i++)
        {
            // The last stage has no follower, so null is expected there, IsLastStage must be true
            // and the next price falls back to Price.Free.
            var next = i + 1 < stages.Count ? stages[i + 1] : null;
            Assert.Same(next, stages[i].GetNextDungeonData());
            Assert.Equal(next is null, stages[i].IsLastStage());
            Assert.Equal(next?.GetEnterPrice(true) ?? Price.Free, stages[i].GetNextPrice(true));
        }
        // The flag passed as true doubles the price: the entry price with it is twice the price
        // without it.
        Assert.Equal(2 * stages[0].GetEnterPrice(false).price, stages[0].GetEnterPrice(true).price);
    }

    [Fact]
    public void TheBossStandsInFront()
    {
        var slot = Assert.Single(Table.DungeonStage.GetData(DungeonType.CrystalCommon, 2).CreateSlotInfos());
        // The stage must yield one slot only, and the boss goes to slot index 3 rather than 0.
        Assert.Equal((3, "Creature_20002", 13), (slot.slotIndex, slot.unitInfo.key, slot.unitInfo.level));
    }
}
