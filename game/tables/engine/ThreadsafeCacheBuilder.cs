/// <summary>Collects the derived values of a row or a table while it initialises. Slots are named by a small enumeration.</summary>
public class ThreadsafeCacheBuilder
{
    object[] cacheData;

    public void Set<T, E>(E index, T value) where E : struct, Enum => Store(Convert.ToInt32(index), value);

    /// <summary>A missing text is kept as the empty one.</summary>
    public void Set<E>(E index, string value) where E : struct, Enum => Store(Convert.ToInt32(index), value ?? "");

    public void SetBool<E>(E index, bool value) where E : struct, Enum => Set(index, value);

    public void SetInt<E>(E index, int value) where E : struct, Enum => Set(index, value);

    public void SetFloat<E>(E index, float value) where E : struct, Enum => Set(index, value);

    public void SetDouble<E>(E index, double value) where E : struct, Enum => Set(index, value);

    public void SetLong<E>(E index, long value) where E : struct, Enum => Set(index, value);

    public void SetCacheSize(int size)
    {
        if (size > (cacheData?.Length ?? 0)) Array.Resize(ref cacheData, size);
    }

    public object[] GetCacheData() => cacheData;

    void Store(int index, object value)
    {
        if (index < 0) throw new ArgumentOutOfRangeException(nameof(index), "Index cannot be negative.");
        SetCacheSize(index + 1);
        cacheData[index] = value;
    }
}
