using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace Tools.Battles;

/// <summary>A program runs one fight at a time, so this one starts others of its kind and hands them the fights.</summary>
sealed class Referees : IDisposable
{
    /// <summary>How a referee's answer begins.</summary>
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

    /// <summary>What a referee does until nobody asks any more. It reads the first seed, how many fights to run, and who fights.</summary>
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
