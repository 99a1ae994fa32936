/*
 * Lets the table be used through the generic and the untyped dictionary interfaces. Most members
 * only forward to the table's typed operations. The untyped ones first check keys and values:
 * reads and removals treat a key of the wrong type as missing, while writes throw. Copying checks
 * the room first and then follows the jumps between entries, and the key and value views use the
 * same helpers.
 */
using System.Collections;

/// <content>What the standard collection contracts ask for besides the table's own operations.</content>
public partial class EnumerableDictionary<TKey, TValue> : IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, IDictionary
{
    object _syncRoot;

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;

    IEnumerable<TKey> IReadOnlyDictionary<TKey, TValue>.Keys => Keys;

    IEnumerable<TValue> IReadOnlyDictionary<TKey, TValue>.Values => Values;

    bool ICollection<KeyValuePair<TKey, TValue>>.IsReadOnly => false;

    void ICollection<KeyValuePair<TKey, TValue>>.Add(KeyValuePair<TKey, TValue> pair) => Add(pair.Key, pair.Value);

    bool ICollection<KeyValuePair<TKey, TValue>>.Contains(KeyValuePair<TKey, TValue> pair) => HasPair(pair);

    /// <summary>
    /// Removes only when the value matches too; the right key with another value leaves the table
    /// alone.
    /// </summary>
    bool ICollection<KeyValuePair<TKey, TValue>>.Remove(KeyValuePair<TKey, TValue> pair) => HasPair(pair) && Remove(pair.Key);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// DictEntry makes the untyped Current a DictionaryEntry, as callers of this interface expect.
    /// </summary>
    IDictionaryEnumerator IDictionary.GetEnumerator() => new Enumerator(this, Enumerator.DictEntry);

    ICollection IDictionary.Keys => Keys;

    ICollection IDictionary.Values => Values;

    bool IDictionary.IsFixedSize => false;

    bool IDictionary.IsReadOnly => false;

    bool ICollection.IsSynchronized => false;

    /// <summary>
    /// Made on first use. If two threads race, CompareExchange keeps one object and both get that
    /// one.
    /// </summary>
    object ICollection.SyncRoot => _syncRoot ?? Interlocked.CompareExchange(ref _syncRoot, new object(), null) ?? _syncRoot;

    object IDictionary.this[object key]
    {
        // A missing key, one of the wrong type and a stored null all give null; only a null key
        // throws.
        get => IsCompatibleKey(key) && TryGetValue((TKey)key, out var value) ? value : null;
        set => this[ToKey(key, value)] = ToValue(value);
    }

    void IDictionary.Add(object key, object value) => Add(ToKey(key, value), ToValue(value));

    bool IDictionary.Contains(object key) => IsCompatibleKey(key) && ContainsKey((TKey)key);

    void IDictionary.Remove(object key)
    {
        if (IsCompatibleKey(key)) Remove((TKey)key);
    }

    void ICollection.CopyTo(Array array, int index)
    {
        CheckUntypedRoom(array, index);
        if (array is KeyValuePair<TKey, TValue>[] pairs) CopyTo(pairs, index);
        else if (array is DictionaryEntry[] items)
            for (var i = jumpToTop; i < count; i += entries[i].jump + 1) items[index++] = new(entries[i].key, entries[i].value);
        else CopyBoxed(array, index, slot => PairAt(slot));
    }

    bool HasPair(KeyValuePair<TKey, TValue> pair) =>
        TryGetValue(pair.Key, out var value) && EqualityComparer<TValue>.Default.Equals(value, pair.Value);

    /// <summary>
    /// A null key is an error, a key of another type merely one that cannot be in the table.
    /// </summary>
    static bool IsCompatibleKey(object key)
    {
        if (key == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.key);
        return key is TKey;
    }

    /// <summary>
    /// Also turns away a null value where TValue cannot be null. It has to run before ToValue, as
    /// it does in both callers, because arguments are evaluated from left to right.
    /// </summary>
    static TKey ToKey(object key, object value)
    {
        if (key == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.key);
        ThrowHelper.IfNullAndNullsAreIllegalThenThrow<TValue>(value, ExceptionArgument.value);
        if (key is not TKey) ThrowHelper.ThrowWrongKeyTypeArgumentException(key, typeof(TKey));
        return (TKey)key;
    }

    static TValue ToValue(object value)
    {
        // Null passes here, since ToKey has already refused it for types that cannot hold it.
        if (value is not (null or TValue)) ThrowHelper.ThrowWrongValueTypeArgumentException(value, typeof(TValue));
        return (TValue)value;
    }

    void CheckRoom(Array array, int index)
    {
        if (array == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.array);
        // An index equal to the length is allowed, which leaves room for an empty table only.
        if (index < 0 || index > array.Length)
            ThrowHelper.ThrowArgumentOutOfRangeException(ExceptionArgument.index, ExceptionResource.ArgumentOutOfRange_NeedNonNegNum);
        // An array of 5 with index 3 has 2 places, so a table of 3 pairs is refused before
        // anything is written.
        if (array.Length - index < Count) ThrowHelper.ThrowArgumentException(ExceptionResource.Arg_ArrayPlusOffTooSmall);
    }

    void CheckUntypedRoom(Array array, int index)
    {
        if (array == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.array);
        if (array.Rank != 1) ThrowHelper.ThrowArgumentException(ExceptionResource.Arg_RankMultiDimNotSupported);
        if (array.GetLowerBound(0) != 0) ThrowHelper.ThrowArgumentException(ExceptionResource.Arg_NonZeroLowerBound);
        CheckRoom(array, index);
    }

    void CopyBoxed(Array array, int index, Func<int, object> itemAt)
    {
        // Arrays of value types, such as int[], are not object[] and are refused here.
        if (array is not object[] objects)
        {
            ThrowHelper.ThrowArgumentException(ExceptionResource.Argument_InvalidArrayType);
            return;
        }
        try
        {
            // Starts at jumpToTop and skips jump slots after each entry: from slot 1 with a jump
            // of 2 it goes on to slot 4. There is no test of the hash code, so the jumps must lead
            // to filled slots only.
            for (var i = jumpToTop; i < count; i += entries[i].jump + 1) objects[index++] = itemAt(i);
        }
        catch (ArrayTypeMismatchException)
        {
            // A string[] passes as object[] but refuses other items when they are stored; those
            // copied before that stay in the array.
            ThrowHelper.ThrowArgumentException(ExceptionResource.Argument_InvalidArrayType);
        }
    }
}
