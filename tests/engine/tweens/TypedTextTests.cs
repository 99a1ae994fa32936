/*
 * Checks how a label types out its text letter by letter, plainly or with scrambled characters in
 * place of the rest. Each test starts TypeTo and runs the loop to a moment between two letters.
 */
namespace Tests;

public class TypedTextTests : WorldTests
{
    /// <summary>
    /// Seven characters count without the tags, so 0.7 seconds gives each 0.1. At 0.41 four are
    /// out: G, o, the space and n.
    /// </summary>
    const string Text = "Go <b>now</b>!";

    readonly Label label = new();

    public TypedTextTests() => new SceneObject("Label", Place.Center(300, 50)) { label }.Place();

    [Fact]
    public void LettersAppearOneAfterTheOtherAndTagsDontCount()
    {
        label.TypeTo(Text, 0.7f);
        Loop.Run(0.41f, 0.1025f);
        Assert.Equal((Text, 4), (label.Text, label.VisibleCharacters));
        label.KillTweens();
        Assert.True(label.VisibleCharacters >= label.CharacterCount);
    }

    [Fact]
    public void AScrambleHidesOnlyLettersThatAreStillToCome()
    {
        label.TypeTo(Text, 0.7f, Scramble.Custom, "#");
        Loop.Run(0.41f, 0.1025f);
        Assert.Equal("Go <b>n##</b>#", label.Text);
        Loop.Run(0.41f, 0.1025f);
        Assert.Equal(Text, label.Text);
    }
}
