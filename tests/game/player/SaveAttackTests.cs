using Newtonsoft.Json.Linq;
using Vantor;

namespace Tests;

/// <summary>
/// Damages the save in one place after the other and starts the game with it. Whatever happens, nothing is lost without a word.
/// <c>SAVE_ATTACKS=3000 ./test SaveAttack</c> tries that many places in place of a few, other ones each time.
/// </summary>
public class SaveAttackTests : PlayerTests
{
    const int Few = 40, Checksum = 32;

    static readonly string SaveFile = DataFolder.File("user.dat");
    static readonly int attacks = int.TryParse(Environment.GetEnvironmentVariable("SAVE_ATTACKS"), out var many) ? many : Few;

    readonly Random random = new(attacks == Few ? 7 : Environment.TickCount);
    readonly byte[] file, copy;
    readonly JObject present, before;

    public SaveAttackTests()
    {
        NewPlayer.PlayForAWhile();
        (copy, before) = Saved();
        User.Creature.Add("Creature_10002");
        User.Currency.Gold.Add(7);
        (file, present) = Saved();
    }

    [Fact]
    public void AChangedByteIsNoticed() => Attack(static (save, place, random) => save[place] ^= (byte)random.Next(1, 256));

    /// <summary>As a disk returns a part that was never written.</summary>
    [Fact]
    public void AnEmptyStretchIsNoticed() => Attack(static (save, place, random) => save.AsSpan(place, Math.Min(random.Next(1, 4096), save.Length - place)).Clear());

    [Fact]
    public void AMissingEndIsNoticed()
    {
        for (var i = 0; i < attacks; i++)
        {
            var length = random.Next(file.Length);
            var told = StartWith(file[..length], copy);
            Assert.True(length >= file.Length - Checksum || told is not null, $"cut after {length} bytes");
            AssertNothingIsLost($"cut after {length} bytes");
        }
    }

    /// <summary>Saves of developers and of older games have no checksum, so a changed value is none the wiser. But no name and no record gets lost.</summary>
    [Fact]
    public void WithoutAChecksumTheGameStartsAllTheSame()
    {
        for (var i = 0; i < attacks; i++)
        {
            var damaged = file[..^Checksum];
            var place = random.Next(damaged.Length);
            damaged[place] ^= (byte)random.Next(1, 256);
            if (StartWith(damaged, copy[..^Checksum]) is not null) AssertNothingIsLost($"byte {place}");
            Assert.InRange(User.Creature.GetOwnCreatureCount(), 2, 3);
            Assert.Equal((1, 1), (User.Artifact.GetDatas(ArtifactPartType.All).Count, User.Mail.GetMailDatas().Count));
        }
    }

    void Attack(Action<byte[], int, Random> damage)
    {
        for (var i = 0; i < attacks; i++)
        {
            var damaged = (byte[])file.Clone();
            var place = random.Next(file.Length);
            damage(damaged, place, random);
            if (damaged.SequenceEqual(file)) continue;
            Assert.True(StartWith(damaged, copy) is not null, $"byte {place} changed without a word");
            AssertNothingIsLost($"byte {place}");
        }
    }

    /// <summary>Each part is as it was saved last, or once before that.</summary>
    void AssertNothingIsLost(string why)
    {
        var known = Known();
        foreach (var (part, content) in known)
            Assert.True(JToken.DeepEquals(content, present[part]) || JToken.DeepEquals(content, before[part]), $"{why}: {part} is {content}");
    }

    /// <summary>The file, and all that the game knows after a start with it.</summary>
    static (byte[] File, JObject Known) Saved()
    {
        User.Save();
        WriteBehind.Finish();
        var content = File.ReadAllBytes(SaveFile);
        StartWith(content, null);
        return (content, Known());
    }

    /// <summary>Answers what the player is told.</summary>
    static string StartWith(byte[] content, byte[] copyContent)
    {
        LocalSaveFile.DeleteFile(SaveFile);
        File.WriteAllBytes(SaveFile, content);
        if (copyContent is not null) File.WriteAllBytes(SaveFile + ".copy", copyContent);
        DataManager.Instance.Initialize();
        foreach (var kept in Directory.GetFiles(DataFolder.Path, "user.dat*.damaged*")) File.Delete(kept);
        return SaveTrouble.Found;
    }

    static JObject Known()
    {
        User.Account.Statistics.logins = 0;
        return SaveContainer.ReadTree(DataManager.UserData.ToJson());
    }

    public override void Dispose()
    {
        LocalSaveFile.DeleteFile(SaveFile);
        base.Dispose();
    }
}
