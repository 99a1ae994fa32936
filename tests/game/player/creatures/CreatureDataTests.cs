/*
 * Tests a single creature's data: starting rank and lock, innate skills, its name and the hash of
 * its artifacts. Most cases build a CreatureData directly, without adding it to the user, and call
 * Start where skills are needed. The artifact case also uses User.Artifact, since the creature is
 * given only a Guid.
 */
namespace Tests;

public class CreatureDataTests : PlayerTests
{
    [Theory]
    [InlineData("Creature_10032", Rarity.Common, 1, false)]
    [InlineData("Creature_10006", Rarity.Rare, 3, false)]
    [InlineData("Creature_10011", Rarity.Epic, 4, true)]
    public void TheRarestAreLockedAndStartHigher(string key, Rarity rarity, int rank, bool isLocked)
    {
        var creature = new CreatureData(key);
        Assert.Equal((rarity, rank, isLocked), (creature.Rarity, creature.RankUp.Level, creature.IsLock));
    }

    [Fact]
    public void ItKnowsItsInnateSkillsOnce()
    {
        var creature = new CreatureData("Creature_10006");
        creature.Start();
        // A second Start must not add the innate skills again or raise their levels.
        creature.Start();
        Assert.Equal([1, 1, 1, 0, 0], creature.SkillLevels);
        Assert.True(creature.CanAnySkillLevelUp());
        Assert.False(creature.IsSkillLvMaxAll());
    }

    /// <summary>As if the game had lost two that it had when the creature was saved.</summary>
    [Fact]
    public void WhatItLearntOfASkillThatIsGoneIsNotLost()
    {
        var creature = new CreatureData("Creature_10006");
        creature.Start();
        var skills = creature.TableCreatureData.skills;
        creature.FindSkill(skills[1]).AddLevel(2);
        // Renames the skill that was raised to level 3 and appends one more unknown entry to the
        // end of the saved list.
        var saved = JsonHelper.SerializeObject(creature).Replace(skills[1], "gone").Replace("],\"SkillTypeNoti", ",{\"Level\":4,\"Key\":\"gone too\"}],\"SkillTypeNoti");
        var loaded = JsonHelper.DeserializeObject<CreatureData>(saved);
        loaded.FitTables();
        Assert.Equal(skills, loaded.SkillDatas.Select(static skill => skill.Key));
        // FitTables puts the proper key back in its place and keeps level 3, while the surplus
        // entry with level 4 is dropped.
        Assert.Equal([1, 3, 1, 0, 0], loaded.SkillLevels);
    }

    [Fact]
    public void WithoutANameOfItsOwnItHasThatOfItsForm()
    {
        var creature = new CreatureData("Creature_10006");
        var form = creature.Name;
        creature.Rename("Flo");
        Assert.Equal("Flo", creature.Name);
        // An empty name removes the creature's own one, so Name falls back to that of its form.
        creature.Rename("");
        Assert.Equal((form, false), (creature.Name, string.IsNullOrEmpty(form)));
    }

    [Fact]
    public void ItsArtifactsLeaveAFingerprint()
    {
        var creature = new CreatureData("Creature_10006");
        var artifact = Logic.Artifact.CreateRandomArtifact();
        User.Artifact.Add(artifact);
        // Add returns true only for a hash not seen before, so wearing and upgrading both have to
        // change it. Taking the artifact off has to bring back the first value, 527.
        var prints = new HashSet<int> { creature.GetArtifactHash() };
        Assert.Contains(527, prints);

        creature.EquipArtifact(artifact.PartType, artifact.Guid);
        Assert.True(prints.Add(creature.GetArtifactHash()));
        artifact.Upgrade();
        Assert.True(prints.Add(creature.GetArtifactHash()));

        Assert.True(creature.IsEquipArtifact(artifact.Guid));
        // An empty Guid must not match, although most slots are empty.
        Assert.False(creature.IsEquipArtifact(""));
        creature.TakeOff(artifact.PartType);
        Assert.False(prints.Add(creature.GetArtifactHash()));
    }
}
