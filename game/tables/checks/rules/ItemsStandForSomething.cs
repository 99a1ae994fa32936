/*
 * Follows items to the rows that their type and typeKey name, then goes back from currencies and
 * creatures that can be captured to their items. It also asks for a mail row for each mail type
 * and for idle surprises whose three lists are equally long.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Items lead to what they are, and whatever is granted, paid or captured has its item.</summary>
sealed class ItemsStandForSomething : ContentRule
{
    protected override void Check()
    {
        foreach (var item in Table.Item.Values)
            Require(item.type == ItemType.Artifact || Sheets.Find(TabOf(item.type), item.typeKey) is not null, item, "typeKey", $"{TabOf(item.type)} has no row {item.typeKey}");
        foreach (var currency in Table.Currency.Values.Where(currency => currency.Key is not ("Currency_Free" or "Currency_Cash")))
            Require(Table.Item.Convert(currency.Key) is not null, currency, "key", "no item stands for it, so nobody can be given any");
        foreach (var creature in Table.Creature.Values.Where(creature => !creature.noCapture))
            Require(Table.Item.Convert(creature.Key) is not null, creature, "key", "who can be captured needs an item");
        // Goes through the enum, so a new MailType needs its row in Mail.
        foreach (var type in Enum.GetValues<MailType>())
            if (Table.Mail.GetData(type) is null) Complain("Mail", $"no row is for mails of the type {type}");
        foreach (var row in Table.IdleReward.Values)
            Require(row.surpriseRewards.Count == row.surpriseRewardProbs.Count && row.surpriseRewards.Count == row.surpriseRewardAmounts.Count, row, "surpriseRewards", "each surprise needs its amount and its chance");
    }

    /// <summary>
    /// The name of the type is the name of its tab, apart from the cases here; a new type whose tab
    /// is called otherwise needs a case.
    /// </summary>
    static string TabOf(ItemType type) => type switch
    {
        ItemType.TamerSkin => "TamerCostume",
        ItemType.Boost => "BoostItem",
        _ => type.ToString(),
    };
}
