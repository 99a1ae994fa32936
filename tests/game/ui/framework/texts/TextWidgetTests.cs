/*
 * Exercises components that animate a text: the punch of UIRichText and the two counters. Make
 * puts one of them on an object together with the shared label, which starts at "40%". The tests
 * then advance time with Loop.Run and read the label's text or scale.
 */
using UI;
using Vantor;

namespace Tests;

public class TextWidgetTests : WorldTests
{
    readonly Label label = new() { Text = "40%" };

    T Make<T>(T component) where T : Component
    {
        new SceneObject("Text", Place.Center(100, 40)) { label, component }.Place();
        return component;
    }

    float Size => label.Transform.LocalScale.X;

    /// <summary>The text punches when told to, and on a change only where that is asked for.</summary>
    [Theory]
    [InlineData("40%", UIText.Option.PlayAniOnChanged, false)]
    [InlineData("41%", UIText.Option.PlayAniOnChanged, true)]
    [InlineData("40%", UIText.Option.PlayAni, true)]
    [InlineData("41%", UIText.Option.None, false)]
    public void ChangesPunch(string text, UIText.Option option, bool punches)
    {
        Make(new UIRichText()).SetText(text, option);
        // This moment lies within the punch; the 0.3 seconds further down carry it past its end,
        // where the scale must be exactly 1.
        Loop.Run(0.05f);
        Assert.Equal(text, label.Text);
        Assert.Equal(punches, Size != 1);
        Loop.Run(0.3f);
        Assert.Equal(1, Size);
    }

    [Fact]
    public void APunchedTextIsItsOwnSizeWhenItIsHidden()
    {
        var text = Make(new UIRichText());
        text.StickOut();
        Loop.Run(0.05f);
        // The second punch begins while the text is still scaled. If that scale were taken for the
        // resting size, hiding would not bring back 1.
        text.StickOut();
        Loop.Run(0.05f);
        text.SetActive(false);
        Assert.Equal(1, Size);
    }

    [Fact]
    public void PercentagesCountFromWhatIsShown()
    {
        var counter = Make(new NumberCounter { showPercentage = true });
        var ended = 0;
        counter.Play(100, 1, () => ended++);
        Assert.Equal("40%", label.Text);
        Loop.Run(0.5f);
        // Halfway from 40 to 100 is 40 + 60 * 0.5 = 70, with 2 allowed for the frame steps. The
        // slice cuts off the percent sign.
        Assert.Equal(70, int.Parse(label.Text[..^1]), 2.0);
        counter.Play(0, 1, () => ended += 10);
        Loop.Run(1.1f);
        Assert.Equal("0%", label.Text);
        // The first count was replaced, so its callback must not run; both together would give 11.
        Assert.Equal(10, ended);
    }

    [Fact]
    public void BigNumbersCountInTheirOwnUnit()
    {
        var counter = Make(new BigNumCounter { animationCurve = Curve.Straight });
        counter.Play(new BigNum(2.5, 2), 1);
        Loop.Run(0.1f);
        // A tenth of the way to 2.5b, still written in b and not in a smaller unit.
        Assert.Equal("0.25b", label.Text);
        Loop.Run(1);
        Assert.Equal("2.5b", label.Text);
    }

    [Fact]
    public void ACountWithoutTimeEndsAtOnceAndCanStartTheNext()
    {
        var counter = Make(new NumberCounter { showPercentage = true });
        // The callback starts a second count from within the first Play. Stop must reach that one,
        // or the text would go on towards 60%.
        counter.Play(50, 0, () => counter.Play(60, 1));
        Loop.Run(0.2f);
        counter.Stop();
        var shown = label.Text;
        Loop.Run(1);
        Assert.Equal(shown, label.Text);
    }
}
