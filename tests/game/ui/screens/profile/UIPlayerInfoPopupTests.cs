/*
 * Checks the player info popup: level rewards that can be claimed, the red dots that announce
 * them, and the licence text after a change of language. Reward opens the popup and finds the row
 * of a level; the tests then move between tabs through the selector of the popup.
 */
namespace Tests;

public class UIPlayerInfoPopupTests : PlayerTests
{
    /// <summary>
    /// Rows without data are skipped, and inactive ones are searched because the reward tab need
    /// not be open yet. Each call opens the popup.
    /// </summary>
    UILevelRewardElement Reward(int level) => Popups.OpenPopup<UIPlayerInfoPopup>().InChildren<UIPlayerInfoPopupProgressRewardState>(inactive: true).uiElements.First(element => element.Data?.level == level);

    [Fact]
    public void ALevelPaysOnceAndOnlyWhenReached()
    {
        Localize.Language = SystemLanguage.English;
        var reward = Reward(5);
        var tabs = Popups.GetPopup<UIPlayerInfoPopup>().selector;
        tabs.OnSelect(UIPlayerInfoPopupNavSwitch.State.ProgressReward);
        var before = User.Currency.GetValue(reward.RewardData.TypeKey);
        // The level is not reached yet, so this claim must leave the balance alone.
        reward.OnClaimClick();
        Assert.Equal(before, User.Currency.GetValue(reward.RewardData.TypeKey));

        Logic.Account.AddLevel(5);
        Popups.GetPopup<UIPlayerInfoPopup>().Refresh();
        Assert.Equal((true, true), (reward.goRedDot.Active, IsTabMarked()));
        // Read again, so that nothing the new levels may have brought is taken for the reward.
        before = User.Currency.GetValue(reward.RewardData.TypeKey);
        reward.OnClaimClick();
        // The second press must add nothing: the balance may rise by one Amount only.
        reward.OnClaimClick();
        Assert.Equal(before + reward.RewardData.Amount, User.Currency.GetValue(reward.RewardData.TypeKey));
        Assert.False(User.ProgressReward.HasClaimableReward());
        Assert.Equal((false, false), (reward.goRedDot.Active, IsTabMarked()));

        // The value of the enum serves as the index of the tab.
        bool IsTabMarked() => tabs.uiNavBinders[(int)UIPlayerInfoPopupNavSwitch.State.ProgressReward].selector.notification.Active;
    }

    /// <summary>Also what was written before the player went to the settings.</summary>
    [Fact]
    public void TheLicenceSpeaksTheLanguageOfThePlayer()
    {
        Localize.Language = SystemLanguage.English;
        var popup = Popups.OpenPopup<UIPlayerInfoPopup>();
        var licence = popup.InChildren<UIPlayerInfoPopupInfoState>().textLicenseType;
        var english = licence.text;
        // The language changes while the info tab is left, so its text must be renewed by the time
        // the player returns.
        popup.selector.OnSelect(UIPlayerInfoPopupNavSwitch.State.Setting);
        Localize.Language = SystemLanguage.Korean;
        popup.Refresh();
        popup.selector.OnSelect(UIPlayerInfoPopupNavSwitch.State.Info);
        Assert.NotEqual(english, licence.text);
        Localize.Language = SystemLanguage.English;
    }
}
