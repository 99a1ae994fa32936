namespace Tools.Battles;

/// <summary>
/// Looks for five who are too good together. Each team is chosen as a careful player would: one creature after the other is
/// exchanged for somebody as rare, as long as that brings more wins. Whoever comes later knows all teams before and looks for an answer to them.
/// </summary>
sealed class Teams(int rank, Referees referees)
{
    /// <summary>How often a team fights: at a glance, at a second look, and in the end.</summary>
    const int Glance = 16, Look = 75, Proof = 200;
    const int Strangers = 12, First = 3, Careful = 8, Finalists = 5;
    /// <summary>How many exchanges get a second look.</summary>
    const int Promising = 6;
    /// <summary>Fewer wins more than this are luck.</summary>
    const float Better = 0.01f;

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
            var (answer, wins) = Improve(Draw(), careful.Count < First ? strangers : careful);
            if (careful.Contains(answer)) continue;
            Console.WriteLine($"found: {answer}, wins {wins:P0} against {(careful.Count < First ? "strangers" : "all above")}");
            careful.Add(answer);
        }

        while (careful.Count > Finalists) careful.Remove(Compare(careful, Look)[^1].Team);
        Console.WriteLine("The best of them, against each other:");
        foreach (var (team, wins) in Compare(careful, Proof)) Console.WriteLine($"{wins:P0} {team}");
    }

    Lineup Draw() => Lineup.Draw(random, rarities);

    /// <summary>How often each of them beats the others, the best one first.</summary>
    List<(Lineup Team, float Wins)> Compare(List<Lineup> teams, int fights) =>
        Order(teams, team => [.. teams.Where(other => other != team)], fights);

    (Lineup Team, float Wins) Improve(Lineup team, List<Lineup> others)
    {
        for (var best = Try([team], Proof)[0]; ;)
        {
            var promising = Try([.. best.Team.Exchanges()], Glance).Take(Promising).Select(static one => one.Team);
            var next = Try([Try([.. promising], Look)[0].Team], Proof)[0];
            if (next.Wins <= best.Wins + Better) return best;
            best = next;
        }

        List<(Lineup Team, float Wins)> Try(List<Lineup> teams, int fights) => Order(teams, _ => others, fights);
    }

    List<(Lineup Team, float Wins)> Order(List<Lineup> teams, Func<Lineup, List<Lineup>> others, int fights)
    {
        var wins = referees.Wins([.. teams.Select(team => new Trial(rank, team, others(team)))], fights);
        return [.. teams.Zip(wins).OrderByDescending(static one => one.Second)];
    }
}
