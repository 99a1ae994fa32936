namespace KOL.Vantor.Table;

/// <summary>
/// The rows of one tab, by name or by slot. A row that the key class K names lies in the slot of its constant, the others
/// lie behind all constants. After the load nothing here changes.
/// </summary>
public abstract partial class DataTable<K, T> : IDataTable where T : KolTableItem
{
    const int SlotLimit = ushort.MaxValue + 1;

    readonly T[] _data;
    readonly Dictionary<string, ushort> _keyMap;

    protected DataTable(T[] rows)
    {
        _keyMap = MapKeys(rows, out var end);
        _data = new T[Math.Max(end, (int)(1.5f * Math.Max(rows.Length, 50)))];
        foreach (var row in rows) _data[_keyMap[row.Key]] = row;
        Values = [.. _data.Where(row => !string.IsNullOrEmpty(row?.Key))];
        Keys = Values.ConvertAll(row => row.Key);
    }

    /// <summary>All rows in the order of their slots.</summary>
    public List<T> Values { get; }

    public List<string> Keys { get; }

    /// <summary>How many names the table knows, those without a row included.</summary>
    public int Count => _keyMap.Count;

    public ThreadsafeCache Cache { get; private set; }

    /// <summary>The row of that name, or null.</summary>
    public T Get(string key) => _keyMap.TryGetValue(key, out var slot) ? Get(slot) : null;

    public T Get(ushort slot) => slot < _data.Length ? _data[slot] : null;

    public T Get(TableItemKey<K> key) => Get(key.Index);

    public T GetData(string key) => Get(key);

    public T GetData(TableItemKey<K> key) => Get(key.Index);

    /// <summary>The slot of that name; 0 also for a name that the table doesn't know.</summary>
    public ushort GetKeyIndex(string key) => _keyMap.GetValueOrDefault(key);

    public bool Contains(string key) => Get(key) is not null;

    public bool Contains(ushort slot) => Get(slot) is not null;

    public List<T> FindAll(Predicate<T> predicate) => Values.FindAll(predicate);

    /// <summary>Builds the table's indexes and whatever else it derives from all of its rows.</summary>
    public virtual void OnInit(ThreadsafeCacheBuilder cacheBuilder) { }

    /// <summary>For the tools; the game never calls it.</summary>
    public virtual void ValidationCheck() { }

    public void LateBinding()
    {
        foreach (var row in _data) row?.LateBinding();
    }

    public void InitColumnInfo(Type columns)
    {
        if (columns is not null) KolTableItemFieldInfo.InitColumnInfo(typeof(T), columns);
    }

    public void PostProcessing()
    {
        foreach (var row in _data) row?.PostProcessing();
    }

    public void Initialize()
    {
        var builder = new ThreadsafeCacheBuilder();
        OnInit(builder);
        Cache = ThreadsafeCache.Create(builder);
    }

    public void OnCreate()
    {
        foreach (var row in _data) row?.OnCreate();
    }

    // Rows that the key class doesn't name come behind all constants, so that none takes the place of another.
    Dictionary<string, ushort> MapKeys(T[] rows, out int end)
    {
        var constants = TableKeyStringMap.NamesOf(typeof(K));
        var map = new Dictionary<string, ushort>(Math.Max(rows.Length, constants.Length));
        for (var i = 0; i < constants.Length; i++)
            if (constants[i] is { } name) map[name] = (ushort)i;

        end = Math.Max(rows.Length, constants.Length);
        foreach (var row in rows)
        {
            if (map.ContainsKey(row.Key)) continue;
            if (end >= SlotLimit) throw TooManyRows();
            map[row.Key] = (ushort)end++;
        }
        return end <= SlotLimit ? map : throw TooManyRows();
    }

    InvalidOperationException TooManyRows()
    {
        Console.WriteLine("변환 불가: 값이 ushort 범위를 벗어납니다.");
        return new InvalidOperationException($"{GetType().Name} has more than {SlotLimit} rows and names.");
    }
}
