/*
 * Checks how a skill description is built from a table row: the placeholder is replaced by the
 * formatted value and wrapped in size and colour tags.
 */
using KOL.Vantor.Table;

namespace Tests;

public class SkillInfoTests : PlayerTests
{
    /// <summary>
    /// Halves go to the even neighbour, so 2.5 shows 2 but 3.5 shows 4. A value that is no number
    /// and a placeholder with an unknown name come through unformatted, yet still tagged.
    /// </summary>
    [Theory]
    [InlineData("{value1:P}", "0.25", "25%")]
    [InlineData("{value1:P1}", "0.125", "12.5%")]
    [InlineData("{value1:F}", "2.5", "2")]
    [InlineData("{value1:F}", "3.5", "4")]
    [InlineData("{value1:F1}", "3.5", "3.5")]
    [InlineData("{value1:P}", "a lot", "a lot")]
    [InlineData("{value1}", "0.15", "0.15")]
    [InlineData("{luck:P}", "0.15", "{luck:P}")]
    public void NumbersStandOut(string text, string value, string shown) =>
        Assert.Equal($"Hits for <size=120%><color=yellow>{shown}</color></size>.", SkillInfoUtility.GenerateDescription(new TableSkillInfoData { desc = $"Hits for {text}.", value1 = value }));
}
