/// <summary>
/// Checks the dictionaries DicT and DicInt, whose getters and counters treat a missing key as a
/// default or as zero. Their constructors read keys and values in turn and drop a last key without
/// a value. Get leaves the map alone, whereas GetAdd and the counter methods store the key they
/// were asked for.
/// </summary>
public class DicTests
{
    [Fact]
    public void GettersFallBackToTheDefault()
    {
        var map = new DicT<string>(["a", "1", "left over"]);
        Assert.Equal(("1", null, "b!"), (map.Get("a"), map.Get("b"), map.Get("b", key => key + "!")));
        Assert.Null(map.GetRemove("b"));
        Assert.Single(map);

        Assert.Null(map.GetAdd("b"));
        Assert.False(map.TryAddValue("a", "2"));
        Assert.Equal("1", map.GetRemove("a"));
        Assert.Equal("b", Assert.Single(map).Key);
        Assert.Empty(map.Set(new DicT<string>()));
    }

    [Fact]
    public void TheTextIsIndentedJson() => Assert.Equal("{\n  \"a\": 1\n}", new DicInt(["a", 1]).ToString().ReplaceLineEndings("\n"));

    [Fact]
    public void CountersStartAtZero()
    {
        var counters = new DicInt();
        Assert.False(counters.HasValues());
        Assert.Equal((-3, 0), (counters.SubVal("debt", 3), counters.Multiply("none", 3)));
        // Multiply has stored "none" with 0, hence two entries; neither a debt nor a zero counts
        // as having a value.
        Assert.Equal((2, false, false), (counters.Count, counters.HasValue("debt"), counters.HasValues()));
        Assert.Equal((5, true), (counters.AddVal("coins", 5), counters.HasValues()));
        counters.MultiplyAll(-2);
        Assert.Equal([6, 0, -10], counters.Values);
        Assert.True(counters.IsEqual("debt", 6));
    }

    [Fact]
    public void SumsMayReplaceTheirOwnOperands()
    {
        DicInt a = new(["x", 5]), b = new(["x", 2, "y", 1]), result = new(["old", 1]);
        // The old content of the result is dropped, and a key missing on one side counts as 0, so
        // y is 0 - 1.
        DicInt.Sub(result, a, b);
        Assert.Equal(new() { ["x"] = 3, ["y"] = -1 }, (Dictionary<string, int>)result);
        // The result is also an operand here, so it must be read before it is emptied: x is 5 + 2.
        // Below, b becomes 7 - 2 and 1 - 1, and the zero stays as an entry.
        DicInt.Add(a, a, b);
        Assert.Equal(new() { ["x"] = 7, ["y"] = 1 }, (Dictionary<string, int>)a);
        DicInt.Sub(b, a, b);
        Assert.Equal(new() { ["x"] = 5, ["y"] = 0 }, (Dictionary<string, int>)b);
    }
}
