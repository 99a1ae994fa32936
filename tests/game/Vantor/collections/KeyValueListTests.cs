/*
 * Checks a list of pairs that allows repeated keys, and a comparer that lets enumerations serve as
 * dictionary keys without boxing.
 */
using Vantor;

public class KeyValueListTests
{
    enum Small : byte { A = 1, B = 2 }

    [Fact]
    public void FindsTheEarliestPair()
    {
        var list = new KeyValueList<string, int>();
        // A missing key gives the default value instead of throwing.
        Assert.Equal(0, list.GetValue("a"));
        list.Add("a", 1);
        list.Add("a", 2);
        Assert.Equal((1, 2, 2), (list.GetValue("a"), list.Count, list[1].Value));
    }

    [Fact]
    public void EnumerationsCompareByNumberWithoutAllocating()
    {
        var compare = new EnumCompare<DayOfWeek>();
        Assert.True(compare.Equals((DayOfWeek)77, (DayOfWeek)77));
        // The hash is the number itself, even for 77, which has no name in the enumeration.
        Assert.Equal(77, compare.GetHashCode((DayOfWeek)77));
        Assert.Equal(2, new EnumCompare<Small>().GetHashCode(Small.B));

        // The first lookup runs before measuring and adds 5, the loop adds 1000 times 5, hence
        // 5005.
        var map = new Dictionary<DayOfWeek, int>(compare) { [DayOfWeek.Friday] = 5 };
        var sum = map[DayOfWeek.Friday];
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++) sum += map[DayOfWeek.Friday];
        Assert.Equal((0, 5005), (GC.GetAllocatedBytesForCurrentThread() - before, sum));
    }
}
