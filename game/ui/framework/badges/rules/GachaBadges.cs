/*
 * Gives each kind of egg its own badge, lit while the player's balance of that currency is above
 * zero. The badge for Gacha itself has no mark, so NotificationBadge derives its dot from whatever
 * the settings put below it.
 */
using KOL.Vantor.Table;

/// <summary>The player has an egg to hatch.</summary>
public abstract class EggBadge(string currencyKey) : DotBadge
{
    protected override bool HasNews => User.Currency.GetValue(currencyKey) > 0;
}

[Notification(BadgeType.Gacha)]
public class GachaBadge : INoticeBadge;

[Notification(BadgeType.GachaBasic)]
public class GachaBasicBadge() : EggBadge(CurrencyKey.Currency_Egg_Basic);

[Notification(BadgeType.GachaAdvanced)]
public class GachaAdvancedBadge() : EggBadge(CurrencyKey.Currency_Egg_Advanced);

[Notification(BadgeType.GachaPremium)]
public class GachaPremiumBadge() : EggBadge(CurrencyKey.Currency_Egg_Premium);
