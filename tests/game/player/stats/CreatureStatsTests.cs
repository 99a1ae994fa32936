/*
 * Checks a creature's final stats, built from its table row, its level and its equipped stones,
 * and the text that shows a stat bonus.
 */
namespace Tests;

public class CreatureStatsTests : PlayerTests
{
    [Fact]
    public void StatsAreThoseOfTheRowTheLevelAndTheStones()
    {
        var creature = User.Creature.Add("Creature_10006");
        creature.Level.SetLevel(10);
        var growth = creature.CalcGrowthStatModifiers()[StatType.AttackDamage][0].value;
        var bare = CreatureUtility.GetFinalStat(creature, StatType.AttackDamage);
        Assert.Equal(creature.BaseStat.attackDamage * growth, bare, 0.01f);

        ArtifactData stone;
        // Stones are random, so it draws until one raises attack; any other would leave the
        // compared stat unchanged.
        do stone = Logic.Artifact.CreateRandomArtifact();
        while (!stone.GetStatModifiers().Contains(StatType.AttackDamage));
        User.Artifact.Add(stone);
        creature.EquipArtifact(stone.PartType, stone.Guid);
        var armed = CreatureUtility.GetFinalStat(creature, StatType.AttackDamage);
        Assert.True(armed > bare);
        // Asking twice gives the same value, so the stone's bonus is not added again with each
        // calculation.
        Assert.Equal(armed, CreatureUtility.GetFinalStat(creature, StatType.AttackDamage));
    }

    [Fact]
    public void BonusesAreWrittenWithTheNameOfTheirStat()
    {
        var name = Localize.Get(Table.Stat.GetData(StatType.AttackDamage).name);
        Assert.Equal(name + " <color=yellow>+12</color>", StatUtility.Format(StatType.AttackDamage, 12, true));
        Assert.Equal(name + " +-3", StatUtility.Format(StatType.AttackDamage, -3, false));
    }
}
