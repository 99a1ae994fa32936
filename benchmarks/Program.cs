/*
 * Picks its work from the arguments. The first modes each do one piece of work in a process that
 * the figures start and time or read, so they return before the list of figures is built. With the
 * word for a single figure, the program writes its bare number for the parent process. Otherwise
 * it goes through the list and prints a line for each figure named, or for all when there are no
 * arguments.
 */
using System.Globalization;
using Benchmarks;

if (args is [BareWindow.Argument])
{
    BareWindow.ShowOneFrame();
    return 0;
}

// Writes milliseconds and megabytes on one line, which the parent splits at the space: other
// output here would break its parsing.
if (args is [TableLoad.Argument])
{
    await TableLoad.LoadOnce();
    return 0;
}

if (args is [FirstFrame.Argument]) return FirstFrame.Show();

if (args is [LobbyStart.Argument, var players]) return LobbyStart.Play(players);

var figures = new Figure[]
{
    new("sprites", Sprites.Measure, "frame rate of 5,000 sprites of the scene tree ÷ that of the same quads drawn bare (0.8 or more)"),
    new("idle-bytes", IdleBytes.Measure, "bytes allocated in a frame of a settled scene (0)"),
    new("skeletons", SkeletonSteps.Measure, "time to move on and draw 40 creatures ÷ that to move them on unseen (50 or more)"),
    new("tables-ms", TableLoad.Milliseconds, "milliseconds to load all tables at the start (100 or less)"),
    new("tables-mb", TableLoad.Megabytes, "megabytes that they take"),
    new("first-frame", FirstFrame.Measure, "time from the start of the program to its first frame ÷ that of a bare window (2 or less)"),
    new("lobby", LobbyStart.Measure, "time from the start of the program to a new player's lobby ÷ that of a bare window (3.3 or less)"),
    new("screens", Screens.Measure, "frames of 1/60 second that the slowest screen takes to open again with full bags (0.4 or less)") { Alone = true },
    new("save", SaveTime.Measure, "time for which a save with full storage holds up its frame ÷ that to make its text alone (1.2 or less)"),
    new("battle-speed", Battles.Speed, "game seconds fought in a second by five against five without a window (500 or more)") { Alone = true },
    new("battle-bytes", Battles.Bytes, "bytes allocated in a frame of a running fight, on average (below 256)") { Alone = true },
    new("battle-growth", Battles.Growth, "time of a frame with 40 units ÷ that with 10 (6 or less)") { Alone = true },
    new("field", Fields.Measure, "time of a frame of a field on which everybody walks ÷ that of five against five (1 or less)") { Alone = true },
    new("field-bytes", Fields.Bytes, "bytes allocated in such a frame, on average (512 or less)") { Alone = true },
    new("fields-mb", Fields.Megabytes, "megabytes that the game holds after ten fields (40 or less)") { Alone = true },
};

// Measures here even what is marked Alone, since handing it to yet another process would never
// end.
if (args is [OwnProcess.Argument, var wanted])
{
    // An unknown name throws in First, so the parent sees a failing exit code instead of a number.
    Console.WriteLine(figures.First(figure => figure.Name == wanted).Measure().ToString(CultureInfo.InvariantCulture));
    return 0;
}

foreach (var figure in figures)
{
    // A name that no figure has is passed over silently, and the order is the list's, not that of
    // the arguments.
    if (args.Length > 0 && !args.Contains(figure.Name)) continue;
    var value = figure.Alone ? OwnProcess.Measure(figure.Name) : figure.Measure();
    Console.WriteLine(FormattableString.Invariant($"{figure.Name} {value:0.##} {figure.What}"));
}
return 0;

/// <param name="What">With what it should be.</param>
record Figure(string Name, Func<double> Measure, string What)
{
    /// <summary>In a process of its own.</summary>
    public bool Alone { get; init; }
}
