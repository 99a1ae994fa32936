using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>Some creatures by their keys.</summary>
sealed record Lineup(string[] Creatures)
{
    const char Comma = ',';

    public static Lineup Parse(string keys) => new(keys.Split(Comma));

    public bool Has(TableCreatureData creature) => Creatures.Contains(creature.Key);

    public Lineup With(int place, TableCreatureData creature) => new([.. Creatures[..place], creature.Key, .. Creatures[(place + 1)..]]);

    public string Keys => string.Join(Comma, Creatures);

    public IEnumerable<UnitInfo> Grow(int rank) => Fighters.LineUp(Creatures.Select(key => Fighters.Grown(Table.Creature.GetData(key), rank)));

    public bool Equals(Lineup? other) => other is not null && Creatures.ToHashSet().SetEquals(other.Creatures);

    public override int GetHashCode() => Creatures.Sum(static key => key.GetHashCode());

    public override string ToString() => string.Join(Comma, Creatures.Select(Fighters.NameOf));
}

/// <summary>A team that fights others in turn.</summary>
sealed record Trial(int Rank, Lineup Team, IReadOnlyList<Lineup> Others)
{
    public static Trial Parse(string[] words) => new(int.Parse(words[0]), Lineup.Parse(words[1]), [.. words[2..].Select(Lineup.Parse)]);

    public override string ToString() => string.Join(' ', [Rank.ToString(), Team.Keys, .. Others.Select(static other => other.Keys)]);

    /// <summary>They change sides after each fight: when two are ready at the same moment, the one on the left is first.</summary>
    public bool Wins(int seed)
    {
        var (own, others) = (Team.Grow(Rank), Others[seed / 2 % Others.Count].Grow(Rank));
        return seed % 2 == 0 ? Arena.Fight(own, others, seed).Winner == global::Team.Player1 : Arena.Fight(others, own, seed).Winner == global::Team.Player2;
    }
}

/// <summary>A program runs one fight at a time, so this one starts others of its kind and hands them the fights.</summary>
sealed class Referees : IDisposable
{
    /// <summary>Read from a referee: how many fights it shall run, from which seed, and who fights.</summary>
    const string Answer = "wins ";

    readonly List<Process> all = [];
    readonly BlockingCollection<Process> free = [];

    public Referees()
    {
        for (var i = 0; i < Environment.ProcessorCount; i++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!, [.. Environment.GetCommandLineArgs()[..4], .. Arena.Speed > 1 ? (string[])["fast"] : [], "referee"]) { RedirectStandardInput = true, RedirectStandardOutput = true };
            all.Add(Process.Start(start)!);
        }
        all.ForEach(free.Add);
    }

    /// <summary>What a referee does until nobody asks any more.</summary>
    public static void Serve()
    {
        while (Console.In.ReadLine()?.Split(' ') is [var from, var fights, .. var trial])
        {
            var who = Trial.Parse(trial);
            Console.WriteLine(Answer + Enumerable.Range(int.Parse(from), int.Parse(fights)).Count(who.Wins));
        }
    }

    /// <summary>The share of fights that each of them wins.</summary>
    public float[] Wins(IReadOnlyList<Trial> trials, int fights)
    {
        const int Piece = 25;
        var wins = new int[trials.Count];
        var pieces = trials.SelectMany((trial, i) => Enumerable.Range(0, (fights + Piece - 1) / Piece).Select(piece => (trial, i, from: piece * Piece)));
        Parallel.ForEach(pieces, new ParallelOptions { MaxDegreeOfParallelism = all.Count }, piece =>
        {
            var referee = free.Take();
            Interlocked.Add(ref wins[piece.i], Ask(referee, piece.from, Math.Min(Piece, fights - piece.from), piece.trial));
            free.Add(referee);
        });
        return [.. wins.Select(won => (float)won / fights)];
    }

    public void Dispose()
    {
        foreach (var referee in all) referee.StandardInput.Close();
    }

    static int Ask(Process referee, int from, int fights, Trial trial)
    {
        referee.StandardInput.WriteLine($"{from} {fights} {trial}");
        // Fights may print something of their own before.
        while (referee.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith(Answer)) return int.Parse(line[Answer.Length..], CultureInfo.InvariantCulture);
        throw new InvalidOperationException("A program that ran fights has ended too early; what it said stands above.");
    }
}
