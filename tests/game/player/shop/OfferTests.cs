/*
 * Checks that a stocked offer opens its popup only some time after another popup has closed, and
 * not while the pointer is held down.
 */
using KOL.Vantor.Table;

namespace Tests;

public class OfferTests : FieldWorld
{
    [Fact]
    public void OffersWaitUntilNobodyIsBusy()
    {
        UnlockManager.Instance.ProcessUnlock(UnlockKey.Unlock_Shop, true);
        User.Shop.Stock("Shop_1400600_1", FixedDateTime.UtcNow);
        var offers = PackageManager.Instance;
        offers.OnPopupClosed("UIMailPopup");
        Loop.Run(0.6f);
        offers.OnPopupClosed("UIOptionPopup");
        Loop.Run(0.6f);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);

        // 1.2 seconds after the option popup closed, longer than suffices below, the held pointer
        // still keeps the offer back.
        Input.PressPointer();
        Loop.Run(0.6f);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);

        Input.ReleasePointer();
        offers.OnPopupClosed("UIOptionPopup");
        Loop.Run(1.1f);
        Assert.True(UIPopupManager.Instance.IsOpen<UIShopLobbyOfferPopup>());
    }
}
