/// <summary>Amounts by name, which can be added and subtracted one by one or all at once.</summary>
public abstract class DicVal<T> : DicT<T> where T : struct
{
    protected DicVal() { }

    protected DicVal(int capacity) : base(capacity) { }

    protected DicVal(IDictionary<string, T> src) : base(src) { }

    protected DicVal(object[] args) : base(args) { }

    public abstract T AddVal(string key, T value);

    public abstract T SubVal(string key, T value);

    public virtual bool IsEqual(string key, T val) => ContainsKey(key) && EqualityComparer<T>.Default.Equals(Get(key), val);

    public virtual bool HasValue(string key) => ContainsKey(key);

    public T Get(string key, T defaultVal) => TryGetValue(key, out var value) ? value : defaultVal;

    public T GetAdd(string key, T defaultVal) => TryGetValue(key, out var value) ? value : Set(key, defaultVal);

    public bool HasValues()
    {
        foreach (var key in Keys)
            if (HasValue(key)) return true;
        return false;
    }

    public DicVal<T> AddVals(IDictionary<string, T> r)
    {
        foreach (var (key, value) in r) AddVal(key, value);
        return this;
    }

    public DicVal<T> SubVals(IDictionary<string, T> r)
    {
        foreach (var (key, value) in r) SubVal(key, value);
        return this;
    }

    /// <summary>Makes res the sum of a and b; it may be one of them.</summary>
    public static void Add(DicVal<T> res, IDictionary<string, T> a, IDictionary<string, T> b)
    {
        var second = KeepFrom(res, b);
        res.Set(a);
        res.AddVals(second);
    }

    /// <summary>Makes res the difference of a and b; it may be one of them.</summary>
    public static void Sub(DicVal<T> res, IDictionary<string, T> a, IDictionary<string, T> b)
    {
        var second = KeepFrom(res, b);
        res.Set(a);
        res.SubVals(second);
    }

    // The result is overwritten before the second operand is read.
    static IDictionary<string, T> KeepFrom(DicVal<T> res, IDictionary<string, T> operand) =>
        ReferenceEquals(res, operand) ? new Dictionary<string, T>(operand) : operand;
}
