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

    public ServiceSaveTests()
    {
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
        Assert.Equal(expected, Restarted());
        Assert.Equal("what?", File.ReadAllText(FileOf(file + ".damaged1")));
    }

    [Fact]
    public void AfterAFailedWriteItIsTriedAgain()
    {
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
        Loop.Start();
        Assert.Equal("last", Restarted());
    }

    [Fact]
    public void FilesCantMakeJustAnyObject()
    {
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
