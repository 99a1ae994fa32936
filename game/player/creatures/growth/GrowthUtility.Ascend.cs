/*
 * Answers how far a creature may ascend at its rank, and which crystal is made into which. The
 * recipes and costs are built once from the three key lists, while the methods read the tables and
 * the creature at each call and change nothing.
 */
using KOL.Vantor.Table;

public static partial class GrowthUtility
{
    /// <summary>How far creatures ascend, and the crystals that it takes.</summary>
    public static class Ascend
    {
        /// <summary>
        /// For middle and high only: no recipe results in a low crystal, so Costs has no entry for
        /// one.
        /// </summary>
        const int MiddleCost = 20_000, HighCost = 100_000;

        /// <summary>
        /// Position links the three lists, since Zip pairs by index: Lo_002 leads to Mi_002, that
        /// to Hi_002, and that to an empty text. They must stand above the dictionaries, because
        /// static fields are set in the order of the text.
        /// </summary>
        static readonly string[] low = [CurrencyKey.Currency_Crystal_Lo_000, CurrencyKey.Currency_Crystal_Lo_001, CurrencyKey.Currency_Crystal_Lo_002, CurrencyKey.Currency_Crystal_Lo_003, CurrencyKey.Currency_Crystal_Lo_004];
        static readonly string[] middle = [CurrencyKey.Currency_Crystal_Mi_000, CurrencyKey.Currency_Crystal_Mi_001, CurrencyKey.Currency_Crystal_Mi_002, CurrencyKey.Currency_Crystal_Mi_003, CurrencyKey.Currency_Crystal_Mi_004];
        static readonly string[] high = [CurrencyKey.Currency_Crystal_Hi_000, CurrencyKey.Currency_Crystal_Hi_001, CurrencyKey.Currency_Crystal_Hi_002, CurrencyKey.Currency_Crystal_Hi_003, CurrencyKey.Currency_Crystal_Hi_004];

        /// <summary>What each crystal is mixed into; empty for the best.</summary>
        public static readonly IReadOnlyDictionary<string, string> recipe = new OrderedDictionary<string, string>(
            [.. low.Zip(middle, KeyValuePair.Create), .. middle.Zip(high, KeyValuePair.Create), .. high.Select(static key => KeyValuePair.Create(key, ""))]);

        /// <summary>The gold for making one crystal of the kind.</summary>
        public static readonly IReadOnlyDictionary<string, int> Costs = new Dictionary<string, int>(
            [.. middle.Select(static key => KeyValuePair.Create(key, MiddleCost)), .. high.Select(static key => KeyValuePair.Create(key, HighCost))]);

        /// <summary>The rank, unless the creature has come further already.</summary>
        public static int GetMaxAscendLevel(int limitLv, int ascendLv) => ascendLv > limitLv ? Table.CreatureAscend.GetMaxAscendLevel() : limitLv;

        public static bool IsMaxAscendLevel(int ascendLv, int rankLv) => ascendLv > GetMaxAscendLevel(rankLv, ascendLv);

        public static bool IsMaxEvoStep(TableCreatureEvoData evoData) => evoData.IsMaxEvo;

        /// <summary>The next ascension changes the form.</summary>
        public static bool IsEvolutionStep(CreatureData creature)
        {
            var level = creature.Ascend.Level;
            if (IsMaxAscendLevel(level, creature.RankUp.Level) || Table.CreatureAscend.GetData(level + 1) is not { } next) return false;
            var step = Table.CreatureAscend.GetData(level).evoStep;
            // With 3 forms, step 2 can still change if the next row has another step; from step 3
            // on there is no further form, whatever the next row says.
            return step < Table.CreatureEvo.GetDatas(creature.Key).Count && next.evoStep != step;
        }
    }
}
