/*
 * Estimates how strong each creature is from many fights between random teams. For each rank,
 * SharesAt draws pairs of teams with equal rarities, has the referees fight them, and lets WorthOf
 * fit one number per creature to the results. Measure prints these as shares of wins, with a
 * factor for health and attack where the average is far enough from even.
 */
using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>Lets drawn teams fight others that are as rare, and works out what each creature adds to its team.</summary>
sealed class Evenness(Referees referees)
{
    const int Pairs = 3000;
    static readonly int[] ranks = [2, 4, 6];
    /// <summary>How much less health and attack make up for a share of wins.</summary>
    const float StatsForWins = 1.2f;
    /// <summary>Smaller changes are luck.</summary>
    const float Noise = 0.015f;

    static readonly List<TableCreatureData> creatures = Fighters.All;

    /// <summary>
    /// The fixed seed gives the same draws on each run, as long as the creatures and the order of
    /// ranks stay the same.
    /// </summary>
    readonly Random random = new(1);

    public void Measure()
    {
        var shares = ranks.Select(SharesAt).ToList();
        Console.WriteLine("Who has this creature, and not another one as rare, wins so many fights of 100 that would otherwise be even:");
        Console.WriteLine($"{"",-25}{string.Concat(ranks.Select(static rank => $"{$"rank {rank}",8}"))}   health and attack");
        foreach (var creature in creatures.OrderBy(Lineup.WorthOf).ThenByDescending(All))
        {
            // A share of 0.6 gives exp(1.2 * -0.1), so "times 0.89". One of 0.51 gives about
            // 0.988, which is within the noise and prints no advice.
            var factor = MathF.Exp(StatsForWins * (0.5f - All(creature)));
            var advice = Math.Abs(factor - 1) > Noise ? FormattableString.Invariant($"   times {factor:0.00}") : "";
            Console.WriteLine($"{Fighters.NameOf(creature.Key),-14}{creature.rarity,-11}{string.Concat(shares.Select(share => FormattableString.Invariant($"{share[creature.Key] * 100,8:0}")))}{advice}");
        }

        float All(TableCreatureData creature) => shares.Average(share => share[creature.Key]);
    }

    Dictionary<string, float> SharesAt(int rank)
    {
        // The list fixes the draws: it is gone through twice, and a lazy query would draw other
        // teams the second time.
        var trials = Enumerable.Range(0, Pairs).Select(_ => Lineup.Draw(random)).Select(team => new Trial(rank, team, [Lineup.Draw(random, team.Rarities)])).ToList();
        var worth = WorthOf([.. trials.Zip(referees.Wins(trials, 2), static (trial, wins) => (trial.Team, trial.Others[0], wins))]);
        // Creatures are measured against the average of their own rarity, so an average one gets
        // Chance(0), which is 0.5.
        var usual = creatures.GroupBy(Lineup.WorthOf).ToDictionary(static group => group.Key, group => group.Average(creature => worth[creature.Key]));
        return creatures.ToDictionary(static creature => creature.Key, creature => Chance(worth[creature.Key] - usual[Lineup.WorthOf(creature)]));
    }

    /// <summary>The worth of creatures that explains the wins best, when a team is worth the sum of its creatures.</summary>
    static Dictionary<string, float> WorthOf(List<(Lineup Team, Lineup Other, float Wins)> fights)
    {
        const int Rounds = 150;
        const float Step = 16;
        var worth = creatures.ToDictionary(static creature => creature.Key, static _ => 0f);
        for (var round = 0; round < Rounds; round++)
        {
            // Each worth is pulled back towards 0. Without this, a creature that wins all its
            // fights would grow with every round.
            var push = worth.ToDictionary(static one => one.Key, static one => -one.Value);
            foreach (var (team, other, wins) in fights)
            {
                // In the first round all worths are 0 and the chance is 0.5, so a win pushes the
                // team's creatures up by 0.5 and the others down by as much. A creature on both
                // sides cancels out.
                var surprise = wins - Chance(team.Creatures.Sum(key => worth[key]) - other.Creatures.Sum(key => worth[key]));
                foreach (var key in team.Creatures) push[key] += surprise;
                foreach (var key in other.Creatures) push[key] -= surprise;
            }
            // Applied only after all fights, so that each surprise of a round is reckoned with the
            // same worths.
            foreach (var (key, value) in push) worth[key] += Step * value / fights.Count;
        }
        return worth;
    }

    static float Chance(float ahead) => 1 / (1 + MathF.Exp(-ahead));
}
