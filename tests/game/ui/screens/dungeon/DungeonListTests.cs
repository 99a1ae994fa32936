using KOL.Vantor.Table;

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

    /// <summary>Presses too many fall on the door behind the question.</summary>
    [Fact]
    public void AHastyHandOpensOneDoorOnly()
    {
        User.Currency.SetValue(CurrencyKey.Currency_Gem, 100);
        var question = Popups.OpenPopup<UIDungeonForceOpenPopup>(new UIDungeonForceOpenPopupParam(Table.Dungeon.GetData(DungeonKey.Dungeon_006)));
        Loop.Run(0.2f);
        question.buttonOpen.OnPointerClick(default);
        Assert.Equal(100, User.Currency.GetValue(CurrencyKey.Currency_Gem));
        Loop.Run(1);
        question.buttonOpen.OnPointerClick(default);
        Assert.Equal(100 - Table.Define.DUNGEON_FORCE_OPEN_COST, User.Currency.GetValue(CurrencyKey.Currency_Gem));
    }
}
