/*
 * Pins Cmath's combat formulas with sample inputs and rounded results.
 */
namespace Tests;

public class CmathTests
{
    /// <summary>
    /// Accuracy is 1000 plus the lead, against a resistance of 1000; even a lead of 1000 either way
    /// leaves 0.97 or 0.03.
    /// </summary>
    [Theory]
    [InlineData(1000, 0.97)]
    [InlineData(50, 0.9678)]
    [InlineData(0, 0.9254)]
    [InlineData(-10, 0.7218)]
    [InlineData(-100, 0.0978)]
    [InlineData(-1000, 0.03)]
    public void AccuracyAgainstResistanceDecidesWhetherAnEffectLands(float ahead, float chance) =>
        Assert.Equal(chance, Cmath.DebuffChance(1000 + ahead, 1000), 4);

    /// <summary>
    /// The rows fit 1 - precision + evasion, capped at 1.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 0.05, 0.05)]
    [InlineData(0.5, 0.5, 1)]
    [InlineData(0.2, 0.9, 1)]
    public void OnlyPrecisionAheadOfEvasionHits(float precision, float evasion, float chance) =>
        Assert.Equal(chance, Cmath.EvasionChance(precision, evasion), 5);

    /// <summary>
    /// The rows fit 1500 / (1500 + defence): 1500 / 2000 is 0.75.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(500, 0.75)]
    [InlineData(1500, 0.5)]
    public void DefenceTakesItsShare(float defence, float left) => Assert.Equal(left, Cmath.DefenseDamageReduction(defence), 5);
}
