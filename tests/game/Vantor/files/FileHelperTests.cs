/*
 * Checks saving objects as text files, packing and unpacking archives, and storing dates as JSON.
 * The file tests work on real files below a temporary folder. xUnit makes a new instance for each
 * test and disposes it afterwards, so no test sees the files of another.
 */
using System.IO.Compression;
using Vantor;

namespace Tests;

public sealed class FileHelperTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("files-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void AnObjectComesBackAsItsOwnClassAlone()
    {
        Assert.False(IOHelper.LoadFile(folder, "stage1", out List<string> _));
        // The string looks like a date on purpose: it has to come back letter for letter and not
        // be parsed and reformatted on the way.
        IOHelper.SaveFile(folder, "stage1", new List<string> { "2024-07-01T00:00:00Z" });
        Assert.True(IOHelper.LoadFile(folder + "/stage1.txt", out List<string> list));
        Assert.Equal(["2024-07-01T00:00:00Z"], list);
        // The class is checked on loading, so a list of strings is refused as a list of objects,
        // even though each element would fit.
        Assert.Throws<InvalidDataException>(() => IOHelper.LoadFile(folder, "stage1", out List<object> _));
    }

    [Fact]
    public void AnArchiveUnpacksInsideItsFolderOnly()
    {
        Directory.CreateDirectory(folder + "/source/below");
        File.WriteAllText(folder + "/source/a.txt", "a");
        File.WriteAllText(folder + "/source/below/b.txt", "b");
        ZipHelper.Zip(folder + "/good.zip", folder + "/source");
        ZipHelper.UnZip(folder + "/good.zip", folder + "/target");
        // Only the file directly in the source folder arrives; the folder below it does not.
        Assert.Equal(["a.txt"], Directory.GetFileSystemEntries(folder + "/target").Select(Path.GetFileName));

        // The entry's name leads one level up, so plain joining of paths would write beside the
        // target folder. UnZip must throw and leave nothing there.
        using (var zip = ZipFile.Open(folder + "/bad.zip", ZipArchiveMode.Create)) zip.CreateEntry("../outside.txt");
        Assert.ThrowsAny<IOException>(() => ZipHelper.UnZip(folder + "/bad.zip", folder + "/target"));
        Assert.False(File.Exists(folder + "/outside.txt"));
    }

    [Fact]
    public void ADateIsStoredAsItsTicks()
    {
        SerializeDateTime date = new DateTime(2024, 7, 1);
        var text = JsonConvertHelper.SerializeObject(date);
        Assert.Equal("{\"Ticks\":638553888000000000}", text);
        Assert.Equal(TimeSpan.Zero, JsonConvertHelper.DeserializeObject<SerializeDateTime>(text) - date);
        // One day of ticks is 2 January of year 1, and that calendar starts on a Monday.
        Assert.Equal(DayOfWeek.Tuesday, new SerializeDateTime(TimeSpan.TicksPerDay).DayOfWeek);
    }
}
