/*
 * Operates the option popup as a player would and checks that settings take hold at once.
 * Preferences, clock, account and language are set up before the popup opens, and Dispose puts the
 * shared ones back. The tests then work on this popup or on those it opens above itself.
 */
namespace Tests;

public class UIOptionPopupTests : PopupWorld
{
    readonly UIOptionPopup popup;

    public UIOptionPopupTests()
    {
        Preferences.DeleteAll();
        FixedDateTime.Timestamp = 1_000_000_000_000;
        NewPlayer.Begin();
        Localize.Language = SystemLanguage.English;
        popup = Popups.OpenPopup<UIOptionPopup>();
        Loop.Run(0.3f);
    }

    public override void Dispose()
    {
        // Language, authorization and preferences are static and would otherwise reach the tests
        // that follow.
        Localize.Language = SystemLanguage.English;
        App.IsAuthorizedUser = false;
        Preferences.DeleteAll();
        base.Dispose();
    }

    [Fact]
    public void ASwitchHoldsAtOnceAndStays()
    {
        CanvasInput.Click(popup.uiToggleMusic.SceneObject);
        Assert.False(Ini.IsMusicOn);
        Assert.True(Ini.IsSoundOn);
        Popups.ClosePopup();
        // A newly opened popup has to show the stored setting, not its default.
        Assert.False(Popups.OpenPopup<UIOptionPopup>().uiToggleMusic.isOn);
    }

    [Fact]
    public void APasswordCanBeTypedAtOnce()
    {
        popup.OnPromotionClick();
        Loop.RunFrame();
        Assert.True(Popups.GetPopup<UIPromotionRegisterPopup>().inputNickname.IsWriting);
    }

    [Fact]
    public void TheLanguageChangesUnderneath()
    {
        popup.OnLanguageClick();
        var languages = Popups.GetPopup<UILanguagePopup>();
        languages.uiElements[0].OnLanguageClick();
        // The option popup lies open beneath the language list and must change its text without
        // being reopened.
        Assert.Equal("한국어", popup.textLanguage.text);
        Assert.Equal([true, false], languages.uiElements.Take(2).Select(element => element.imagePanel.Sprite == element.spriteSelect));
    }

    [Fact]
    public void OnlyThoseWhoAreNotOnTheListMayJoinIt()
    {
        Assert.True(popup.goPromotion.Active);
        App.IsAuthorizedUser = true;
        // Nothing announces the new flag here; one frame has to be enough for the popup to notice
        // it.
        Loop.RunFrame();
        Assert.False(popup.goPromotion.Active);
    }
}
