/*
 * Checks the helpers for lists and arrays: ends and searches, walks, shuffling, random picks,
 * conversions and the static functions of Util. Random behaviour is tested by its bounds or by
 * counting many draws. Empty, null and unmatched input is expected to give defaults rather than
 * errors.
 */
using Vantor;

public class ListExtensionsTests
{
    /// <summary>
    /// Both arrays are shared by the tests, so they are only read; a test that needs a list takes a
    /// copy with ToList.
    /// </summary>
    static readonly int[] None = [];
    static readonly int[] Four = [1, 2, 3, 4];

    [Fact]
    public void EndsOfNothingAreTheDefault()
    {
        Assert.Equal((0, 0), (None.GetFirst(), None.GetLast()));
        Assert.Equal((null, null), (((List<string>)null).GetFirst(), ((string[])null).GetLast(text => true)));
    }

    [Fact]
    public void LastMatchIsSearchedFromTheEnd()
    {
        Assert.Equal((4, 0), (Four.GetLast(n => n % 2 == 0), Four.GetLast(n => n > 9)));
        Assert.Equal((3, 0), (Four.ToList().GetLast(n => n < 4), Four.ToList().GetLast(n => n > 9)));
    }

    [Fact]
    public void ForVisitsWhatTheActionAdds()
    {
        List<int> list = [1, 2], seen = [];
        // The walk checks the length anew at each step: 1 adds 3, 2 adds 4 and 3 adds 5, and all
        // three are still visited.
        list.For((i, n) => { seen.Add(n); if (n < 4) list.Add(n + 2); });
        Assert.Equal([1, 2, 3, 4, 5], seen);
        seen.Clear();
        list.ReverseFor((i, n) => seen.Add(i));
        Assert.Equal([4, 3, 2, 1, 0], seen);
    }

    [Fact]
    public void ShuffleGivesEveryOrderEqualChances()
    {
        // A fixed seed makes the counts below the same on each run. The field is static, so the
        // generator stays in place after this test.
        ListExtensions.rand = new System.Random(1);
        var counts = new Dictionary<string, int>();
        for (var i = 0; i < 6000; i++)
        {
            List<int> list = [1, 2, 3];
            list.Shuffle();
            var order = string.Concat(list);
            counts[order] = counts.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(6, counts.Count);
        // Six orders share 6000 shuffles, so about 1000 each is expected. The spread is near 29,
        // which makes 150 a wide margin.
        Assert.All(counts.Values, count => Assert.InRange(count, 850, 1150));
    }

    [Fact]
    public void RandomFindsTheOnlyMatch()
    {
        var tested = 0;
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal((3, 0), (Four.ToList().Random(n => ++tested > 0 && n == 3), Four.Random(n => n > 9)));
            // At most one test per element is allowed, so the pick may not simply guess until it
            // hits the match.
            Assert.InRange(tested, 1, 4);
            tested = 0;
        }
        Assert.Equal((0, 7), (None.Random(), new List<int> { 7 }.Random()));
        Assert.Equal(Four, Enumerable.Range(0, 200).Select(_ => Four.Random()).Distinct().Order());
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 0)]
    [InlineData(99, 10)]
    public void RandomRangeDrawsDifferentElements(int max, int expected)
    {
        var list = Enumerable.Range(0, 10).ToList();
        // With true the draw goes into a new list and the source keeps its ten elements; with
        // false the source itself is cut down. The copy therefore has to be drawn first. A maximum
        // of 99 is limited to the ten there are.
        var copy = list.RandomRange(max, true);
        Assert.Equal((expected, expected), (copy.Count, copy.Intersect(list).Count()));
        Assert.Equal(10, list.Count);
        Assert.Same(list, list.RandomRange(max, false));
        Assert.Equal(expected, list.Count);
    }

    [Fact]
    public void ConvertsUpToTheFirstElementWithoutText()
    {
        // The null ends the conversion, so the 3 behind it is not reached.
        Assert.Equal(["1"], new List<object> { 1, null, 3 }.ToStringList());
        List<int> typed = [9];
        // The list passed by reference is reused: its old 9 is dropped, and the same instance
        // comes back filled.
        Assert.Same(typed, new object[] { 1, 2 }.Cast(ref typed));
        Assert.Equal([1, 2], typed);
    }

    [Fact]
    public void UtilJoinsCopiesAndCompares()
    {
        Assert.Equal([1, 2, 3], Util.ConcatArrays<int>([[1, 2], [], [3]]));
        Assert.Equal((false, true), (Util.IsDistinct<int>([1, 2, 1]), Util.IsDistinct<int>([])));
        Assert.False(Util.TryGetFirst([], out int first));
        List<int> list = [9];
        Util.Copy(list, [1, 2]);
        Assert.Equal([1, 2], list);
    }
}
