/*
 * Runs the built sheet tools as a process of their own on a copy of the sheets, then reads the
 * files they leave. One test adds a creature and compares each file with the sheets it was copied
 * from, the other recalculates stats. The copy has to be made before the tool runs, as the tool
 * writes into the folder it is given.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

/// <summary>"./sheets new" on a copy of the sheets.</summary>
public sealed class NewCreatureTests : IClassFixture<GameTables>, IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("Pipwit")]
    [InlineData("Fernip")]
    [InlineData("Nimbulong")]
    public void FillsReservedRowsOnly(string like)
    {
        CopySheets();
        var number = new Sheets(folder).Tabs.Find(tab => tab.Name == "Creature").Rows.First(row => row.IsReserved).Key["Creature_".Length..];

        Run("new", number, "like", like, folder, "Testle/시험이");

        // Lines are compared in pairs, so a row put in between would shift the rest and fail. A
        // changed line must have been a bare key with the creature's number, or the text of its
        // first form.
        foreach (var file in Directory.GetFiles(folder))
            foreach (var (before, after) in File.ReadLines(Path.Combine(GameTables.Sheets, Path.GetFileName(file))).Zip(File.ReadLines(file)).Where(lines => lines.First != lines.Second))
                Assert.True(!before.Contains(',') && before.Contains(number) || before.StartsWith($"Localize_CreatureEvo_{number}_1,"), $"{before} became {after}");
        foreach (var rule in new[] { "CellsFitTheirTypes", "KeysAreUnique", "LinksLeadToRows", "NamedTextsFollowTheirRows" }) Assert.Empty(ContentRule.All[rule].Run(new Sheets(folder)));
        // This problem is wanted: the tool leaves the names of new skills to be written by hand.
        Assert.Contains(ContentRule.All["TextsInUseAreWritten"].Run(new Sheets(folder)), problem => problem.Contains($"Localize_SkillName_Skill_{number}11"));
    }

    [Fact]
    public void AscensionsFollowFromTheFirstRow()
    {
        CopySheets();
        var stats = Path.Combine(folder, "CreatureStat.csv");
        // The group holds the first five cells, up to the name, and the three numbers after them
        // are replaced.
        File.WriteAllText(stats, Regex.Replace(File.ReadAllText(stats), "(CreatureStat_10035_0,.*?,0,10035,.*?),.*?,.*?,.*?,", "$1,1000,50.5,200,"));

        Run("stats", "Pipwit", folder);

        // The sixth ascension has 1.36 times the first row: 1000 gives 1360, 200 gives 272, and
        // 50.5 gives 68.68, rounded to 68.7.
        Assert.Contains("CreatureStat_10035_6,100356,6,10035,삐롱이,1360,68.7,272,", File.ReadAllText(stats));
    }

    void CopySheets()
    {
        foreach (var file in Directory.GetFiles(GameTables.Sheets, "*.csv")) File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    static void Run(params string[] words)
    {
        var tools = Path.Combine(GameTables.Sheets, "..", "..", "tools", "bin", "Release", "net10.0", "vantor-tools.dll");
        using var process = Process.Start(new ProcessStartInfo("dotnet", [tools, .. words]) { RedirectStandardOutput = true });
        // Reading comes before waiting, as a tool blocked on a full pipe would never exit.
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
    }
}
