/*
 * Checks how cells of skill rows are read when they are empty or out of range, how levels change a
 * skill, and which drawings an action shows. Cell rules use rows made on the spot. Growth by level
 * and the drawings are read by key from the game's own tables, so a change to those rows can fail
 * these tests.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The rules on the rows of skills and what they do.</summary>
public class SkillTableTests
{
    /// <summary>
    /// Zero, the value of an empty cell, is read as 1. Nothing else is replaced, so -1 stays -1.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.3f, 0.3f)]
    [InlineData(-1, -1)]
    public void NoChanceMeansAlways(float cell, float chance)
    {
        Assert.Equal(chance, new TableSkillEffectData { effectProb = cell }.EffectProb);
        Assert.Equal(chance, new TableSkillData { skillProb = cell }.SkillProb);
    }

    [Fact]
    public void NoDurationMeansForever()
    {
        Assert.Equal(float.PositiveInfinity, new TableSkillEffectData().BuffDuration);
        Assert.Equal(4.5f, new TableSkillEffectData { buffDuration = 4.5f }.BuffDuration);
    }

    /// <summary>
    /// The count is held between 0 and 4: -1 gives no place and 9 gives four.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(2, 2)]
    [InlineData(9, 4)]
    public void FourPlacesForTheSummoned(int count, int places) => Assert.Equal(places, new TableSkillEffectData { summonCount = count }.summonPositions.Count);

    [Fact]
    public void LevelsMakeSkillsStronger()
    {
        // The first skill has five levels, the second has a single one and so never grows.
        var (grows, stays) = (Table.Skill.Get("Skill_1000211"), Table.Skill.Get("Skill_0000031"));

        Assert.Equal(5, Table.SkillLevel.GetMaxLevel(grows.Key));
        Assert.True(grows.GetLevelFactor(5, SkillGrowthType.Damage) > 1);
        // A level past the last one gives the neutral 1, not the factor of level 5.
        Assert.Equal(1, grows.GetLevelFactor(6, SkillGrowthType.Damage));

        Assert.Equal(1, Table.SkillLevel.GetMaxLevel(stays.Key));
        Assert.False(stays.IsGrowing(1));
        // Skip(1) leaves out None, which throws as the next line shows. A skill that doesn't grow
        // gives each kind a fixed value, 1 for the first two and 0 for the rest, at level 3 too,
        // which it doesn't have.
        Assert.Equal([1, 1, 0, 0, 0], Enum.GetValues<SkillGrowthType>().Skip(1).Select(type => stays.GetLevelFactor(3, type)));
        Assert.Throws<NotImplementedException>(() => stays.GetLevelFactor(1, SkillGrowthType.None));
    }

    /// <summary>
    /// The row has all three growths filled in, and its type alone picks the one that is told.
    /// </summary>
    [Theory]
    [InlineData(SkillGrowthType.Damage, "LV 2 Damage +10%")]
    [InlineData(SkillGrowthType.BuffDuration, "LV 2 Duration +0.5%")]
    [InlineData(SkillGrowthType.EffectProb, "LV 2 Chance +15%")]
    public void GrowthIsSaidInOneLine(SkillGrowthType type, string line) =>
        Assert.Equal(line, new TableSkillLevelData { growthType = type, damageGrowth = 0.1f, probGrowth = 0.15f, durationGrowth = 0.5f }.GetSkillDesc(2));

    [Fact]
    public void AnActionShowsWhatFollowsFromIt()
    {
        // Lightning follows from the first action, and an effect without a sign of its own shows none.
        Assert.Empty(Table.SkillAction.Get("SkillAction_1004132").GetSkillVfxKeys());
        // Sorted first, so that the test doesn't depend on the order in which the effects are
        // walked.
        Assert.Equal(["SkillEffectVfx_1001", "SkillEffectVfx_2007"], Table.SkillAction.Get("SkillAction_1000221").GetSkillVfxKeys().Order());
        // An effect key that is in no table is passed over and doesn't throw.
        Assert.Empty(new TableSkillActionData { Key = "x", effects = ["SkillEffect_unknown"] }.GetSkillVfxKeys());
    }
}
