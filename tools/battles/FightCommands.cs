/*
 * Reads the words of the command line and starts the matching kind of trial. Run opens the arena
 * first, since everything after it needs the loaded tables, then picks a case by the number and
 * content of the words. Compare and Fight run their battles here, one after another, and gather
 * them in a Tally; the larger searches get Referees through With. Seeds come from the loop
 * counters, which makes the choice of teams repeatable.
 */
using KOL.Vantor.Table;
using Tools.Diary;

namespace Tools.Battles;

/// <summary>What "./fights" does.</summary>
static class FightCommands
{
    public const int TeamSize = 5;
    const int Many = 600, Some = 200;

    const string Usage = """
        ./fights [RANK]                                 any creatures, to see who is too strong
        ./fights Fernip,Cindle Plimp,Truffo:3 [RANK]    two teams
        ./fights stages [DungeonStage_02]               all fields and dungeons, or some of them
        ./fights teams [RANK]                           looks for the five who are too good together
        ./fights even                                   who is stronger or weaker than others as rare
        ./fights diary [CREATURE] [DAYS] [LUCK]         a month of somebody who plays an hour a day
                                                        "ledger" adds who was in the team and what came in and went out,
                                                        "plan" how strong the opponents of the story should be
        ./fights fast ...                               the same at battle speed 2
        """;

    public static int Run(string sheets, string baked, string[] words)
    {
        Arena.Open(sheets, baked);
        // "fast" is taken off and the rest is read as usual, so "fast" alone compares teams of
        // rank 2.
        if (words is ["fast", .. var others]) (Arena.Speed, words) = (TimeScale.PresetSteps[^1], others);
        // The order matters: fixed words come before the patterns that take any text, or "teams 4"
        // would be read as two line-ups. A single word that is neither known nor a number ends in
        // the usage and exit code 2.
        switch (words)
        {
            case []: Compare(rank: 2); break;
            case ["help"]: Console.WriteLine(Usage); break;
            case ["stages"]: Stages.Fight(); break;
            case ["stages", var only]: Stages.Fight(only); break;
            case ["teams"]: With(static referees => new Teams(rank: 4, referees).Search()); break;
            case ["teams", var rank]: With(referees => new Teams(int.Parse(rank), referees).Search()); break;
            case ["even"]: With(static referees => new Evenness(referees).Measure()); break;
            case ["referee"]: Referees.Serve(); break;
            case ["diary", .. var wishes]: DiaryCommand.Run(wishes); break;
            case [var rank] when int.TryParse(rank, out var number): Compare(number); break;
            case [var left, var right]: Fight(left, right, rank: 2); break;
            case [var left, var right, var rank]: Fight(left, right, int.Parse(rank)); break;
            default: Console.Error.WriteLine(Usage); return 2;
        }
        return 0;
    }

    static void With(Action<Referees> work)
    {
        using var referees = new Referees();
        work(referees);
    }

    /// <summary>Any teams of that rank against each other, and against others that are further on.</summary>
    static void Compare(int rank)
    {
        var creatures = Fighters.All;
        // Grown without a level takes half of this one, which is why the report below names last /
        // 2.
        var last = Table.CreatureRank.GetData(rank).maxLevel;
        var (even, older) = (new Tally(), new Tally());
        for (var seed = 0; seed < Many; seed++)
        {
            // Two seeds per fight, so no two teams share one: fight 3 draws with 6 and 7.
            var (left, right) = (Draw(creatures, seed * 2), Draw(creatures, seed * 2 + 1));
            even.Add(Arena.Fight(Team(left, creature => Fighters.Grown(creature, rank)), Team(right, creature => Fighters.Grown(creature, rank)), seed));
            if (seed >= Some) continue;
            // The same teams and seed as in the even fight, and the same ascension. Only the level
            // of the left side differs, so the gap between the two percentages comes from that.
            older.Add(Arena.Fight(Team(left, creature => Fighters.Grown(creature, rank, last, rank - 1)), Team(right, creature => Fighters.Grown(creature, rank)), seed));
        }
        even.WriteCreatures();
        Console.WriteLine($"Rank {rank}, level {last / 2}: {even.Lengths}.");
        Console.WriteLine(FormattableString.Invariant($"The left side wins {even.LeftWins:P0}, and {older.LeftWins:P0} when it has level {last}."));
    }

    /// <summary>Two teams that somebody has chosen. They change sides after each fight.</summary>
    static void Fight(string left, string right, int rank)
    {
        var tally = new Tally();
        var wins = 0;
        for (var seed = 0; seed < Some; seed++)
        {
            // Built anew for each fight, so every fight has its own units. The rank counts only
            // for names that don't bring one, as "Truffo:3" does.
            var sides = new[] { left, right }.Select(names => Fighters.LineUp(names.Split(',').Select(name => Fighters.Parse(name, rank)))).ToArray();
            var swapped = seed % 2;
            var outcome = Arena.Fight(sides[swapped], sides[1 - swapped], seed);
            tally.Add(outcome);
            // In odd fights the first team stands on the right and so wins as Player2. A fight
            // that took too long has no winner and counts as not won. The type needs global::
            // because the method Team hides it here.
            if (outcome.Winner == (swapped == 0 ? global::Team.Player1 : global::Team.Player2)) wins++;
        }
        tally.WriteCreatures();
        // Whole numbers round down: 133 wins of 200 are shown as 66 %.
        Console.WriteLine($"{left} won {wins * 100 / Some} % of {tally.Lengths}.");
    }

    static List<TableCreatureData> Draw(List<TableCreatureData> creatures, int seed)
    {
        // A generator of its own makes the team depend on nothing but the seed and the order of
        // the creatures. Sorting by random keys shuffles them, so none is taken twice.
        var random = new Random(seed);
        return [.. creatures.OrderBy(_ => random.Next()).Take(TeamSize)];
    }

    static IEnumerable<UnitInfo> Team(List<TableCreatureData> creatures, Func<TableCreatureData, UnitInfo> grow) => Fighters.LineUp(creatures.Select(grow));
}
