/*
 * Checks what the debug helpers leave for a reader: the text of log lines, the frames of a call
 * stack and a circle that removes itself. The class is ILoggable so that it can log under its own
 * prefix.
 */
namespace Tests;

public sealed class ConsoleLineTests : WorldTests, ILoggable
{
    public string LogPrefix() => "<me>";

    [Fact]
    public void LinesSayWhatTheyAreAbout()
    {
        using var log = new HeardLog(isProvoked: true);
        // Without arguments the text isn't formatted, so its braces survive.
        LogEx.W(global::Log.Shop, "no {stock}");
        LogEx.E(global::Log.to, "{0} left", 2);
        this.I("here");
        SceneObject.Create("Door").logL("opens");
        Assert.Equal(["Warning: [Shop] no {stock}", "Error: 2 left", "Info: <me> here", "Info: [Door] opens"], log.Lines);
    }

    [Fact]
    public void TheCallersAreNamedWithoutTheOperationItself()
    {
        var stack = Dbg.GetCallStackInfo(0, 3).Split('\n');
        Assert.Equal(3, stack.Length);
        Assert.Contains(nameof(TheCallersAreNamedWithoutTheOperationItself), stack[0]);
    }

    [Fact]
    public void ACircleIsSeenForItsTime()
    {
        UtilDebug.DrawCircle(Vector3.Zero, 2, Color.White, 4, 1);
        var line = World.Find<LineRenderer>();
        // Four segments take five points, and point 1 lies at the full radius of 2 on X.
        Assert.Equal((5, 2f), (line.Points.Count, line.Points[1].X));
        Loop.Run(0.9f);
        Assert.NotNull(World.Find<LineRenderer>());
        Loop.Run(0.2f);
        Assert.Null(World.Find<LineRenderer>());
    }
}
