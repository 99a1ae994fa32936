/*
 * Compares the creature book's order and filter with the creature table, and claims a capture
 * mission on a creature's page. Both tests start a gallery show first, which sets up the player
 * and the screen. The mission test then presses the page's own button and reads the result from
 * the mission, the currency and the row.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Tests;

public class CreatureBookTests : WorldTests
{
    static CreatureIndexData Page => User.CreatureIndex.GetCreatureIndexData(User.Creature.GetStartingCreatureData().Key);

    static List<CreatureIndexData> Shown(UICreatureFilterData filter) => new ScrollSortingIndexData().GetData(filter);

    [Fact]
    public void TheBookFollowsItsNumbersUntilSomebodyOrdersOrFiltersIt()
    {
        GalleryShow.Start("creatureindex");
        // Rows without a positive index number stay out of the book; the rest come in ascending
        // order.
        Assert.Equal(Table.Creature.FindAll(row => row.indexNo > 0).ConvertAll(row => row.indexNo).Order(), Shown(new UICreatureFilterData()).Select(page => page.TableCreatureData.indexNo));

        var filter = new UICreatureFilterData();
        // The two rarities add up: the second call doesn't replace the first.
        filter.SetRarity((int)Rarity.Rare);
        filter.SetRarity((int)Rarity.Epic);
        filter.SetSortingType((int)CreatureSortingType.Rarity);
        // The highest rarity comes first, and equal ones fall back to the book's number.
        var expected = Table.Creature.FindAll(row => row is { indexNo: > 0, rarity: Rarity.Rare or Rarity.Epic }).OrderByDescending(row => row.rarity).ThenBy(row => row.indexNo);
        Assert.Equal(expected, Shown(filter).Select(page => page.TableCreatureData));
    }

    /// <summary>Each level of a mission once, however often the button is pressed.</summary>
    [Fact]
    public void AMissionIsPaidAndLeadsToTheNext()
    {
        GalleryShow.Start("creatureindexinfo");
        Loop.Run(0.3f);
        var popup = UIPopupManager.Instance.GetPopup<UICreatureIndexInfoPopup>();
        popup.uiSelector.OnSelect(UICreatureIndexInfoPopupNavSwitch.State.Mission);
        var page = (UICreatureIndexInfoPopupMissionState)popup.uiSelector.uiNavBinders[(int)UICreatureIndexInfoPopupNavSwitch.State.Mission].panel;
        var mission = Page.MissionDatas.Single(mission => mission.Type == IndexMissionType.Capture);
        // Both are read before the claim, because the claim moves the mission on to its next
        // level.
        var (gems, reward) = (User.Currency.GetValue(CurrencyKey.Currency_Gem), mission.RewardData.Amount);
        var row = page.uiElements.Single(element => element.Data == mission);
        Assert.Equal("1/1", row.textProgress.text);

        row.OnClaimClick();
        // After the first press the mission stands at 4/5 of level 2, so this one must neither pay
        // nor raise the level.
        row.OnClaimClick();

        Assert.Equal((2, gems + reward), (mission.Level, User.Currency.GetValue(CurrencyKey.Currency_Gem)));
        Assert.Equal("4/5", page.uiElements.Single(element => element.Data == mission).textProgress.text);
    }
}
