/*
 * Sums up fights and turns the sums into figures: Add books each outcome by its length, its winner
 * and the creatures that took part, and the readers divide those sums when they are asked. Nothing
 * is ever reset, so one instance stands for one series of fights. LeftWins and Lengths need at
 * least one Add before them: without any, the first is NaN and the second indexes an empty list.
 */
namespace Tools.Battles;

/// <summary>Adds up fights: who wins, how long it takes, and whose doing it is.</summary>
sealed class Tally
{
    /// <summary>
    /// Fights counts appearances: a creature that stands on both sides gets two for one outcome.
    /// The shares are sums, too, until WriteCreatures divides them by it.
    /// </summary>
    sealed class Record
    {
        public int Fights, Wins;
        public float DamageShare, HealingShare;
    }

    readonly List<float> lengths = [];
    readonly Dictionary<string, Record> creatures = [];
    int leftWins, undecided, stuck;

    public float LeftWins => (float)leftWins / lengths.Count;

    public void Add(Outcome outcome)
    {
        lengths.Add(outcome.Seconds);
        if (outcome.Winner == Team.Player1) leftWins++;
        if (outcome.Winner == Team.Nothing) undecided++;
        stuck += outcome.Stuck;
        foreach (var side in outcome.Deeds.GroupBy(deeds => deeds.Team))
        {
            var (damage, healing) = (side.Sum(deeds => deeds.Damage), side.Sum(deeds => deeds.Healing));
            foreach (var deeds in side)
            {
                if (!creatures.TryGetValue(deeds.Creature, out var record)) creatures.Add(deeds.Creature, record = new Record());
                record.Fights++;
                if (outcome.Winner == side.Key) record.Wins++;
                // Measured against its own side only: 300 of the side's 1000 adds 0.3. A side
                // without any damage adds 0, where the division would give NaN.
                record.DamageShare += damage > 0 ? deeds.Damage / damage : 0;
                record.HealingShare += healing > 0 ? deeds.Healing / healing : 0;
            }
        }
    }

    /// <summary>The half in the middle, and how many last as long as they should.</summary>
    public string Lengths
    {
        get
        {
            // The order lets quarters be read by position: of 100 fights, those at 25 and 75
            // enclose the middle half.
            var sorted = lengths.Order().ToList();
            var good = sorted.Count(seconds => seconds is >= 20 and <= 90) * 100f / sorted.Count;
            return FormattableString.Invariant($"{sorted.Count} fights: half of them last {sorted[sorted.Count / 4]:0} to {sorted[sorted.Count * 3 / 4]:0} s, {good:0} % last 20 to 90 s, the shortest {sorted[0]:0} s, the longest {sorted[^1]:0} s, {undecided} had no end, {stuck} times somebody walked on the spot");
        }
    }

    public void WriteCreatures()
    {
        Console.WriteLine($"{"",-14}{"",-11}{"",-8}{"fights",7}{"wins",7}{"damage",8}{"healing",9}");
        foreach (var (key, record) in creatures.OrderByDescending(pair => (float)pair.Value.Wins / pair.Value.Fights))
        {
            var row = KOL.Vantor.Table.Table.Creature.GetData(key);
            Console.WriteLine(FormattableString.Invariant($"{Fighters.NameOf(key),-14}{row.rarity,-11}{row.role,-8}{record.Fights,7}{record.Wins * 100f / record.Fights,5:0} %{record.DamageShare * 100 / record.Fights,6:0} %{record.HealingShare * 100 / record.Fights,7:0} %"));
        }
    }
}
