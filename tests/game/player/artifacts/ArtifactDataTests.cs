/*
 * Follows one Rare artifact through upgrades, its stat modifiers and a JSON round trip. The
 * constructor builds a new artifact for each test, because xUnit creates a new instance of the
 * class every time. The tests then change it only through its own methods and compare it with its
 * table rows.
 */
using Newtonsoft.Json;

namespace Tests;

public class ArtifactDataTests
{
    readonly ArtifactData artifact;

    public ArtifactDataTests()
    {
        UtilRandom.Initialize();
        artifact = ArtifactData.Create("ArtifactParts_Oval", Logic.Artifact.CreateCategoryKey(ArtifactSetType.HP, TribeType.None), Rarity.Rare, 3);
    }

    [Fact]
    public void UpgradesImproveOptionsAndThenBringNewOnes()
    {
        var options = artifact.SubOptions.Count;
        Assert.Equal(artifact.TableRarityData.artifactSubOptionCount, options);

        while (!artifact.IsMaxLevel())
        {
            var improved = artifact.SubOptions.Values.Sum(option => option.UpgradeCount);
            var before = artifact.SubOptions.Count;
            artifact.Upgrade();

            var gained = artifact.SubOptions.Count - before;
            var better = artifact.SubOptions.Values.Sum(option => option.UpgradeCount) - improved;
            var isNew = artifact.Level > artifact.TableRarityData.artifactUpgradeLimitLv;
            // The level row is that of the level just reached. Without isRoll nothing changes;
            // with it, one upgrade count rises by 1 up to artifactUpgradeLimitLv, and above that
            // one option is added whose own count is 0.
            Assert.Equal(artifact.TableArtifactLevelData.isRoll ? isNew ? (1, 0) : (0, 1) : (0, 0), (gained, better));
        }
        Assert.DoesNotContain(artifact.MainOption.OptionKey, artifact.SubOptions.Keys);
    }

    [Fact]
    public void WearersGetWhatItGivesNow()
    {
        var before = Sum(artifact.GetStatModifiers());
        // The same object comes back while nothing changes, so Upgrade has to make the next call
        // build a new one.
        Assert.Same(artifact.GetStatModifiers(), artifact.GetStatModifiers());

        artifact.Upgrade();

        Assert.True(Sum(artifact.GetStatModifiers()) > before);
        Assert.Equal(1 + artifact.SubOptions.Count, artifact.GetStatModifiers().Sum(stat => stat.Value.Count));
    }

    [Fact]
    public void SurvivesASave()
    {
        artifact.Equip("somebody");
        for (var i = 0; i < 8; i++) artifact.Upgrade();

        var loaded = JsonConvert.DeserializeObject<ArtifactData>(JsonConvert.SerializeObject(artifact));

        Assert.Equal((artifact.Guid, artifact.ownerGuid, artifact.Level, artifact.Rank), (loaded.Guid, loaded.ownerGuid, loaded.Level, loaded.Rank));
        Assert.Equal(artifact.MainOption.OptionKey, loaded.MainOption.OptionKey);
        // Tiers are joined into text because tuples would compare two lists by reference, not by
        // content.
        Assert.Equal(artifact.SubOptions.Select(option => (option.Key, string.Join(",", option.Value.OptionTier))), loaded.SubOptions.Select(option => (option.Key, string.Join(",", option.Value.OptionTier))));
    }

    static float Sum(StatModifiers<StatType> modifiers) => modifiers.Sum(stat => stat.Value.Sum(modifier => modifier.value));
}
