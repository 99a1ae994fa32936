/*
 * Fills a local cloud database with broken and usable records, lets the viewer list them and takes
 * over one of the saves. The database files are deleted before and after, since records left there
 * would join the list of the next run.
 */
using Devtools;
using Newtonsoft.Json.Linq;
using Vantor;

namespace Tests;

public class DatabaseViewerTests : PlayerTests
{
    public DatabaseViewerTests() => Forget();

    public override void Dispose()
    {
        base.Dispose();
        Forget();
    }

    static void Forget()
    {
        foreach (var file in Directory.GetFiles(DataFolder.Path, "cloud.db*")) File.Delete(file);
    }

    static void WaitUntil(Func<bool> condition)
    {
        // Gives up silently after ten seconds, so the assertion that follows has to notice a
        // condition that never came true.
        for (var end = DateTime.UtcNow.AddSeconds(10); !condition() && DateTime.UtcNow < end; Thread.Sleep(1)) Loop.RunFrame();
    }

    /// <summary>What others have written may be anything, and the people of the arena have no more than a battle needs. The chosen save is the player's from the next start on.</summary>
    [Fact]
    public void ASaveFromTheDatabaseTakesThePlaceOfTheOwn()
    {
        // Taken before the renaming, so the own save says "Olla" and "Pip" can only come from the
        // chosen record.
        var json = DataManager.UserData.ToJson();
        User.Account.Rename("Olla");
        User.Save();
        var cloud = FirebaseManager.Instance;
        cloud.Initialize();
        WaitUntil(() => cloud.IsInitialized);
        void Write(string user, JToken record) => cloud.Default.Store.Write("users/" + user, record);
        // The first four can't be used: plain text, broken JSON, an empty save, and an artifact
        // whose options are null. They must be left out without stopping the list.
        Write("a", "text");
        Write("b", new JObject { ["userData"] = "{nonsense" });
        Write("c", new JObject { ["userData"] = "" });
        Write("d", new JObject { ["userData"] = """{"UserArtifact":{"artifacts":{"a":{"PartKey":"ArtifactParts_Oval","CategoryKey":"ArtifactCategory_00001","m_SubOptions":null}}}}""" });
        Write("e", new JObject { ["userData"] = """{"UserAccount":{"UserId":"e","Nickname":"Pip","Level":3}}""" });
        // A compressed save is read as well as a plain one.
        Write("f", new JObject { ["userData"] = CompressUtility.Compress(json) });

        var viewer = new DatabaseViewer();
        new SceneObject { viewer }.Place();
        WaitUntil(() => viewer.m_PvPDatas.Count > 0);
        Assert.Equal(["e", "f"], viewer.m_PvPDatas.Select(player => player.userId));
        viewer.OnSelectClick(viewer.m_PvPDatas[0]);
        DataManager.Instance.Initialize();
        Assert.Equal(("Pip", 3, null), (User.Account.Nickname, User.Account.Level, SaveTrouble.Found));
        // The chosen record has no avatar, so loading must supply one.
        Assert.NotNull(User.Account.Avatar);
    }
}
