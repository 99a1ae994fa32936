/*
 * Checks that saved records survive restarts, damage, renamed files and changes of encryption.
 * Save only notes a record, and the next frame writes it, so Write does both. Restarted runs
 * LocalSaveManager.OnInit again, which makes the manager read the folder as a new start would.
 * Between the two, tests put files of their own into the folder, among them the main file, its
 * backup and the meta file that notes which records are encrypted.
 */
using Newtonsoft.Json.Linq;
using qo.Service.LocalSave;
using Sample;

namespace Tests;

public class ServiceSaveTests : ServiceTests
{
    readonly string folder;

    public class Diary : LocalSave<Diary>
    {
        public string Page { get; set; }
        public object Guest { get; set; }
        [Newtonsoft.Json.JsonIgnore] public override bool UseDefaultSerializerSetting { get; set; } = true;
    }

    public class Stranger;

    /// <summary>
    /// Shop and Arena each hold a class named State, and Door and Fridge each a Note, so two
    /// records compete for one short file name.
    /// </summary>
    public static class Shop
    {
        public class State : LocalSave<State>
        {
            public int Sold { get; set; }
            public int Bought { get; set; }
            public int Open { get; set; }
            public int Closed { get; set; }
            public int Robbed { get; set; }
            [Newtonsoft.Json.JsonIgnore] public override bool IsEncrypt => true;
        }
    }

    public static class Arena
    {
        public class State : LocalSave<State>
        {
            public int Rank { get; set; }
        }
    }

    public static class Door
    {
        public class Note : LocalSave<Note>
        {
            public string Text { get; set; }
            /// <summary>
            /// This follows the configuration at each call, so a test can lock the record between
            /// two starts; Fridge.Note has no such rule of its own.
            /// </summary>
            [Newtonsoft.Json.JsonIgnore] public override bool IsEncrypt => !Config.ReadableSaves;
        }
    }

    public static class Fridge
    {
        public class Note : LocalSave<Note>
        {
            public string Text { get; set; }
        }
    }

    public ServiceSaveTests()
    {
        // The order matters: the device is set before the manager starts, and the folder is asked
        // for only after that.
        client.UseOwnDevice();
        Await(LocalSaveManager.OnInit());
        folder = LocalSaveManager.GetDefaultPath();
    }

    [Fact]
    public void WhatWasSavedIsThereAtTheNextStart()
    {
        Write("first");
        Write("second");
        Assert.DoesNotContain("second", File.ReadAllText(FileOf("Diary.sav")));
        Assert.Equal("second", Restarted());
        Diary.Delete();
        // Deletion shows at once in what Load returns, but the files, backups in subfolders
        // included, are looked for only after a frame has run.
        Assert.Null(Diary.Load().Page);
        Loop.RunFrame();
        Assert.Null(Restarted());
        Assert.Empty(Directory.GetFiles(folder, "Diary*", SearchOption.AllDirectories));
    }

    [Fact]
    public void NothingOfADeletedRecordStaysBesideANewOne()
    {
        Write("first");
        Diary.Delete();
        Write("second");
        // With the new file damaged, a backup left from the deleted record would bring back
        // "first"; null shows that none was left.
        File.WriteAllText(FileOf("Diary.sav"), "what?");
        Assert.Null(Restarted());
    }

    [Theory]
    [InlineData("Diary.sav", "first")]
    [InlineData("LocalSaveMeta.meta", "second")]
    public void ADamagedFileIsSetAsideAndTheOneBeforeItRead(string file, string expected)
    {
        Write("first");
        Write("second");
        File.WriteAllText(FileOf(file), "what?");
        Assert.Equal(expected, Restarted());
        // The second start has to give the same answer from what the first one repaired. A damaged
        // Diary falls back to the save before it, while damaged meta data costs no record. The bad
        // file is kept under another name.
        Assert.Equal(expected, Restarted());
        Assert.Equal("what?", File.ReadAllText(FileOf(file + ".damaged1")));
    }

    [Fact]
    public void RecordsOfOneNameLeaveEachOtherAlone()
    {
        new Shop.State { Sold = 3 }.Save();
        new Arena.State { Rank = 5 }.Save();
        Loop.RunFrame();
        Restarted();
        Assert.Equal((3, 5), (Shop.State.Load().Sold, Arena.State.Load().Rank));
    }

    /// <summary>In an earlier version it was the only one of its name, and readable.</summary>
    [Theory]
    [InlineData("""{"Sold":3}""", 3, 0)]
    [InlineData("""{"Sold":3}""", 3, 5)]
    [InlineData("""{"Rank":5}""", 0, 5)]
    [InlineData("what?", 3, 0)]
    public void ASecondRecordOfTheNameLeavesTheFirstItsFile(string file, int sold, int rank)
    {
        Config.ReadableSaves = true;
        File.WriteAllText(FileOf("State.sav"), file);
        File.WriteAllText(FileOf("_AutoBackup/State.bak"), """{"Sold":3}""");
        File.WriteAllText(FileOf("LocalSaveMeta.meta"), """{"isEncrypt":{"State":false}}""");
        // Only in the case with both numbers does Arena already have a file under its full name.
        // Otherwise the members in State.sav decide whose it is, and if that is unreadable the
        // backup does, which is why "what?" still gives Sold 3.
        if (sold > 0 && rank > 0) File.WriteAllText(FileOf(typeof(Arena.State).FullName + ".sav"), """{"Rank":5}""");
        Restarted();
        Assert.Equal((sold, rank), (Shop.State.Load().Sold, Arena.State.Load().Rank));
        // The frame and the second start show that the decision holds once files have been
        // written.
        Loop.RunFrame();
        Restarted();
        Assert.Equal((sold, rank), (Shop.State.Load().Sold, Arena.State.Load().Rank));
    }

    /// <summary>Nothing is saved between the update that brings the second one and that which locks the first.</summary>
    [Fact]
    public void AFileThatFitsTwoRecordsAlikeIsThereForBoth()
    {
        Config.ReadableSaves = true;
        File.WriteAllText(FileOf("Note.sav"), """{"Text":"milk"}""");
        File.WriteAllText(FileOf("LocalSaveMeta.meta"), """{"isEncrypt":{"Note":false}}""");
        Restarted();
        // Both classes have just a Text, so the content can't tell whose file it is and both get
        // it.
        Assert.Equal(("milk", "milk"), (Door.Note.Load().Text, Fridge.Note.Load().Text));
        Config.ReadableSaves = false;
        Restarted();
        Assert.Equal(("milk", "milk"), (Door.Note.Load().Text, Fridge.Note.Load().Text));
    }

    /// <summary>It may come back, and insist on being locked.</summary>
    [Fact]
    public void HowAFileWasWrittenIsKnownAlsoWhileTheTitleHasNoSuchRecord()
    {
        Config.ReadableSaves = true;
        File.WriteAllText(FileOf("LocalSaveMeta.meta"), """{"isEncrypt":{"Gone":false}}""");
        Restarted();
        // Saving the diary makes the manager write its meta data again, and the entry for a record
        // without a class has to survive that.
        Write("first");
        Assert.False((bool)JObject.Parse(File.ReadAllText(FileOf("LocalSaveMeta.meta")))["isEncrypt"]["Gone"]);
    }

    /// <summary>There was another one in an earlier version, and may be in a later one.</summary>
    [Fact]
    public void ARecordWhoseFileHasTheWholeNameKeepsIt()
    {
        Write("first");
        var whole = FileOf(typeof(Diary).FullName + ".sav");
        File.Move(FileOf("Diary.sav"), whole);
        Assert.Equal("first", Restarted());
        // The next save goes to the file with the full name as well; a new Diary.sav beside it
        // would leave two versions of one record.
        Write("second");
        Assert.Equal("second", Restarted());
        Assert.Equal((true, false), (File.Exists(whole), File.Exists(FileOf("Diary.sav"))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATitleMayBeginToLockItsFilesOrStopIt(bool wereReadable)
    {
        Config.ReadableSaves = wereReadable;
        Write("first");
        Assert.Equal(wereReadable, File.ReadAllText(FileOf("Diary.sav")).Contains("first"));
        // The file is still in the old form when the setting changes, so reading has to go by how
        // it was written and not by the present setting.
        Config.ReadableSaves = !wereReadable;
        Assert.Equal("first", Restarted());
    }

    [Fact]
    public void LoginsAreLockedAlsoWhenAnEarlierVersionLeftThemReadable()
    {
        Config.ReadableSaves = true;
        new AccountLoginData { ProviderAccessToken = "token" }.Save();
        Loop.RunFrame();
        Assert.DoesNotContain("token", File.ReadAllText(FileOf("AccountLoginData.sav")));

        // Forges what an earlier version left: a readable file, and meta data saying so. After a
        // start, a load and a frame no copy may hold the token, backups included.
        File.WriteAllText(FileOf("AccountLoginData.sav"), """{"ProviderAccessToken":"token"}""");
        var meta = JObject.Parse(File.ReadAllText(FileOf("LocalSaveMeta.meta")));
        meta["isEncrypt"]["AccountLoginData"] = false;
        File.WriteAllText(FileOf("LocalSaveMeta.meta"), meta.ToString());
        Restarted();
        Assert.Equal("token", AccountLoginData.Load().ProviderAccessToken);
        Loop.RunFrame();
        Assert.DoesNotContain("token", string.Concat(Directory.GetFiles(folder, "AccountLoginData*", SearchOption.AllDirectories).Select(File.ReadAllText)));
    }

    static SampleServiceConfig Config => (SampleServiceConfig)client.GetClientServiceConfig();

    [Fact]
    public void AfterAFailedWriteItIsTriedAgain()
    {
        // A folder of the same name makes the write fail. Save isn't called again after it is
        // deleted, so the later write has to come from the manager itself.
        Directory.CreateDirectory(FileOf("Diary.sav"));
        Write("first");
        Assert.Contains("파일 저장 중 오류 발생", Logged());
        Assert.DoesNotContain(SampleClient.GameProvisioning.Environments.DeviceId, Logged());
        Directory.Delete(FileOf("Diary.sav"));
        Loop.Run(6, 0.5f);
        Assert.Equal("first", Restarted());
    }

    [Fact]
    public void WhatWasSavedInTheLastFrameIsWrittenAtTheEnd()
    {
        new Diary { Page = "last" }.Save();
        // No frame runs after Save, so the record can't have been written in the usual way.
        Loop.Start();
        Assert.Equal("last", Restarted());
    }

    [Fact]
    public void FilesCantMakeJustAnyObject()
    {
        // Guest is declared as object, so the file has to name the class. A request may be named;
        // Stranger is refused both when it is written and when such a name is read.
        new Diary { Guest = new KOL.Auth.LogoutRequest() }.Save();
        Loop.RunFrame();
        Restarted();
        Assert.IsType<KOL.Auth.LogoutRequest>(Diary.Load().Guest);
        new Diary { Guest = new Stranger() }.Save();
        Loop.RunFrame();
        Assert.Contains("neither a record nor a request nor a command", Logged());
        Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => new ShortNames().BindToType(null, typeof(Stranger).AssemblyQualifiedName));
    }

    void Write(string page)
    {
        new Diary { Page = page }.Save();
        Loop.RunFrame();
    }

    static string Restarted()
    {
        Await(LocalSaveManager.OnInit());
        return Diary.Load().Page;
    }

    string FileOf(string name) => Path.Combine(folder, name);
}
