/*
 * Checks that Markup.Read takes known tags out of a text and returns runs, each with the place in
 * the shown text where its look begins. Tags that make no sense stay as plain text. Describe turns
 * the runs into short strings, so a whole result fits into one line of test data.
 */
namespace Tests;

public class MarkupTests
{
    /// <summary>Runs are written as start:look.</summary>
    [Theory]
    [InlineData("plain", "plain", "0:")]
    [InlineData("<color=#00ffff>3</color>/5", "3/5", "0:#00FFFF 1:")]
    [InlineData("a <COLOR=\"#00ffff80\">b", "a b", "0: 2:#00FFFF80")]
    [InlineData("<size=120%><b>x</b></size>y<size=36>z", "xyz", "0:x1.2b 1: 2:x1.5")]
    [InlineData("<u><link=\"Burn_1\">Burn</link></u>!", "Burn!", "0:u[Burn_1] 4:")]
    [InlineData("<b><color=#00ffff>a</b>b</color>c", "abc", "0:#00FFFFb 1:#00FFFF 2:")]
    [InlineData("1 < 2 > 1 <3", "1 < 2 > 1 <3", "0:")]
    [InlineData("<color=nothing>a</color><color>b<size=-5>c<size=NaN%>d</b><link=>e<b x>f<>", "<color=nothing>a</color><color>b<size=-5>c<size=NaN%>d</b><link=>e<b x>f<>", "0:")]
    [InlineData("<<b>a", "<a", "0: 1:b")]
    public void TakesTagsOutAndLeavesTheRest(string text, string shown, string looks)
    {
        // Sizes are relative to 24: 36 gives x1.5, and 120% gives x1.2.
        Assert.Equal(shown, Markup.Read(text, 24, out var runs));
        Assert.Equal(looks, string.Join(' ', runs.Select(Describe)));
    }

    static string Describe(TextRun run)
    {
        var look = run.Look;
        var color = look.Color is not { } c ? "" : $"#{c.R:X2}{c.G:X2}{c.B:X2}" + (c.A == 255 ? "" : $"{c.A:X2}");
        // Invariant, so that 1.5 has a point in every language.
        return FormattableString.Invariant($"{run.Start}:{color}{(look.Scale == 1 ? "" : $"x{look.Scale}")}{(look.Bold ? "b" : "")}{(look.Underlined ? "u" : "")}{(look.Link is null ? "" : $"[{look.Link}]")}");
    }
}
