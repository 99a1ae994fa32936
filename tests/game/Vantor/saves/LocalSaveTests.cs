/*
 * Checks the save file: its bytes, loading, the copy of an earlier save, and files held open by
 * others. The tests share one file name, so Dispose deletes the data after each of them and the
 * next starts without a save.
 */
using Vantor.Experimentals;

namespace Tests;

public sealed class LocalSaveTests : IDisposable
{
    readonly LocalSave save = new("save-tests.dat", "1.0.3", false);

    class Player
    {
        public string name;
        public int level;
    }

    public void Dispose() => save.DeleteData();

    [Fact]
    public void TheFormOfTheFileIsFixed()
    {
        save.SaveFile("{}");
        // 05 is the length of the version, whose five characters follow; after a zero byte, 02 is
        // the length of the text "{}".
        Assert.Equal("05312E302E3300027B7D", Convert.ToHexString(File.ReadAllBytes(save.fullPath)));
        save.SaveFile("{\"a\":\"" + new string('x', 192) + "\"}");
        // The text has 6 + 192 + 2 = 200 bytes. Lengths are written seven bits at a time, low bits
        // first: 200 is 72 + 128, so C8 (72 with the continuation bit) and then 01.
        Assert.Equal("C801", Convert.ToHexString(File.ReadAllBytes(save.fullPath)[7..9]));
        Assert.Equal("1.0.3", save.LoadVersion());
    }

    [Fact]
    public void WhatWasSavedIsLoaded()
    {
        Assert.Null(save.Load<Player>());
        string handed = null;
        // The name looks like a time, and must come back as the same characters instead of being
        // parsed and written anew.
        save.Save(new Player { name = "2024-07-01T10:00:00.100Z", level = 7 }, json => handed = json);

        var loaded = save.Load<Player>(out var version, out var text);
        Assert.Equal(("2024-07-01T10:00:00.100Z", 7, "1.0.3"), (loaded.name, loaded.level, version));
        Assert.Equal(handed, text);
    }

    /// <summary>Older versions of the game wrote over the longer file and left its end.</summary>
    [Fact]
    public void BytesAfterTheSaveDontCount()
    {
        save.SaveFile("{ \"level\": 7 }");
        File.AppendAllText(save.fullPath, "\"rest\"}");
        Assert.Equal("{\"level\":7}", LocalSave.LoadData(save.fullPath));
    }

    [Fact]
    public void SaveDataNeedsASave()
    {
        LocalSave.SaveData(save.fullPath, "2", "{}");
        // SaveData writes only over an existing file, so nothing was created here.
        // SaveDataWithoutValidation makes the file that lets the next SaveData through.
        Assert.False(save.Open());
        LocalSave.SaveDataWithoutValidation(save.fullPath, "2", "{}");
        LocalSave.SaveData(save.fullPath, "3", "{}");
        Assert.Equal("3", save.LoadVersion());
    }

    [Fact]
    public void TheCopyIsTheLatestSaveThatCouldBeRead()
    {
        save.SaveFile(new Player { level = 1 });
        // Saving level 2 makes level 1 the copy.
        save.SaveFile(new Player { level = 2 });

        // A disc fault, then a save over it: the copy must not become the damaged file.
        File.WriteAllBytes(save.fullPath, new byte[500]);
        Assert.ThrowsAny<Exception>(() => save.Load<Player>());
        save.SaveFile(new Player { level = 3 });
        Assert.True(save.TakeCopyBack());
        Assert.Equal(1, save.Load<Player>().level);
        // Taking the copy back uses it up.
        Assert.False(save.TakeCopyBack());

        save.SaveFile(new Player { level = 4 });
        // Deleting removes the copy as well, which the save of level 4 had just made.
        save.DeleteData();
        Assert.False(save.TakeCopyBack());
    }

    /// <summary>Virus scanners, indexers and backups open new files for a moment. Windows lets nobody else in meanwhile.</summary>
    [Fact]
    public void NothingIsLostBesideSomebodyWhoLooksAtTheFiles()
    {
        save.SaveFile(new Player { level = 1 });
        // Each look begins right before an operation on the file, which therefore has to wait or
        // try again. The last one meets the deletion in Dispose.
        LookAt(save.fullPath);
        save.SaveFile(new Player { level = 2 });
        LookAt(save.fullPath);
        Assert.Equal(2, save.Load<Player>().level);
        LookAt(save.fullPath);
        Assert.True(save.TakeCopyBack());
        Assert.Equal(1, save.Load<Player>().level);
        LookAt(save.fullPath);
    }

    static void LookAt(string path)
    {
        // The file stays locked for about 100 milliseconds while the caller goes on at once.
        var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None);
        Task.Delay(100).ContinueWith(_ => file.Dispose());
    }
}
