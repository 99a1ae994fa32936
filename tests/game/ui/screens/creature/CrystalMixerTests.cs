/*
 * Mixes crystals of one grade into the next and checks the amounts of crystals and gold, then the
 * selection among the crystals. Open starts the gallery show and sets the stock, and the tests
 * press the popup's buttons.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Tests;

public class CrystalMixerTests : WorldTests
{
    static UICrystalMixerPopup Open(int crystals, int gold)
    {
        GalleryShow.Start("crystalmixer");
        User.Currency.SetValue(CurrencyKey.Currency_Crystal_Lo_000, crystals);
        User.Currency.SetValue(CurrencyKey.Currency_Gold, gold);
        var popup = UIPopupManager.Instance.GetPopup<UICrystalMixerPopup>();
        // The stock was changed after the popup had opened, so it has to read it again.
        popup.Refresh();
        return popup;
    }

    /// <summary>
    /// One mix takes 10 crystals and 20,000 gold. With 39,999 gold the maximum is still two mixes,
    /// and none is made. In the last row 214,749 mixes cost 4,294,980,000, which would wrap to
    /// 12,704 in 32 bits and seem affordable.
    /// </summary>
    [Theory]
    [InlineData(25, 50_000, 5, 2, 10_000)]
    [InlineData(25, 39_999, 25, 0, 39_999)]
    [InlineData(9, 50_000, 9, 0, 50_000)]
    [InlineData(2_147_490, 100_000, 2_147_490, 0, 100_000)]
    public void TenMakeOneForGold(int crystals, int gold, int crystalsLeft, int made, int goldLeft)
    {
        var popup = Open(crystals, gold);
        var before = User.Currency.GetValue(CurrencyKey.Currency_Crystal_Mi_000);
        popup.OnClickMaxAmount();
        popup.OnClickMixer();
        Assert.Equal((crystalsLeft, before + made, goldLeft),
            ((int)User.Currency.GetValue(CurrencyKey.Currency_Crystal_Lo_000), User.Currency.GetValue(CurrencyKey.Currency_Crystal_Mi_000), (int)User.Currency.GetValue(CurrencyKey.Currency_Gold)));
    }

    [Fact]
    public void APressOnWhatWasMadeChangesNothing()
    {
        var popup = Open(25, 50_000);
        popup.OnClickMaxAmount();
        popup.OnClickMixer();
        Loop.Run(0.5f);
        // The tap lands on the reward, and the first crystal has to stay selected behind it.
        Hand.Tap(UIPopupManager.Instance.GetPopup<UICrystalMixerRewardPopup>().rewardPotion);
        Assert.True(popup.itemElements[0].toggleSelect._Toggle);
    }

    /// <summary>What is ready for one crystal is not for the next.</summary>
    [Fact]
    public void AnotherCrystalBeginsAnew()
    {
        var popup = Open(25, 50_000);
        // Three are too few for a mix, so the slider has to fall back to 0.
        User.Currency.SetValue(CurrencyKey.Currency_Crystal_Lo_001, 3);
        popup.OnClickMaxAmount();
        popup.itemElements[1].OnClick();
        Assert.Equal((0, false), (popup.uiSlider.Value, popup.toggler._Toggle));
        // Pressing the last crystal doesn't select it; the second keeps the selection.
        popup.itemElements[^1].OnClick();
        Assert.True(popup.itemElements[1].toggleSelect._Toggle);
    }
}
