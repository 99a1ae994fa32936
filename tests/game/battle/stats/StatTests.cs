/*
 * Checks how a Stat turns its base value and modifiers into one final value, and how modifiers are
 * taken back. Modifiers carry a source string, and that string is the key for changing or removing
 * them later. The last test does the same through UnitStatSystem, where one gift touches several
 * stats at once.
 */
namespace Tests;

public class StatTests
{
    static Stat Stat(float value, params (StatModType Type, float Value)[] mods)
    {
        var stat = new Stat();
        stat.SetBaseValue(value);
        foreach (var (type, amount) in mods) stat.Add(new StatModifier(amount, type, "test"));
        return stat;
    }

    [Fact]
    public void EveryKindActsInItsTurnWhateverTheOrderOfAdding()
    {
        // Rank gives 100 * 1.5 = 150, artifacts give 150 * 0.1 + 20 = 35, and then (150 + 35 + 10)
        // * 1.2 * 1.3 = 304.2. The two buffs are summed to 0.3 before they multiply.
        var stat = Stat(100,
            (StatModType.BuffStat, 0.1f), (StatModType.Mul, 0.2f), (StatModType.Add, 10), (StatModType.ArtifactFlat, 20),
            (StatModType.ArtifactPer, 0.1f), (StatModType.RankLevel, 1.5f), (StatModType.BuffStat, 0.2f));

        Assert.Equal(304.2f, stat.Value, 3);
        Assert.Equal((150f, 35f, 0f, 0.3f), (stat.CreatureValue, stat.ArtifactValue, stat[StatLayer.Symbol], MathF.Round(stat[StatLayer.Buff], 5)));
    }

    /// <summary>
    /// RankLevel multiplies by the amount itself, AreaSymbol adds that share, and Div takes the
    /// share away: 100 * (1 - 0.2) = 80. An unknown kind changes nothing.
    /// </summary>
    [Theory]
    [InlineData(StatModType.RankLevel, 3, 300)]
    [InlineData(StatModType.AreaSymbol, 0.5, 150)]
    [InlineData(StatModType.Sub, 10, 90)]
    [InlineData(StatModType.Div, 0.2, 80)]
    [InlineData(StatModType.BuffStat, -1, 0)]
    [InlineData((StatModType)999, 5, 100)]
    public void AKindDoesWhatItSays(StatModType type, float amount, float expected) => Assert.Equal(expected, Stat(100, (type, amount)).Value, 3);

    [Fact]
    public void OneOfTwoEqualModifiersCanBeTakenAway()
    {
        var stat = Stat(100, (StatModType.Add, 5), (StatModType.Add, 5));
        Assert.Equal(110, stat.Value);

        // A newly made modifier matches by its contents, and just one of the two equal ones goes.
        Assert.True(stat.Remove(new StatModifier(5, StatModType.Add, "test")));
        Assert.Equal(105, stat.Value);

        // No modifier comes from "nobody", so that call has no effect; the next turns the
        // remaining 5 into 8.
        stat.ChangeValue(7, "nobody");
        stat.ChangeValue(8, "test");
        Assert.Equal(108, stat.Value);

        Assert.True(stat.RemoveAll("test"));
        Assert.False(stat.RemoveAll("test"));
        Assert.Equal(100, stat.Value);
    }

    [Fact]
    public void ASourceTakesBackWhatItGaveToAllStats()
    {
        var stats = new UnitStatSystem();
        stats.Base(new BaseStat(20, 100, 0, 100, 10, 0, 1.5f, 0, 0, 1, 3, 0, 1, 5, 5));
        var gift = new StatModifiers<StatType>();
        gift.Add(StatType.AttackDamage, new StatModifier(0.5f, StatModType.Mul, "gift"));
        gift.Add(StatType.HealthPoint, new StatModifier(50, StatModType.Add, "gift"));
        // Negative zero equals zero, and with validation such an empty change leaves no modifier
        // on Defense.
        gift.Add(StatType.Defense, new StatModifier(-0f, StatModType.Add, "gift"), validation: true);

        stats.Add(gift);
        Assert.Equal((30f, 150f, 0), (stats.AttackDamage.Value, stats.HealthPoint.Value, stats.Defense.StatModifiers.Count));

        stats.RemoveAll("gift");
        Assert.Equal((20f, 100f), (stats.AttackDamage.Value, stats.HealthPoint.Value));
        Assert.Equal((0f, 0f, 100f), (stats.DamageTakenModifier.Value, stats.HealRecieved.Value, stats.Sight.Value));
    }
}
