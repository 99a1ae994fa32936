/*
 * Checks small extension methods for lists, sequences, enumerations and fields, mainly at their
 * edges: empty input, null elements and missing names.
 */
using Bremik;
using R;

public class SmallHelpersTests
{
    enum Level { High = 2, Below = -1, None = 0 }

    class Thing
    {
        readonly int secret = 7;
        static readonly string shared = "shared";
        public override string ToString() => shared + secret;
    }

    [Fact]
    public void ListsAreSearchedAndChanged()
    {
        List<string> list = ["a", null, "c"];
        // The second answer is false although the list holds a null: a match that is itself null
        // does not count as found.
        Assert.Equal((true, false), (list.Contains(text => text == "c"), list.Contains(text => text == null)));
        Assert.Same(list, list.Swap(0, 2));
        Assert.Equal(["c", null, "a"], list);

        List<int> numbers = [1, 2, 1];
        // The last 1 goes, not the first, which leaves 1, 2.
        Assert.True(numbers.RemoveInverse(1));
        Assert.Equal([1, 2], numbers);
        Assert.False(numbers.RemoveInverse(3));
    }

    [Fact]
    public void MaxOrDefaultUsesTheDefaultOnlyForNothing()
    {
        // The selector would throw on a short text, but with no elements it is not called.
        Assert.Equal(0f, Array.Empty<string>().MaxOrDefault(text => text[9], 0f));
        // The default is no lower bound: -5 stays -5.
        Assert.Equal(-5f, new[] { -5f }.MaxOrDefault(number => number, 0f));
    }

    /// <summary>
    /// Compared as unsigned numbers, -1 is the largest value, so Below comes last.
    /// </summary>
    [Fact]
    public void EnumerationValuesComeInUnsignedOrder() => Assert.Equal([Level.None, Level.High, Level.Below], EnumUtil.GetValues<Level>());

    [Fact]
    public void RandomNeedsAnElement()
    {
        Assert.Equal(7, new[] { 7 }.GetRandom());
        Assert.Throws<IndexOutOfRangeException>(() => Array.Empty<int>().GetRandom());
    }

    [Fact]
    public void ReadsInstanceFieldsByName()
    {
        var thing = new Thing();
        // A static field gives null just as an unknown name does, while a wrong type throws.
        Assert.Equal((7, null, null), (thing.GetFieldValue<int>("secret"), thing.GetFieldValue<string>("shared"), thing.GetFieldValue<object>("none")));
        Assert.Throws<InvalidCastException>(() => thing.GetFieldValue<string>("secret"));
    }
}
