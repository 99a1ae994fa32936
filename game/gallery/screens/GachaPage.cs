/*
 * Shows the gacha popup, its rates, a result of ten draws, the info of a creature in it and the
 * sequence for a single draw. No draw is made: the results are put together from fixed creature
 * keys, so they are the same each time.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class GachaPage : PopupPage<UIGachaPopup>;

public class GachaRatePage : PopupPage<UIGachaRatePopup>
{
    /// <summary>
    /// This popup takes the table row itself and no param object.
    /// </summary>
    protected override object Param => Table.Gacha.GetData(GachaKey.Gacha_Advanced_1);
}

/// <summary>One of each rarity.</summary>
public class ShopGachaResultPage : PopupPage<UIShopGachaResultPopup>
{
    /// <summary>
    /// Each number becomes an item key such as Item_Creature_10034. The draws at 0, 3, 6 and 9 are
    /// marked as new, so four of the ten are.
    /// </summary>
    protected override object Param => new UIShopGachaResultPopupParam(GachaType.Basic,
        [.. ((string[])["10034", "10023", "10006", "10026", "10041", "10043", "10032", "10033", "10035", "10024"]).Select((creature, i) => new GachaResultData(RewardData.Create("Item_Creature_" + creature, 1), i % 3 == 0))],
        Table.Gacha.GetData(GachaKey.Gacha_Basic_1));
}

public class CreatureInfoMiniGachaPage : PopupPage<UICreatureInfoMiniGachaPopup>
{
    protected override object Param => new UICreatureInfoMiniGachaPopupParam("Creature_10026", Table.Gacha.GetData(GachaKey.Gacha_Basic_1), 0);
}

public class ShopGachaGetSequencePage : PopupPage<UIShopGachaGetSequencePopup>
{
    protected override object Param => new UIShopGachaGetSequencePopupParam(new GachaResultData(RewardData.Create("Item_Creature_10026", 1), isNew: true));
}
