/*
 * Covers the user's artifact collection: marks on new stones, repair of owners after loading,
 * lookup by part, set bonuses and selling prices. Add creates a Rare stone and stores it in
 * User.Artifact, which the tests then query directly or through Logic.Artifact. Expected bonuses
 * and prices are worked out from the table rows, so they follow changes in the tables.
 */
namespace Tests;

public class UserArtifactTests : PlayerTests
{
    static ArtifactData Add(ArtifactPartType part, ArtifactSetType set = ArtifactSetType.ATK, TribeType tribe = TribeType.None)
    {
        var artifact = Logic.Artifact.CreateArtifact(part, set, tribe, Rarity.Rare, 0, 2).CreateMainOption();
        User.Artifact.Add(artifact);
        return artifact;
    }

    /// <summary>
    /// Lists which of three filters report something new, in a fixed order, so one string shows
    /// both what is marked and what is not.
    /// </summary>
    static string News() => string.Join(" ", new[] { ArtifactPartType.RuneStone, ArtifactPartType.Star, ArtifactPartType.All }.Where(User.Artifact.HasNewItemData));

    [Fact]
    public void NewStonesAreMarkedUntilTheyAreSeen()
    {
        var heart = Add(ArtifactPartType.Heart);
        var moon = Add(ArtifactPartType.Moon);
        Assert.Equal("RuneStone Star All", News());
        // The moon alone already made the Star filter report news, so that filter answers for more
        // than its own part. This call does tell the parts apart.
        Assert.True(User.Artifact.HasEquipableNewItem(ArtifactPartType.Moon, TribeType.None));
        Assert.False(User.Artifact.HasEquipableNewItem(ArtifactPartType.Sun, TribeType.None));

        User.Artifact.Remove(moon);
        User.Artifact.AllRemoveNewItem(ArtifactPartType.CrestStone);
        Assert.Equal("RuneStone All", News());

        // The mark on the heart has to survive saving, loading and Start, not just live in memory.
        var loaded = Reloaded(User.Artifact);
        loaded.Start();
        Assert.True(loaded.HasNewItemData(ArtifactPartType.RuneStone));

        User.Artifact.RemoveNewItem(heart);
        Assert.Equal("", News());
        Assert.False(heart.IsNew);
    }

    /// <summary>After a start with other tables than before, or with creatures from the copy of the save.</summary>
    [Fact]
    public void AStoneAndItsWearerAgree()
    {
        var (creature, other) = (User.Creature.Add("Creature_10006"), User.Creature.Add("Creature_10006"));
        // Three kinds of disagreement: "lost" has a part without a table row, "kept" sits in a
        // wrong slot and on two creatures while naming an unknown owner, and "free" names an owner
        // who does not wear it.
        creature.EquipArtifact(ArtifactPartType.Heart, "lost");
        creature.EquipArtifact(ArtifactPartType.Star, "kept");
        creature.EquipArtifact(ArtifactPartType.Oval, "kept");
        other.EquipArtifact(ArtifactPartType.Oval, "kept");
        var artifacts = JsonHelper.DeserializeObject<UserArtifact>("""
            {"artifacts":{"lost":{"Guid":"lost","PartKey":"gone","ownerGuid":"OWNER"},
            "kept":{"Guid":"kept","PartKey":"ArtifactParts_Oval","CategoryKey":"ArtifactCategory_00001","ownerGuid":"a creature that is gone"},
            "free":{"Guid":"free","PartKey":"ArtifactParts_Oval","CategoryKey":"ArtifactCategory_00001","ownerGuid":"OWNER"}}}
            """.Replace("OWNER", creature.Guid));
        SaveRepairs.Mend(artifacts);
        // Runs after Mend. One wearer keeps the oval in the Oval slot, the other slots are
        // cleared, and ownerGuid is rewritten to fit the slots, becoming empty for "free".
        artifacts.MatchWearers(User.Creature);
        Assert.Equal(new(ArtifactPartType.Oval, "kept"), Assert.Single(creature.equipArtifacts));
        Assert.Empty(other.equipArtifacts);
        Assert.Equal((creature.Guid, ""), (artifacts.GetData("kept").ownerGuid, artifacts.GetData("free").ownerGuid));
    }

    [Fact]
    public void StonesAreFoundByTheirPartsAndFamilies()
    {
        ArtifactData[] all = [Add(ArtifactPartType.Heart), Add(ArtifactPartType.Sun), Add(ArtifactPartType.Oval), Add(ArtifactPartType.Heart)];
        Assert.Equal([all[0], all[3]], User.Artifact.GetDatas(ArtifactPartType.Heart));
        Assert.Equal([all[0], all[2], all[3]], User.Artifact.GetDatas(ArtifactPartType.RuneStone));
        Assert.Equal(all[1].Guid, Assert.Single(User.Artifact.crestStone.Keys));
    }

    [Fact]
    public void EachWholeSetStrengthensItsWearer()
    {
        var category = Table.ArtifactCategory.GetData(ArtifactSetType.ATK, TribeType.None);
        var needed = category.setRequireCount;
        List<string> guids = [.. Enumerable.Range(0, needed * 2).Select(_ => Add(ArtifactPartType.Heart).Guid)];
        // A foreign stone between the others shows that the stones of a set need not be
        // neighbours.
        guids.Insert(1, Add(ArtifactPartType.Heart, ArtifactSetType.DEF).Guid);

        Assert.Equal([category.Key, category.Key], Logic.Artifact.FindCompleteSets(guids));
        // One stone fewer breaks the second set, so the key appears once instead of twice.
        Assert.Equal([category.Key], Logic.Artifact.FindCompleteSets(guids[..^1]));
        var bonus = Assert.Single(Logic.Artifact.GetSetsStatModifires(guids));
        // Two sets give two separate modifiers on the same stat, not one with a doubled value.
        Assert.Equal((Table.Option.GetData(category.setOption).target, 2, category.setOptionValue), (bonus.Key, bonus.Value.Count, bonus.Value[0].value));
    }

    /// <summary>The set makes rune stones worth more, crest stones not.</summary>
    [Theory]
    [InlineData(ArtifactPartType.Heart)]
    [InlineData(ArtifactPartType.Moon)]
    public void TheyAreWorthWhatTheyAreMadeOf(ArtifactPartType part)
    {
        var artifact = Add(part);
        // Only the rarity and rank part is truncated before the set's factor applies. With 10,
        // 2.5, 1.2 and a factor of 1.5 this is 10 + 3 = 13, then 19.5, which the cast turns into
        // 19.
        var sum = artifact.TableArtifactPartData.coefSell + MathF.Truncate(artifact.TableRarityData.coefArtifactSell + artifact.TableArtifactRankData.coefSell);
        var expected = (int)(part == ArtifactPartType.Moon ? sum : sum * artifact.TableArtifactCategoryData.coefSell);
        Assert.Equal(expected, Logic.Artifact.GetSellingPrice(artifact).price);
    }
}
