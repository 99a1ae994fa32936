namespace Tests;

public class DungeonListTests : PlayerTests
{
    /// <summary>On a Monday it is in the first row, on a Wednesday further down.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void TheListBeginsWithTheDoorOfTheDay(int day, bool atTheTop)
    {
        SetClock(Monday.AddDays(day));
        var list = Popups.OpenPopup<UIDungeonPopup>();
        Loop.Run(0.5f);
        Assert.Equal(atTheTop, list.SceneObject.AllInChildren<ScrollView>()[0].Position.Y == 1);
    }
}
