/*
 * Checks what the sheet tools write for new creatures, new fields, stats and merged tables. The
 * constructor copies sheets and maps into a temporary folder for each test case, Run starts the
 * built tools on it as a process, and the test then reads the files again through Sheets or as
 * text. Sheets reads what is on the disk, so it has to be created anew after a run to show what
 * the tool wrote.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

/// <summary>What "./sheets" fills in, on a copy of the sheets.</summary>
public sealed class NewRowsTests : IClassFixture<GameTables>, IDisposable
{
    /// <summary>
    /// These must find nothing after a run. TextsInUseAreWritten is not among them, because new
    /// rows are expected to leave texts unwritten.
    /// </summary>
    static readonly string[] rules = ["CellsFitTheirTypes", "KeysAreUnique", "LinksLeadToRows", "NamedTextsFollowTheirRows"];

    readonly string content = Directory.CreateTempSubdirectory().FullName;
    readonly string folder;

    /// <summary>
    /// The maps lie beside the sheets as in the real content, since the tool is given only the
    /// sheets folder and has to find MapData from there.
    /// </summary>
    public NewRowsTests()
    {
        folder = Directory.CreateDirectory(Path.Combine(content, "sheets")).FullName;
        var maps = Directory.CreateDirectory(Path.Combine(content, "MapData")).FullName;
        foreach (var file in Directory.GetFiles(GameTables.Sheets, "*.csv")) File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        foreach (var file in Directory.GetFiles(Path.Combine(GameTables.Sheets, "..", "MapData"))) File.Copy(file, Path.Combine(maps, Path.GetFileName(file)));
    }

    public void Dispose() => Directory.Delete(content, recursive: true);

    /// <summary>
    /// Each creature to copy from is a case with a fresh folder, so each run finds the same first
    /// reserved row.
    /// </summary>
    [Theory]
    [InlineData("Pipwit")]
    [InlineData("Fernip")]
    [InlineData("Nimbulong")]
    public void ACreatureFillsItsReservedRowsOnly(string like)
    {
        var number = new Sheets(folder).Tabs.Find(tab => tab.Name == "Creature").Rows.First(row => row.IsReserved).Key["Creature_".Length..];

        Run("new", number, "like", like, folder, "Testle/시험이");

        // Apart from reserved rows and the text of the first form, a line may change if it now has
        // the new creature's item at the end of a quoted list. The quote after the number makes
        // sure that it is the last entry.
        foreach (var file in Directory.GetFiles(folder))
            foreach (var (before, after) in File.ReadLines(Path.Combine(GameTables.Sheets, Path.GetFileName(file))).Zip(File.ReadLines(file)).Where(lines => lines.First != lines.Second))
                Assert.True(!before.Contains(',') && before.Contains(number) || before.StartsWith($"Localize_CreatureEvo_{number}_1,") || after.Contains($"Item_Creature_{number}\""), $"{before} became {after}");
        foreach (var rule in rules) Assert.Empty(ContentRule.All[rule].Run(new Sheets(folder)));
        Assert.Contains(ContentRule.All["TextsInUseAreWritten"].Run(new Sheets(folder)), problem => problem.Contains($"Localize_SkillName_Skill_{number}11"));
    }

    [Fact]
    public void ACreatureHasAFormForEachName()
    {
        var number = new Sheets(folder).Tabs.Find(tab => tab.Name == "Creature").Rows.First(row => row.IsReserved).Key["Creature_".Length..];

        Run("new", number, "like", "Fernip", folder, "Testle/시험이", "Testow/시험보", "Testalon/시험왕");

        var sheets = new Sheets(folder);
        foreach (var rule in rules) Assert.Empty(ContentRule.All[rule].Run(sheets));
        // The forms are in the order of the names, so the last name ends up in the last row of the
        // file.
        Assert.Contains("Testalon", File.ReadLines(Path.Combine(folder, "CreatureEvo.csv")).Last());
        // One unwritten lore text for each of the three names shows that each form has a row that
        // uses one.
        Assert.Equal(3, ContentRule.All["TextsInUseAreWritten"].Run(sheets).Count(problem => problem.Contains($"Localize_Lore_{number}_")));
    }

    [Fact]
    public void AFieldHasPeopleBattlesAndMapsOfItsOwn()
    {
        // Field_0105050 is the tenth field of area 5.
        var row = new Sheets(folder).Tabs.Find(tab => tab.Name == "Field").Rows.Last(row => row.IsReserved).Key;
        // Takes the area and the field within it from the key. Field_0105050 gives "05" and 50,
        // and (50 - 1) % 10 + 1 is 10, so the code is 0510. Without taking 1 off and adding it
        // again, the tenth field would become 00.
        var code = $"{row[8..10]}{(int.Parse(row[10..]) - 1) % 10 + 1:00}";

        Run("new-field", code, "like", "0202", "Testland", folder);

        var sheets = new Sheets(folder);
        foreach (var rule in rules) Assert.Empty(ContentRule.All[rule].Run(sheets));
        Assert.False(sheets.Find("Field", row).IsReserved);
        Assert.False(sheets.Find("FieldStage", $"FieldStage_{code}01").IsReserved);
        var map = File.ReadAllText(Path.Combine(content, "MapData", "Field_Testland.json"));
        Assert.Contains($"FieldObject_{code}01", map);
        // Objects that kept the number of the field copied from would belong to that field and not
        // to the new one.
        Assert.DoesNotContain("FieldObject_0202", map);
    }

    [Fact]
    public void AscensionsFollowFromTheFirstRow()
    {
        var stats = Path.Combine(folder, "CreatureStat.csv");
        // The lazy groups stop at the next comma and don't cross a line end, so only the row of
        // ascension 0 gets the three round numbers.
        File.WriteAllText(stats, Regex.Replace(File.ReadAllText(stats), "(CreatureStat_10035_0,.*?,0,10035,.*?),.*?,.*?,.*?,", "$1,1000,50.5,200,"));

        Run("stats", "Pipwit", folder);

        // Each number is 1.36 times that of ascension 0, with 68.68 rounded to one decimal.
        Assert.Contains("CreatureStat_10035_6,100356,6,10035,삐롱이,1360,68.7,272,", File.ReadAllText(stats));
    }

    /// <summary>One has filled in A and added D, the other B and E; both changed the list of C.</summary>
    [Fact]
    public void NeighboursMayChangeAtTheSameTime()
    {
        const string Header = "DB_FIELD_NAMES,text,number,items\nDB_FIELD_TYPES,string,int,list_ref_Item\n";
        // The order is what the tool expects: the common ancestor, the two changed sides, and the
        // path for the result, which doesn't exist yet.
        string[] sides =
        [
            Write("before", "A\nB\nC,x,1,\"I,J\"\n"),
            Write("ours", "A,a\nB\nC,x,2,\"I,J,K\"\nD,d\n"),
            Write("theirs", "A\nB,b\nC,y,1,\"J,L\"\nE,\"e, e\"\n"),
            Path.Combine(content, "joined"),
        ];

        Run(["merge", "Test", .. sides]);

        Assert.Equal(Header + "A,a\nB,b\nC,y,2,\"J,K,L\"\nD,d\nE,\"e, e\"\n", File.ReadAllText(sides[^1]));

        string Write(string name, string rows)
        {
            var path = Path.Combine(content, name);
            File.WriteAllText(path, Header + rows);
            return path;
        }
    }

    /// <summary>
    /// Needs the tools built in Release beforehand, as it starts their dll and doesn't build it.
    /// Each word is passed as an argument of its own, so paths with spaces need no quotes.
    /// </summary>
    static void Run(params string[] words)
    {
        var tools = Path.Combine(GameTables.Sheets, "..", "..", "tools", "bin", "Release", "net10.0", "vantor-tools.dll");
        using var process = Process.Start(new ProcessStartInfo("dotnet", [tools, .. words]) { RedirectStandardOutput = true });
        // The output is thrown away but has to be drained first, or a tool with much to say would
        // block and WaitForExit would wait forever.
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
    }
}
