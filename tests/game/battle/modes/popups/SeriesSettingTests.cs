/*
 * Checks that the popup for a series of battles starts one only with a number to go by. The same
 * handler is called twice, first with an empty field and then with "3", and both the start
 * callback and the look of the button are compared.
 */
using KOL.Vantor.Table;
using UI;

namespace Tests;

public class SeriesSettingTests : LobbyWidgetTests
{
    public SeriesSettingTests() => SceneObject.Create("Camera", new Camera { Size = 3.6f });

    [Fact]
    public void NothingStartsThatIsNotShown()
    {
        var starts = 0;
        // Enough tokens for the series of 3, so that the number in the field decides.
        User.Currency.SetValue(CurrencyKey.Currency_MultiBattleToken, 20);
        var popup = Popups.OpenPopup<UIBattleMultiBattleSettingPopup>(new UIBattleMultiBattleSettingPopupParam(Table.DungeonStage.GetData(DungeonKey.Dungeon_001, 1), () => starts++));
        Loop.Run(0.5f);
        var begin = popup.SceneObject.AllInChildren<ActiveToggler>().Single(static toggler => toggler.SceneObject.Name == "Begin");
        popup.inputFieldMultiBattle.Text = "";
        popup.OnMultiBattleClick();
        Assert.Equal((0, false), (starts, begin._Toggle));
        popup.inputFieldMultiBattle.Text = "3";
        popup.OnMultiBattleClick();
        Assert.Equal((1, true, 3), (starts, begin._Toggle, popup.Count));
    }
}
