/*
 * Checks what the shops offer in three parts: Check compares products with their offers, rewards
 * and prices, in both directions between Shop and ShopOffer; CheckEggs follows each gacha through
 * its groups to the creatures in them; CheckMarket makes sure that a tier exists for the highest
 * tamer level and that its pools and chances can yield something.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Everything for sale has an offer, rewards and, when it opens step by step, its steps. Eggs and the market hold something for everybody.</summary>
sealed class ShopsSellSomething : ContentRule
{
    protected override void Check()
    {
        foreach (var product in Table.Shop.Values)
        {
            Require(Table.ShopOffer.Contains(product.offerKey), product, "offerKey", $"ShopOffer says nothing about {product.offerKey}");
            Require(product.Rewards.Count > 0 && product.rewardKeys.Count == product.rewardAmounts.Count, product, "rewardKeys", "each reward needs its amount, and there has to be one");
            // Only a ProgressPack needs steps; other products pass whatever their group key is.
            Require(product.shopRewardClaimType != ShopRewardClaimType.ProgressPack || Table.ShopProgressPack.GetDatas(product.progressPackGroupKey) is not null, product, "progressPackGroupKey", "no step has this groupKey");
            Require(product.IsInAppPurchasesProduct() || Table.Currency.Contains(product.priceKey), product, "priceKey", "it has no price");
        }
        // The other direction of the first check: an offer that no product uses is reported too.
        foreach (var offer in Table.ShopOffer.Values) Require(Table.Shop.GetOfferGroup(offer.Key) is not null, offer, "key", "no product has this offerKey");
        CheckEggs();
        CheckMarket();
    }

    void CheckEggs()
    {
        foreach (var gacha in Table.Gacha.Values)
        {
            Require(gacha.priceKeys.Contains(CurrencyKey.Currency_Gold), gacha, "priceKeys", "part of the price is gold");
            Require(gacha.priceKeys.Count == gacha.priceAmounts.Count, gacha, "priceAmounts", "each part of the price needs its amount");
            // Weights belong to groups by index, so the lists are equally long, and a sum of 0
            // would leave nothing to draw.
            Require(gacha.groups.Count == gacha.probWeights.Count && gacha.probWeights.Sum() > 0, gacha, "probWeights", "each group needs its weight");
            foreach (var group in gacha.groups)
            {
                // A group without a row counts as an empty one, so both get the same complaint
                // instead of an exception.
                var items = Table.ItemGroup.Get(group)?.rewards ?? [];
                Require(items.Count > 0, gacha, "groups", $"nobody is in {group}");
                foreach (var item in items) Require(Table.Item.Get(item)?.type == ItemType.Creature, gacha, "groups", $"{item} in {group} is no creature");
            }
            // Count, bonus and group of the pity lists belong together by index. All three may be
            // empty.
            Require(gacha.pityCounts.Count == gacha.pityGroups.Count && gacha.pityRateBonus.Count == gacha.pityGroups.Count, gacha, "pityGroups", "each group that can be waited for needs its count and its bonus");
            Require(gacha.pityGroups.TrueForAll(gacha.groups.Contains), gacha, "pityGroups", "waiting for a group that can't be drawn helps nobody");
        }
        // Gathers the creatures of all eggs before the loop, so that each creature costs one
        // lookup. Missing groups add nothing and missing items add null, which CheckEggs has
        // reported above.
        var inEggs = Table.Gacha.Values.SelectMany(gacha => gacha.groups).SelectMany(group => Table.ItemGroup.Get(group)?.rewards ?? []).Select(item => Table.Item.Get(item)?.typeKey).ToHashSet();
        // One of three is enough: it can't be captured, it is kept out of eggs on purpose, or some
        // egg holds it.
        foreach (var creature in Table.Creature.Values)
            Require(creature.noCapture || creature.noGacha || inEggs.Contains(creature.Key), creature, "noGacha", "who can be captured is in an egg too, unless noGacha says otherwise");
    }

    void CheckMarket()
    {
        // Every ten levels of the tamer lead to the next tier.
        if (Table.Market.GetData(Table.TamerLevel.MaxLevel / 10 + 1) is null) Complain("Market", $"there is no tier for tamers of level {Table.TamerLevel.MaxLevel}");
        foreach (var tier in Table.Market.Values)
            Require(tier is { setPools.Count: > 0, partPools.Count: > 0 } && tier.rankProbList.Sum() > 0 && tier.rarityList.Sum() > 0, tier, "partPools", "no stone can be made from these pools and chances");
    }
}
