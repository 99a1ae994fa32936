using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>Looks for five who are too good together: exchanges one after the other and keeps whoever brings more wins against teams that are as rare.</summary>
sealed class Teams(int rank)
{
    /// <summary>How often a team fights: at a glance, at a second look, and in the end.</summary>
    const int Glance = 20, Look = 100, Proof = 400;
    /// <summary>After so many draws a team may do without somebody in front: perhaps nobody is as rare.</summary>
    const int Patience = 50;

    readonly List<TableCreatureData> creatures = [.. Fighters.All.OrderByDescending(static creature => creature.rarity)];

    public static void Search(int rank) => new Teams(rank).Search();

    /// <summary>Begins with the rarest.</summary>
    void Search()
    {
        var team = creatures.Take(FightCommands.TeamSize).ToArray();
        var best = Wins(team, Look);
        for (var (place, kept) = (0, 0); kept < team.Length; place = (place + 1) % team.Length, kept++)
            foreach (var creature in creatures.Except(team).ToList())
            {
                var changed = team.ToArray();
                changed[place] = creature;
                if (Wins(changed, Glance) < best || Wins(changed, Look) is var wins && wins <= best) continue;
                (team, best, kept) = (changed, wins, -1);
                Console.WriteLine($"{best:P0} {NamesOf(team)}");
            }
        Console.WriteLine($"The best that was found, {NamesOf(team)}, wins {Wins(team, Proof, from: Look):P0} of {Proof} other fights.");
    }

    float Wins(IReadOnlyList<TableCreatureData> team, int fights, int from = 0) => (float)Enumerable.Range(from, fights).Count(seed => Beats(team, seed)) / fights;

    /// <summary>They change sides after each fight: when two are ready at the same moment, the one on the left is first.</summary>
    bool Beats(IReadOnlyList<TableCreatureData> team, int seed)
    {
        var (own, others) = (Grow(team), Grow(Peers(team, new Random(seed))));
        return seed % 2 == 0 ? Arena.Fight(own, others, seed).Winner == Team.Player1 : Arena.Fight(others, own, seed).Winner == Team.Player2;
    }

    /// <summary>Others who are as rare, with somebody to stand in front, as players choose them.</summary>
    List<TableCreatureData> Peers(IReadOnlyList<TableCreatureData> team, Random random)
    {
        for (var draws = 1; ; draws++)
        {
            var peers = team.GroupBy(WorthOf).SelectMany(group => creatures.Where(creature => WorthOf(creature) == group.Key).OrderBy(_ => random.Next()).Take(group.Count())).ToList();
            if (draws == Patience || peers.Count(static creature => creature.role == RoleType.Defence) is 1 or 2) return peers;
        }
    }

    /// <summary>Legendary and mythic creatures shall be equally strong.</summary>
    static Rarity WorthOf(TableCreatureData creature) => creature.rarity == Rarity.Mythic ? Rarity.Legendary : creature.rarity;

    IEnumerable<UnitInfo> Grow(IEnumerable<TableCreatureData> team) => Fighters.LineUp(team.Select(creature => Fighters.Grown(creature, rank)));

    static string NamesOf(IEnumerable<TableCreatureData> team) => string.Join(',', team.Select(static creature => Fighters.NameOf(creature.Key)));
}
