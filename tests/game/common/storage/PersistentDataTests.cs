/*
 * Checks that PersistentDataManager saves objects as JSON files by name, loads them again and
 * copes with damaged files and with names that are paths. The tests look into the same folder as
 * the manager, so its path has to agree with Folder.
 */
namespace Tests;

public sealed class PersistentDataTests : IDisposable
{
    static readonly PersistentDataManager Data = PersistentDataManager.Instance;
    static string Folder => DataFolder.Path + "/Simulator";

    class Setup
    {
        /// <summary>
        /// The default entry would show up in front of "a" and "b" if loading added to the list
        /// instead of replacing it.
        /// </summary>
        public List<string> creatures = ["default"];
    }

    public PersistentDataTests()
    {
        EngineLog.ToConsole = false;
        Data.DeleteAll();
        // The tests write and list files here directly, so the folder must exist even after
        // everything was deleted.
        Directory.CreateDirectory(Folder);
    }

    public void Dispose() => EngineLog.ToConsole = true;

    [Fact]
    public void WhatIsReadReplacesWhatANewObjectHolds()
    {
        Data.Save("first", new Setup { creatures = ["a", "b"] });
        Assert.Equal(["a", "b"], Data.Load<Setup>("first").creatures);
        Data.Delete("first");
        Assert.Null(Data.Load<Setup>("first"));
    }

    [Fact]
    public void ADamagedFileIsSetAsideNotLost()
    {
        File.WriteAllText(Folder + "/bad.json", "{\"creatures\": 5}");
        Assert.Null(Data.Load<Setup>("bad"));
        Assert.False(File.Exists(Folder + "/bad.json"));
        // The one file left has another name but the same text, so it can still be recovered.
        Assert.Equal("{\"creatures\": 5}", File.ReadAllText(Assert.Single(Directory.GetFiles(Folder))));
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    public void NamesStayInsideTheFolder(string name)
    {
        // This is where the file would land if the name were joined to the folder as it stands.
        var outside = Path.Combine(Folder, name + ".json");
        Data.Save(name, new Setup());
        Assert.False(File.Exists(outside));
        Assert.Empty(Directory.GetFiles(Folder));
    }
}
