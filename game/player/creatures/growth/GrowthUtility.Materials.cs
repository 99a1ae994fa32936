/*
 * Values what is fed to a creature: another creature by its own rank and level, a currency by
 * fixed amounts, where the experience depends on whether it suits the role.
 */
using KOL.Vantor.Table;

public static partial class GrowthUtility
{
    // What a creature gains by what it is fed, and what that costs.
    public static partial class LevelUp
    {
        /// <summary>The juice that each role likes best.</summary>
        public static readonly IReadOnlyDictionary<RoleType, string> levelUpCurrency = new Dictionary<RoleType, string>
        {
            [RoleType.Attack] = CurrencyKey.Currency_ExpDrink_000,
            [RoleType.Defence] = CurrencyKey.Currency_ExpDrink_001,
            [RoleType.Special] = CurrencyKey.Currency_ExpDrink_002,
            [RoleType.Support] = CurrencyKey.Currency_ExpDrink_003,
        };

        /// <summary>Of one unit.</summary>
        public static int CalcExp(IGrowthScrollData data, RoleType roleType)
        {
            // The role matters only for currencies; a creature gives the same to each role.
            if (data is not CreatureShortData) return CalcCurrencyExp(data, roleType);
            // The material must still be owned: for a key that has left, GetCreatureData gives
            // null and the next line throws, so value it before removing it.
            var material = User.Creature.GetCreatureData(data.GetKey());
            var rank = material.RankUp.Data;
            return Rounded(rank.asMaterialExpBase + MathF.Pow(material.Level.Level - 1, rank.asMaterialExpMultiplier));
        }

        public static int CalcCurrencyExp(IGrowthScrollData data, RoleType roleType) =>
            IsMatchExpPotion(data.GetKey(), roleType) ? Table.Define.EXPDRINK_EXP_ON_MATCH : Table.Define.EXPDRINK_EXP_ON_MISSMATCH;

        /// <summary>
        /// A role without an entry yields null, which equals no real key, so the currency counts as
        /// a mismatch.
        /// </summary>
        public static bool IsMatchExpPotion(string currencyKey, RoleType roleType) => levelUpCurrency.GetValueOrDefault(roleType) == currencyKey;

        /// <summary>In gold, for one unit.</summary>
        public static int CalcCost(IGrowthScrollData data) =>
            data is CreatureShortData ? (int)User.Creature.GetCreatureData(data.GetKey()).RankUp.Data.asMaterialEachRequiredGold : Table.Define.EXPDRINK_GOLD_COST;
    }
}
