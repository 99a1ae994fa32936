using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>
/// Looks for five who are too good together. Each team is chosen as a careful player would: one creature after the other is
/// exchanged for somebody as rare, as long as that brings more wins. Whoever comes later knows all teams before and looks for an answer to them.
/// </summary>
sealed class Teams(int rank, Referees referees)
{
    /// <summary>How often a team fights: at a glance, at a second look, and in the end.</summary>
    const int Glance = 16, Look = 75, Proof = 200;
    const int Strangers = 12, Careful = 8, Finalists = 5;
    /// <summary>How many exchanges get a second look.</summary>
    const int Promising = 6;
    /// <summary>Fewer wins more than this are luck.</summary>
    const float Better = 0.01f;

    static readonly List<TableCreatureData> creatures = Fighters.All;

    readonly Random random = new(rank);
    /// <summary>What a collection has to offer by then.</summary>
    readonly Rarity[] rarities = rank < 4
        ? [Rarity.Rare, Rarity.Uncommon, Rarity.Uncommon, Rarity.Common, Rarity.Common]
        : [Rarity.Legendary, Rarity.Epic, Rarity.Epic, Rarity.Rare, Rarity.Rare];

    public void Search()
    {
        List<Lineup> strangers = [.. Enumerable.Range(0, Strangers).Select(_ => Draw())], careful = [];
        while (careful.Count < Careful)
        {
            var answer = Improve(Draw(), careful.Count < Finalists / 2 ? strangers : careful);
            if (careful.Contains(answer)) continue;
            careful.Add(answer);
            Console.WriteLine($"found {answer}");
        }

        while (careful.Count > Finalists) careful.Remove(Rank(careful, Look)[^1].Team);
        foreach (var (team, wins) in Rank(careful, Proof)) Console.WriteLine($"{wins:P0} {team}");
    }

    /// <summary>How often each of them beats the others, the best one first.</summary>
    List<(Lineup Team, float Wins)> Rank(List<Lineup> teams, int fights)
    {
        var wins = referees.Wins([.. teams.Select(team => new Trial(rank, team, [.. teams.Where(other => other != team)]))], fights);
        return [.. teams.Zip(wins).OrderByDescending(static one => one.Second)];
    }

    Lineup Improve(Lineup team, List<Lineup> others)
    {
        for (var best = Best([team], others, Proof).Wins; ;)
        {
            var exchanges = Enumerable.Range(0, rarities.Length).SelectMany(place => creatures.Where(creature => Suits(creature, place) && !team.Has(creature)).Select(creature => team.With(place, creature))).ToList();
            var glance = referees.Wins([.. exchanges.Select(one => new Trial(rank, one, others))], Glance);
            var promising = exchanges.Zip(glance).OrderByDescending(static one => one.Second).Take(Promising).Select(static one => one.First);
            var next = Best([Best([.. promising], others, Look).Team], others, Proof);
            if (next.Wins <= best + Better) return team;
            (team, best) = next;
        }
    }

    (Lineup Team, float Wins) Best(List<Lineup> teams, List<Lineup> others, int fights) =>
        teams.Zip(referees.Wins([.. teams.Select(team => new Trial(rank, team, others))], fights)).MaxBy(static one => one.Second);

    Lineup Draw()
    {
        var team = new Lineup([]);
        for (var place = 0; place < rarities.Length; place++)
        {
            var suitable = creatures.FindAll(creature => Suits(creature, place) && !team.Has(creature));
            team = new([.. team.Creatures, suitable[random.Next(suitable.Count)].Key]);
        }
        return team;
    }

    /// <summary>Legendary and mythic creatures shall be equally strong.</summary>
    bool Suits(TableCreatureData creature, int place) => (creature.rarity == Rarity.Mythic ? Rarity.Legendary : creature.rarity) == rarities[place];
}
