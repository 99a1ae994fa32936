/*
 * Checks a dictionary that enumerates in slot order: a removal leaves a hole, and the next new key
 * fills the hole made last. Fixed cases show the rule, and a long random run compares it with a
 * simple model. The other tests cover enumerators, copying, the untyped interfaces and the
 * arithmetic of HashHelpers. Exception messages are compared as plain resource keys, so the exact
 * text matters.
 */
using System.Collections;

public class EnumerableDictionaryTests
{
    /// <summary>
    /// Each character becomes a key with its character code as value, so "A" maps to 65.
    /// </summary>
    static EnumerableDictionary<string, int> Table(string keys) => new(keys.ToDictionary(key => key.ToString(), key => (int)key));

    static string KeysOf(EnumerableDictionary<string, int> table) => string.Concat(table.Keys);

    /// <summary>
    /// In the row "ABC", "ABC", "DE" the holes open as 0, 1, 2. D takes slot 2 and E slot 1, so the
    /// order is "ED".
    /// </summary>
    [Theory]
    [InlineData("ABC", "B", "D", "ADC")]
    [InlineData("ABC", "A", "", "BC")]
    [InlineData("ABC", "A", "D", "DBC")]
    [InlineData("ABC", "ABC", "DE", "ED")]
    [InlineData("ABCD", "BC", "E", "AED")]
    public void ANewPairTakesTheSlotReleasedLast(string start, string removed, string added, string expected)
    {
        var table = Table(start);
        foreach (var key in removed) Assert.True(table.Remove(key.ToString()));
        foreach (var key in added) table.Add(key.ToString(), key);
        Assert.Equal(expected, KeysOf(table));
    }

    /// <summary>Thousands of random changes, each compared with a plain list of slots.</summary>
    [Fact]
    public void KeepsItsOrderThroughAnyChanges()
    {
        // A fixed seed makes a failure repeatable, and 60 keys over 5000 steps give plenty of
        // hits, misses and holes.
        var random = new System.Random(1);
        var table = new EnumerableDictionary<int, int>();
        // The model: a null is a hole, and the stack remembers holes with the latest on top.
        var slots = new List<int?>();
        var released = new Stack<int>();
        for (var step = 0; step < 5000; step++)
        {
            var key = random.Next(60);
            var slot = slots.IndexOf(key);
            if (random.Next(2) == 0)
            {
                Assert.Equal(slot >= 0, table.Remove(key));
                if (slot < 0) continue;
                slots[slot] = null;
                released.Push(slot);
            }
            else
            {
                table[key] = step;
                // The hole is popped only for a new key, because the left side is tested first. An
                // existing key keeps its slot, and without holes a new key goes to the end.
                if (slot < 0 && released.TryPop(out var free)) slots[free] = key;
                else if (slot < 0) slots.Add(key);
                Assert.Equal(step, table.GetValueOrDefault(key));
            }
            Assert.Equal(slots.Where(kept => kept != null).Select(kept => kept.Value), table.Keys);
            Assert.Equal(table.Count, table.Values.Count(table.ContainsValue));
        }
    }

    [Fact]
    public void AChangeEndsARunningEnumeration()
    {
        var table = Table("AB");
        var running = table.GetEnumerator();
        Assert.True(running.MoveNext());
        // Writing to a key that is already there counts as a change too, and the running
        // enumerator refuses to go on.
        table["A"] = 0;
        Assert.Equal("InvalidOperation_EnumFailedVersion", Assert.Throws<InvalidOperationException>(() => running.MoveNext()).Message);

        table.Clear();
        var empty = table.GetEnumerator();
        // Clearing an empty table is no change, so the enumerator just ends. After that the typed
        // Current gives the default, while the untyped one throws.
        table.Clear();
        Assert.False(empty.MoveNext());
        Assert.Equal(default, empty.Current);
        Assert.Equal("InvalidOperation_EnumOpCantHappen", Assert.Throws<InvalidOperationException>(() => ((IEnumerator)empty).Current).Message);
    }

    [Fact]
    public void ResetStartsAgainPastReleasedSlots()
    {
        var table = Table("ABC");
        table.Remove("A");
        IEnumerator keys = ((IEnumerable)table.Keys).GetEnumerator();
        while (keys.MoveNext()) { }
        // After Reset the enumerator stands before slot 0, which is the hole left by "A", and must
        // step over it to "B".
        keys.Reset();
        Assert.True(keys.MoveNext());
        Assert.Equal("B", keys.Current);
    }

    [Fact]
    public void CopiesOnlyWhereThereIsRoom()
    {
        var table = Table("AB");
        var array = new KeyValuePair<string, int>[2];
        table.CopyTo(array, 0);
        Assert.Equal(table, array);
        // Two pairs do not fit behind offset 1, and offset 3 lies outside the array. An offset
        // equal to the length is allowed when there is nothing to copy.
        Assert.Equal("Arg_ArrayPlusOffTooSmall", Assert.Throws<ArgumentException>(() => table.CopyTo(array, 1)).Message);
        Assert.Equal("index ArgumentOutOfRange_NeedNonNegNum", Assert.Throws<ArgumentOutOfRangeException>(() => table.CopyTo(array, 3)).ParamName);
        new EnumerableDictionary<string, int>().CopyTo(array, 2);

        ICollection values = table.Values;
        var boxed = new object[2];
        values.CopyTo(boxed, 0);
        Assert.Equal([65, 66], boxed);
        // Values are copied to an int or object array; there is no widening, so even long is
        // refused.
        Assert.Equal("Argument_InvalidArrayType", Assert.Throws<ArgumentException>(() => values.CopyTo(new string[2], 0)).Message);
        Assert.Equal("Argument_InvalidArrayType", Assert.Throws<ArgumentException>(() => values.CopyTo(new long[2], 0)).Message);
    }

    [Fact]
    public void RefusesWrongKeysAndValues()
    {
        var table = Table("A");
        Assert.Equal("Argument_AddingDuplicate", Assert.Throws<ArgumentException>(() => table.Add("A", 1)).Message);
        Assert.Equal("key", Assert.Throws<ArgumentNullException>(() => table.ContainsKey(null)).ParamName);
        Assert.Throws<KeyNotFoundException>(() => table["B"]);
        Assert.Throws<NotSupportedException>(((ICollection<string>)table.Keys).Clear);

        IDictionary untyped = table;
        // Reading with a key of the wrong type finds nothing, but writing with one throws.
        Assert.Null(untyped[1]);
        Assert.Equal("value", Assert.Throws<ArgumentNullException>(() => untyped["A"] = null).ParamName);
        // The message names the offending value and then the type that was wanted.
        Assert.Equal("1 String", Assert.Throws<ArgumentException>(() => untyped[1] = 1).Message);
        Assert.Equal("text Int32", Assert.Throws<ArgumentException>(() => untyped["A"] = "text").Message);
        Assert.Equal(65, untyped["A"]);
    }

    /// <summary>
    /// The result is a prime not below the minimum, though not the nearest one: 4 gives 7 rather
    /// than 5, and 200 gives 239 rather than 211.
    /// </summary>
    [Theory]
    [InlineData(4, 7)]
    [InlineData(200, 239)]
    [InlineData(1000, 1103)]
    [InlineData(7199370, 7199371)]
    public void SizesArePrimes(int min, int expected) => Assert.Equal(expected, HashHelpers.GetPrime(min));

    /// <summary>
    /// FastMod works with a multiplier prepared for one divisor, so both must belong together. The
    /// rows reach from 0 to the largest uint, where 4294967295 % 7 is 3 and a rounding slip would
    /// show.
    /// </summary>
    [Theory]
    [InlineData(0u, 3u)]
    [InlineData(4294967295u, 7u)]
    [InlineData(2147483646u, 7199369u)]
    public void FastRemainderIsExact(uint value, uint divisor) =>
        Assert.Equal(value % divisor, HashHelpers.FastMod(value, divisor, HashHelpers.GetFastModMultiplier(divisor)));
}
