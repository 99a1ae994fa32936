/*
 * Checks the log from the calls on Log and EngineLog down to the files that LogManager writes.
 * Each test gets a temporary folder and a session with a fixed start time, so the file names are
 * known beforehand. Ordinary entries reach the file when they are saved, which Saved does before
 * reading, while engine errors, pausing and quitting save by themselves. Level, console output and
 * session are static state, so Dispose sets them back.
 */
using qo;

namespace Tests;

public sealed class LogTests : IDisposable
{
    static readonly DateTime Start = new(2024, 7, 1, 10, 0, 0);

    readonly string folder = Directory.CreateTempSubdirectory("log-").FullName;

    public LogTests()
    {
        qo.Log.SetLogLevel(qo.Log.LogLevel.Info);
        EngineLog.ToConsole = false;
        LogManager.Start(folder, Start);
    }

    public void Dispose()
    {
        qo.Log.SetLogLevel(qo.Log.LogLevel.Info);
        EngineLog.ToConsole = true;
        // Moves the log to its usual folder before the temporary one is deleted, so that later
        // entries don't go to a missing folder.
        LogManager.Start(DataFolder.File("Log"), DateTime.Now);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Saves what is pending and reads one file of the session; part is the suffix of a
    /// continuation such as "_1". A file that doesn't exist reads as empty text.
    /// </summary>
    string Saved(string part = "")
    {
        LogManager.SaveLogs(clearAfterSave: false);
        var path = $"{folder}/log_20240701_100000/log_20240701_100000{part}.txt";
        return File.Exists(path) ? File.ReadAllText(path) : "";
    }

    [Fact]
    public void TheLevelDecidesWhatIsWritten()
    {
        qo.Log.SetLogLevel(qo.Log.LogLevel.Warning);
        qo.Log.L("quiet");
        qo.Log.W("heard {0}", 1);
        qo.Log.SetLogLevel(qo.Log.LogLevel.None);
        qo.Log.E("quiet");
        // With the level at None, even an unhandled exception leaves no entry.
        LogManager.OnUnhandledException(new Exception("quiet"), true);

        var text = Saved();
        Assert.StartsWith("=== QUARN LOG FILE ===\nGenerated: ", text);
        Assert.Matches(@"\n\d{4}-\d\d-\d\d \d\d:\d\d:\d\d\.\d{3} \[WARNING\] heard 1\n$", text);
        Assert.DoesNotContain("quiet", text);
    }

    [Fact]
    public void ALineIsInTheFileOnceHoweverOftenItIsSaved()
    {
        qo.Log.L("first");
        Saved();
        qo.Log.L("second");
        // Saved was called between the two entries and is called again here with clearAfterSave
        // false, so a save must add just what is new.
        var lines = Saved().Split('\n');
        Assert.Single(lines, line => line.EndsWith("first"));
        Assert.Single(lines, line => line.EndsWith("second"));
    }

    [Fact]
    public void WrongFormatsAreTold()
    {
        // The format asks for two arguments and gets one: the call doesn't throw but logs the
        // format itself as an error.
        qo.Log.E("{0} {1}", 1);
        qo.Log.L("text", []);
        var text = Saved();
        Assert.Contains("[ERROR] Log format error: {0} {1}\n", text);
        Assert.Contains("[ERROR] DO NOT USE Log.L(format, args) without arguments. Use Log.L(message) instead.\n", text);
    }

    [Fact]
    public void ErrorsOfTheEngineAreSavedAtOnce()
    {
        EngineLog.Warning("quiet");
        EngineLog.Error("broken picture");
        EngineLog.Exception(new InvalidOperationException("no such clip"), "Door");
        // Read without calling Saved, so the entries must have been written when the errors were
        // raised. Single also checks that there is one file.
        var text = File.ReadAllText(Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Single());
        Assert.Contains("[QUARN-ERROR]\nMessage: broken picture\nStackTrace:\n", text);
        Assert.Contains("[QUARN-EXCEPTION]\nMessage: InvalidOperationException in Door: no such clip\n" + new string('=', 50), text);
        Assert.DoesNotContain("quiet", text);
    }

    [Fact]
    public void WhatGoesWrongForHoursDoesNotFillTheDisk()
    {
        // The same message ten times in a row is written once.
        for (var i = 0; i < 10; i++) EngineLog.Error("broken picture");
        Assert.Single(Saved().Split('\n'), line => line == "Message: broken picture");

        // The leading number makes each message different, so the check for repeats doesn't apply.
        // About 20 MiB are sent, and the files together must stay between 5 and 16 MiB.
        for (var i = 0; i < 20; i++) EngineLog.Error(i + new string('x', 1 << 20));
        var files = Directory.GetFiles(folder, "log_*.txt", SearchOption.AllDirectories);
        Assert.InRange(files.Sum(file => new FileInfo(file).Length), 5 << 20, 16 << 20);
    }

    [Fact]
    public void AGameThatIsPutAsideSavesItsLog()
    {
        Loop.Start();
        SceneObject.Create("Log", new SynchronizeManager());
        // Pausing reaches the log through SynchronizeManager, which is why it was placed in the
        // scene above.
        Loop.Pause(true);
        var text = File.ReadAllText(Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Single());
        Assert.EndsWith("[INFO] Application paused - saving logs\n", text);
        // Starts the shared loop over, as this test leaves it paused.
        Loop.Start();
    }

    /// <summary>The game, and other programs on the framework. Their scenes come and go, and the log stays.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AProgramLeavesItsLogWhenItEnds(bool isGame)
    {
        Loop.Start();
        if (isGame) App.Begin();
        else KFramework.Start();
        EngineLog.Error("broken picture");
        // An empty scene replaces the running one, so whatever saves the log at the end must
        // survive the change.
        Scenes.Register("Next", static () => []);
        Scenes.Load("Next");
        Loop.Run(0.2f);
        Loop.Quit();
        // The frame after Quit lets the program end and write its last line.
        Loop.RunFrame();
        var text = File.ReadAllText(Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Single());
        Assert.Contains("Message: broken picture\n", text);
        Assert.EndsWith("[INFO] Application quitting - saving logs\n", text);
        Loop.Start();
    }

    [Fact]
    public void ALongSessionGoesOnInAnotherFile()
    {
        // A single line of 2097152 characters fills the first file, so the next entry opens part
        // 1, whose header names the file before it.
        qo.Log.L(new string('x', 2097152));
        qo.Log.L("after");
        Assert.EndsWith("x\n", Saved());
        Assert.Matches(@"(?s)^=== LOG FILE PART 1 ===.*Previous file: log_20240701_100000\.txt.*=== Continued from log_20240701_100000\.txt ===\n.*after\n$", Saved("_1"));
        Assert.Contains("MaxFileCount=2", File.ReadAllText(folder + "/sessions.meta"));
    }

    [Fact]
    public void TheEleventhSessionRemovesTheOldest()
    {
        // A folder that no session made, named by a tampered list.
        Directory.CreateDirectory(folder + "/keep");
        // Neither entry is a session's own folder name, so trimming old sessions must leave "keep"
        // alone, although its start time makes it the oldest in the list.
        File.WriteAllText(folder + "/sessions.meta", "[SESSION]\nSessionId=keep\nStartTime=2000-01-01 00:00:00\n[SESSION]\nSessionId=../keep\nStartTime=2000-01-01 00:00:00\n");
        for (var day = 0; day < 11; day++)
        {
            // Eleven sessions on successive days, each saved so that its folder exists. The first
            // day shares its start with the constructor's session.
            LogManager.Start(folder, Start.AddDays(day));
            qo.Log.L("day");
            LogManager.SaveLogs(clearAfterSave: true);
        }
        var left = Directory.GetDirectories(folder).Select(Path.GetFileName).Order().ToArray();
        // Ten sessions and "keep" make eleven. After sorting, "keep" comes first and the second
        // day's session follows, as the first day's is gone.
        Assert.Equal(11, left.Length);
        Assert.Equal(("keep", "log_20240702_100000"), (left[0], left[1]));
        Assert.Contains("Total Sessions: 10\n", File.ReadAllText(folder + "/sessions.meta"));
    }
}
