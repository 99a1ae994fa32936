using KOL.Vantor.Table;

namespace Tests;

public class DungeonListTests : PlayerTests
{
    /// <summary>On a Monday it is in the first row, on a Wednesday further down. Doors that are always open stay in sight above it.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void TheListBeginsWithTheDoorOfTheDay(int day, bool atTheTop)
    {
        SetClock(Monday.AddDays(day));
        var list = Popups.OpenPopup<UIDungeonPopup>();
        Loop.Run(0.5f);
        var view = list.SceneObject.AllInChildren<ScrollView>()[0];
        Assert.Equal(atTheTop, view.Position.Y == 1);
        Assert.True(list.uiElements[0].SceneObject.RectTransform.WorldRect.Bottom < view.SceneObject.RectTransform.WorldRect.Top);
    }

    [Fact]
    public void AStageHasRoomForAllItsFinds() =>
        Assert.All(Table.DungeonStage.Values, static stage => Assert.InRange(stage.GetDropList().Count, 1, Look.Row<UIDungeonStageElement>().uiElements.Length));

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
