using Benchmarks;

if (args is [BareWindow.Argument])
{
    BareWindow.ShowOneFrame();
    return 0;
}

if (args is [TableLoad.Argument])
{
    await TableLoad.LoadOnce();
    return 0;
}

if (args is [LobbyStart.Argument, var players]) return LobbyStart.Play(players);

var all = new (string Name, Func<double> Measure, string What)[]
{
    ("sprites", Sprites.Measure, "frame rate of 5,000 sprites of the scene tree ÷ that of the same quads drawn bare (0.8 or more)"),
    ("idle-bytes", IdleBytes.Measure, "bytes allocated in a frame of a settled scene (0)"),
    ("skeletons", SkeletonSteps.Measure, "time to move on and draw 40 creatures ÷ that to move them on unseen (50 or more)"),
    ("tables-ms", TableLoad.Milliseconds, "milliseconds to load all tables at the start (100 or less)"),
    ("tables-mb", TableLoad.Megabytes, "megabytes that they take"),
    ("first-frame", FirstFrame.Measure, "time from the start of the program to its first frame ÷ that of a bare window (2 or less)"),
    ("lobby", LobbyStart.Measure, "time from the start of the program to a new player's lobby ÷ that of a bare window (4 or less)"),
    ("screens", Screens.Measure, "frames of 1/60 second that the slowest screen takes to open again with full bags (1 or less)"),
    ("save", SaveTime.Measure, "time for which a save with full storage holds up its frame ÷ that to make its text alone (1.2 or less)"),
    ("battle-speed", Battles.Speed, "game seconds fought in a second by five against five without a window (500 or more)"),
    ("battle-bytes", Battles.Bytes, "bytes allocated in a frame of a running fight, on average (below 256)"),
    ("battle-growth", Battles.Growth, "time of a frame with 40 units ÷ that with 10 (6 or less)"),
    ("field", Fields.Measure, "time of a frame of a field on which everybody walks ÷ that of five against five (1 or less)"),
    ("field-bytes", Fields.Bytes, "bytes allocated in such a frame, on average (512 or less)"),
};
foreach (var (name, measure, what) in all)
    if (args.Length == 0 || args.Contains(name)) Console.WriteLine(FormattableString.Invariant($"{name} {measure():0.##} {what}"));
return 0;
