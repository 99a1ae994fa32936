/*
 * Opens the common popup with different button flags and callbacks, then checks which buttons
 * appear and when it closes.
 */
namespace Tests;

public class UICommonPopupTests : PopupWorld
{
    /// <summary>
    /// 28 is 12 + 16: the added 16 brings the alt button, while 2 shows none of the three.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(2, "")]
    [InlineData(12, "cancel confirm")]
    [InlineData(28, "alt cancel confirm")]
    public void ItShowsTheButtonsAskedFor(int buttons, string expected)
    {
        var popup = Popups.OpenPopup<UICommonPopup>(new UICommonPopupParam().SetButton((ButtonFlags)buttons).SetAlt("alt").SetCancel("cancel").SetConfirm("confirm"));
        var shown = new[] { popup.goAlt, popup.goCancel, popup.goConfirm }.Where(button => button.Active).Select(button => button.InChildren<Label>().Text);
        Assert.Equal(expected, string.Join(' ', shown));
    }

    /// <summary>The answer finds the dialog gone. Without one, and by the back key, it only closes.</summary>
    [Fact]
    public void ItClosesBeforeItAnswers()
    {
        Popups.OpenPopup<UICommonPopup>(new UICommonPopupParam().SetOnConfirm(() => Popups.OpenPopup<UICommonPopup>())).OnConfirmClick();
        // Had the first dialog still been open when its callback opened the second, two would be
        // found here.
        var next = Assert.Single(World.FindAll<UICommonPopup>(), popup => !popup.WasClosed);
        next.OnCancelClick();
        Assert.False(Popups.IsAnyPopupOpening);
    }
}
