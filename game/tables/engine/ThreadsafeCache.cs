/// <summary>The derived values of a row or a table. Filled once during the load, then read from any thread.</summary>
public class ThreadsafeCache
{
    /// <summary>
    /// Shared by the owners that derive nothing; its null array makes each lookup miss.
    /// </summary>
    static readonly ThreadsafeCache empty = new(null);

    /// <summary>
    /// Values lie at the number of their enum member, and null marks an absent one.
    /// </summary>
    readonly object[] cacheData;

    ThreadsafeCache(object[] cacheData) => this.cacheData = cacheData;

    public static ThreadsafeCache Create(ThreadsafeCacheBuilder builder) =>
        builder.GetCacheData() is { } data ? new ThreadsafeCache(data) : empty;

    /// <summary>
    /// The default covers only an absent value. One of another type throws: a stored int read
    /// through GetLong fails, as unboxing doesn't convert.
    /// </summary>
    public T Get<T, E>(E index, T defaultValue = default) where E : struct, Enum => At(Number(index)) is { } value ? (T)value : defaultValue;

    /// <summary>The default also for a value that is no text.</summary>
    public string GetString<E>(E index, string defaultValue = null) where E : struct, Enum => At(Number(index)) as string ?? defaultValue;

    public bool GetBool<E>(E index, bool defaultValue = false) where E : struct, Enum => Get(index, defaultValue);

    public int GetInt<E>(E index, int defaultValue = 0) where E : struct, Enum => Get(index, defaultValue);

    public float GetFloat<E>(E index, float defaultValue = 0) where E : struct, Enum => Get(index, defaultValue);

    public double GetDouble<E>(E index, double defaultValue = 0) where E : struct, Enum => Get(index, defaultValue);

    public long GetLong<E>(E index, long defaultValue = 0) where E : struct, Enum => Get(index, defaultValue);

    /// <summary>
    /// False means absent; a value of the wrong type throws instead.
    /// </summary>
    public bool TryGet<T, E>(E index, out T value) where E : struct, Enum
    {
        var found = At(Number(index));
        value = found is null ? default : (T)found;
        return found is not null;
    }

    /// <summary>
    /// Unlike GetString, this throws for a value that is no text.
    /// </summary>
    public bool TryGetString<E>(E index, out string value) where E : struct, Enum => TryGet(index, out value);

    public bool TryGetBool<E>(E index, out bool value) where E : struct, Enum => TryGet(index, out value);

    public bool TryGetInt<E>(E index, out int value) where E : struct, Enum => TryGet(index, out value);

    public bool TryGetFloat<E>(E index, out float value) where E : struct, Enum => TryGet(index, out value);

    public bool Contains<E>(E index) where E : struct, Enum => Contains(Number(index));

    public bool Contains(int index) => At(index) is not null;

    /// <summary>
    /// The length of the array, with its empty places counted.
    /// </summary>
    public int GetTotalCount() => cacheData?.Length ?? 0;

    public int GetCacheSize() => GetTotalCount();

    /// <summary>
    /// As uint, -1 becomes 4294967295, so one comparison turns away negative and too large numbers
    /// alike.
    /// </summary>
    object At(int index) => cacheData is not null && (uint)index < (uint)cacheData.Length ? cacheData[index] : null;

    static int Number<E>(E index) where E : struct, Enum => KOL.Vantor.Table.EnumNumber.Of(index);
}
