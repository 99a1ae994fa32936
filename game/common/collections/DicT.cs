using Newtonsoft.Json;

/// <summary>A dictionary with text keys whose getters fall back to a default instead of failing.</summary>
public class DicT<T> : Dictionary<string, T>
{
    public DicT() { }

    public DicT(int capacity) : base(capacity) { }

    public DicT(IDictionary<string, T> src) : base(src) { }

    /// <summary>Takes keys and values in turn; a last key without a value is ignored.</summary>
    public DicT(object[] args)
    {
        for (var i = 0; i + 1 < args.Length; i += 2) Add((string)args[i], (T)args[i + 1]);
    }

    public virtual T GetDefault(string key) => default;

    public T Get(string key) => TryGetValue(key, out var value) ? value : GetDefault(key);

    public T Get(string key, Func<string, T> getDefault) => TryGetValue(key, out var value) ? value : getDefault(key);

    /// <summary>The stored value; a missing one is stored first.</summary>
    public T GetAdd(string key) => TryGetValue(key, out var value) ? value : Set(key, GetDefault(key));

    public T GetAdd(string key, Func<string, T> getDefault) => TryGetValue(key, out var value) ? value : Set(key, getDefault(key));

    public T GetRemove(string key) => Remove(key, out var value) ? value : GetDefault(key);

    public T GetRemove(string key, Func<string, T> getDefault) => Remove(key, out var value) ? value : getDefault(key);

    public bool TryAddValue(string key, T value) => TryAdd(key, value);

    public T Set(string key, T value) => this[key] = value;

    /// <summary>Makes this dictionary hold what another holds.</summary>
    public DicT<T> Set(IDictionary<string, T> r)
    {
        if (ReferenceEquals(r, this)) return this;
        Clear();
        foreach (var (key, value) in r) Set(key, value);
        return this;
    }

    public void RemoveSafe(string key) => Remove(key);

    public void ForEach(Action<string, T> action)
    {
        foreach (var (key, value) in this) action(key, value);
    }

    public void ForEachValues(Action<T> action)
    {
        foreach (var value in Values) action(value);
    }

    public KeyValuePair<string, T> GetFirst() => this.First();

    public KeyValuePair<string, T> GetLast() => this.Last();

    public override string ToString() => JsonConvert.SerializeObject(this, Formatting.Indented);

    public static string ConvStr(object key) => key.ToString();
}
