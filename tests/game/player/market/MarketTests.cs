/*
 * Checks the market: when goods are replaced, when the player is notified, what a purchase hands
 * over, how places open and how prices come about. Logic.Market drives the refresh, the restock
 * and the purchase, while User.Market holds the slots and the time of the next reset. Several
 * tests call Restock first, because the slots need goods before they can be looked at.
 */
namespace Tests;

public class MarketTests : PlayerTests
{
    [Fact]
    public void NewGoodsComeWhenTheirTimeHasCome()
    {
        Logic.Market.OnRefreshMarket();
        Assert.True(User.Market.isNotification);
        Assert.All(User.Market.Slots, slot => Assert.NotNull(slot.rewardData));

        // The sold slot serves as a mark: as long as it is sold out, the goods are still the old
        // ones.
        User.Market.Purchase(User.Market.Slots[0]);
        // Stops one second short of the reset, where a refresh must change nothing.
        Wait(User.Market.GetResetRemainingTime() - TimeSpan.FromSeconds(1));
        Logic.Market.OnRefreshMarket();
        Assert.True(User.Market.Slots[0].IsSoldOut);
        Wait(TimeSpan.FromDays(3));
        Logic.Market.OnRefreshMarket();
        Assert.False(User.Market.Slots[0].IsSoldOut);
        // Even after three days away the next reset must lie ahead of the clock and not in the
        // past.
        Assert.True(User.Market.GetResetRemainingTime() > TimeSpan.Zero);
    }

    /// <summary>They are looked at already.</summary>
    [Fact]
    public void NobodyIsCalledToGoodsThatTheyPaidFor()
    {
        Logic.Market.OnRefreshMarket();
        // The refresh alone would leave the notification on, as the test above shows; the restock
        // has to take it back.
        Logic.Market.OnClickRestock();
        Assert.False(User.Market.isNotification);
    }

    [Fact]
    public void BoughtArtifactsAreThoseOnDisplay()
    {
        User.Market.Restock();
        var slot = User.Market.Slots.Find(slot => slot.IsArtifact);
        Logic.Market.Purchase(slot);
        Assert.True(slot.IsSoldOut);
        // The very object on display is handed over, not another artifact with the same values.
        Assert.Same(slot.GetArtifact(), Assert.Single(User.Artifact.GetDatas(ArtifactPartType.All)));
    }

    [Fact]
    public void PlacesOpenOneAfterTheOther()
    {
        Assert.Equal("oooo+.", Places());
        User.Market.OnPurchaseSlot();
        Assert.Equal("ooooo+", Places());

        // An o is an open place, + one that can be unlocked now, and a dot one that has to wait.
        // Just the next place in line gets the +.
        static string Places() => string.Concat(User.Market.Slots.Take(6).Select(slot => User.Market.IsOpened(slot) ? 'o' : User.Market.IsUnLockable(slot) ? '+' : '.'));
    }

    [Fact]
    public void ArtifactsCostAMultipleOfWhatTheyBring()
    {
        User.Market.Restock();
        var slot = User.Market.Slots.Find(slot => slot.IsArtifact);
        Assert.Equal(Logic.Artifact.GetSellingPrice(slot.GetArtifact()).price * 5, slot.GetPrice().price);
        // Swapping the reward moves the same slot from the artifact rule, five times the selling
        // price, to the price of an ordinary item.
        slot.rewardData = RewardData.Create("Item_Egg_Advanced", 1);
        Assert.Equal(6000, slot.GetPrice().price);
    }
}
