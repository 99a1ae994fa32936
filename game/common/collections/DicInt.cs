/// <summary>Named counters; a missing one counts as 0.</summary>
public class DicInt : DicVal<int>
{
    public DicInt() { }

    public DicInt(int capacity) : base(capacity) { }

    public DicInt(IDictionary<string, int> src) : base(src) { }

    public DicInt(object[] args) : base(args) { }

    public override int GetDefault(string key) => 0;

    /// <summary>
    /// Stricter than the base: a key stored with 0 or less does not count.
    /// </summary>
    public override bool HasValue(string key) => Get(key) > 0;

    public override int AddVal(string key, int value) => Set(key, Get(key) + value);

    /// <summary>
    /// Nothing stops at zero: 5 taken from 3 stores -2, and from a missing key -5.
    /// </summary>
    public override int SubVal(string key, int value) => Set(key, Get(key) - value);

    public int Multiply(string key, int ratio) => Set(key, Get(key) * ratio);

    public void MultiplyAll(int ratio)
    {
        // The keys are copied, so the loop does not walk the live collection while Multiply
        // writes.
        foreach (var key in Keys.ToArray()) Multiply(key, ratio);
    }
}
