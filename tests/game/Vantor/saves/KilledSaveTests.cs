using System.Diagnostics;
using Vantor.Experimentals;

namespace Tests;

/// <summary>
/// Ends programs in the middle of their saves. The programs are this one again, with the path in their environment.
/// <c>SAVE_ATTACKS=500 ./test KilledSave</c> ends that many in place of a few.
/// </summary>
public class KilledSaveTests
{
    const string PathName = "SAVES_WITHOUT_END";
    const int Programs = 5;

    [Fact(Explicit = true)]
    public void SavesWithoutEnd()
    {
        if (Environment.GetEnvironmentVariable(PathName) is not { } path) return;
        // Long texts, made before: the program is nearly always in the middle of writing one.
        var saves = new[] { 6, 3, 5 }.Select(megabytes => $"{{\"much\":\"{new string('x', megabytes << 20)}\"}}").ToArray();
        for (var i = 0; ; i++) LocalSave.SaveDataWithoutValidation(path, "1.0", saves[i % saves.Length]);
    }

    [Fact]
    public void TheSaveLoadsWheneverTheProgramWasKilled()
    {
        var attacks = int.TryParse(Environment.GetEnvironmentVariable("SAVE_ATTACKS"), out var many) ? many : Programs;
        for (var ended = 0; ended < attacks; ended += Programs) KillAFew(ended);
    }

    /// <param name="later">Other moments each time, in milliseconds.</param>
    static void KillAFew(int later)
    {
        var folder = Directory.CreateTempSubdirectory("killed-").FullName;
        var programs = Enumerable.Range(0, Programs).Select(i => (Path: $"{folder}/{i}.dat", Process: Start($"{folder}/{i}.dat"))).ToArray();
        try
        {
            for (var i = 0; i < Programs; i++)
            {
                Assert.True(SpinWait.SpinUntil(() => File.Exists(programs[i].Path), 30_000));
                Thread.Sleep(5 + (later + i) * 3 % 100);
                programs[i].Process.Kill();
                programs[i].Process.WaitForExit();
                Assert.StartsWith("{\"much\"", LocalSave.LoadData(programs[i].Path));
            }
        }
        finally
        {
            foreach (var (_, process) in programs)
            {
                if (!process.HasExited) process.Kill();
                process.WaitForExit();
            }
            Directory.Delete(folder, recursive: true);
        }
    }

    // Who is killed deletes no folder of its own, so it gets that within the one of this test.
    static Process Start(string path) => Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["-explicit", "only", "-method", "*.SavesWithoutEnd"])
    {
        Environment = { [PathName] = path, ["TMPDIR"] = Path.GetDirectoryName(path), ["TMP"] = Path.GetDirectoryName(path) },
        RedirectStandardOutput = true,
    });
}
