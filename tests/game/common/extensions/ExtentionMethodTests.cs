/*
 * Covers the small extension methods on collections, numbers, texts, components, transforms and
 * sprites, mostly at the edges where they differ from what a caller might expect. The tests share
 * no state of their own. Methods with a namesake in LINQ are called through ExtentionMethod by
 * name, so that the namesake can't be chosen instead.
 */
using Bremik;

namespace Tests;

public class ExtentionMethodTests : WorldTests
{
    /// <summary>
    /// Has one of each kind of member that CopyFrom meets: a public field, a property with a
    /// private setter, and a property whose getter throws and which has to be passed over without
    /// ending the copy.
    /// </summary>
    class Box : Component
    {
        public int count;
        public string Label { get; private set; } = "empty";
        public Box Named(string label) { Label = label; return this; }
        public int Broken { get => throw new InvalidOperationException(); set => count = value; }
    }

    [Fact]
    public void RandomPicksLeaveOutTheExcludedValueWhileThereIsAnother()
    {
        for (var i = 0; i < 50; i++) Assert.NotEqual("b", new[] { "a", "b", "c" }.GetRandomValue("b"));
        Assert.Equal("b", new[] { "b", "b" }.GetRandomValue("b"));
        Assert.Equal(7, new[] { 7 }.GetRandomValue(7));
        Assert.Null(Array.Empty<string>().GetRandomValue());
    }

    /// <summary>
    /// The part length is the whole quotient: 10 / 3 gives 3, and the last part takes 3 + 1. With 2
    /// / 3 it is 0, so both items end up in the last part. Zero parts give an empty result and no
    /// division error.
    /// </summary>
    [Theory]
    [InlineData(10, 3, new[] { 3, 3, 4 })]
    [InlineData(2, 3, new[] { 0, 0, 2 })]
    [InlineData(2, 0, new int[0])]
    public void TheLastPartTakesWhatIsLeftOver(int elements, int parts, int[] lengths)
    {
        var split = Enumerable.Range(0, elements).ToList().Split(parts);
        Assert.Equal(lengths, split.Select(part => part.Count));
        Assert.Equal(parts == 0 ? [] : Enumerable.Range(0, elements), split.SelectMany(part => part));
    }

    /// <summary>
    /// A letter isn't refused but counts as -1 here: "1a" becomes 1 * 10 - 1 = 9.
    /// </summary>
    [Theory]
    [InlineData("0042", 42)]
    [InlineData("", 0)]
    [InlineData("1a", 9)]
    public void DigitsAreParsedUnchecked(string text, int value) => Assert.Equal(value, text.ParseFast());

    [Fact]
    public void WordsAreFoundWithOtherSignsBetweenTheirLetters() =>
        Assert.All(["abc", "a-b c", "a..b!c"], text => Assert.Matches($"^{"abc".GetRegexPatternIncludeNotWord()}$", text));

    [Fact]
    public void DecimalPlacesAreCounted()
    {
        // A decimal remembers its trailing zeros, so 2.500m has three places.
        Assert.Equal((3, 0), (2.500m.GetDecimalFiledCount(), 3m.GetDecimalFiledCount()));
        Assert.Equal((3, 5, 0), (0.125.GetDecimalFieldCount(), 1.5e-05.GetDecimalFieldCount(), 3.0.GetDecimalFieldCount()));
    }

    [Fact]
    public void ListsKeepOrderAndCount()
    {
        // PushLast moves a value that is present: the first 5 goes and one is appended, giving [6,
        // 5, 5]. The 9 isn't in the list and is therefore not added.
        List<int> list = [5, 6, 5];
        list.PushLast(5);
        list.PushLast(9);
        Assert.Equal([6, 5, 5], list);
        Assert.Equal([6], ExtentionMethod.Except(list, [5]));
        Assert.Equal(int.MinValue, ExtentionMethod.Max(Array.Empty<int>(), value => value));
        Assert.Equal((0, 2), (2.NextInCycle(list), 1.NextInCycle(list)));
    }

    [Fact]
    public void AComponentTakesOverWhatCanBeRead()
    {
        var (to, from) = (new Box(), new Box { count = 3 }.Named("full"));
        to.CopyFrom(from);
        Assert.Equal((3, "full"), (to.count, to.Label));
    }

    [Fact]
    public void AFlippedObjectLooksTheOtherWayAndBack()
    {
        var tm = SceneObject.Create("Wolf").Transform;
        tm.FlipRotation();
        Assert.Equal(-1, tm.WorldScale.X);
        tm.FlipRotation();
        Assert.Equal(1, tm.WorldScale.X);
    }

    [Fact]
    public void ASpriteBecomesATextureOfItsOwn()
    {
        // Four bytes per pixel make 3 * 2 * 4 = 24. The part starts at row 1, column 1, which is
        // pixel 4 and byte 16, and its two pixels end at byte 23.
        var page = new Texture("page", 3, 2, [.. Enumerable.Range(0, 24).Select(i => (byte)i)]);
        var sprite = new Sprite("part", page, new Rect(1, 1, 2, 1), new Vector2(2, 1), default);
        Assert.Equal([16, 17, 18, 19, 20, 21, 22, 23], sprite.TextureFromSprite().Pixels);
        // A place as wide as the page gives back the page itself, so its pixels are shared and not
        // copied.
        Assert.Same(page, (sprite with { Place = new SpritePlace(page, new Rect(0, 0, 3, 1)) }).TextureFromSprite());
    }
}
