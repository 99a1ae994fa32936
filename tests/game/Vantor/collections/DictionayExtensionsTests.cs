/*
 * Checks the search, random pick and walk helpers for dictionaries against one small map. The
 * searches rely on the values coming in the order they were added.
 */
using Vantor;

public class DictionayExtensionsTests
{
    readonly Dictionary<int, string> map = new() { [1] = "one", [2] = "two", [3] = "three" };

    [Fact]
    public void SearchesGoThroughTheValuesInOrder()
    {
        var tested = 0;
        // The predicate accepts everything and counts its calls, so a count of 1 proves that the
        // search stops at the first match.
        Assert.True(map.Exist(value => ++tested > 0));
        Assert.Equal(1, tested);
        Assert.Equal(("two", null), (map.Find(value => value[0] == 't'), map.Find(value => value == "")));
        Assert.Equal(["two", "three"], map.FindAll(value => value[0] == 't'));
        Assert.Equal(("one", "three"), (map.GetFirst(), map.GetLast()));
        Assert.Equal(["one", "two", "three"], map.ToList());
    }

    [Fact]
    public void RandomPicksReachEveryValueAndOnlyMatches()
    {
        // With 200 draws, the chance of missing one of three values is practically zero.
        Assert.Equal(3, Enumerable.Range(0, 200).Select(_ => map.Random()).Distinct().Count());
        Assert.Equal(["two", "three"], Enumerable.Range(0, 200).Select(_ => map.Random(value => value[0] == 't')).Distinct().OrderDescending());
        Assert.Equal((null, null), (((Dictionary<int, string>)null).Random(), map.Random(value => value == "")));
        // Asking for nine gives just the two matches, without repeats.
        Assert.Equal(["three", "two"], map.RandomRange(9, value => value[0] == 't').Order());
        Assert.Single(map.RandomRange(1, value => true));
    }

    [Fact]
    public void WalksWithoutAnActionDoNothing()
    {
        // There is nothing to assert: the test passes when no call throws on null.
        map.Foreach(null);
        map.ForeachKey(null);
        map.ForeachValue(null);
    }
}
