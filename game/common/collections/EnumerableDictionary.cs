/*
 * Pairs lie in an array of slots, and a second array gives the first slot of each hash bucket;
 * pairs that share a bucket are chained through their slots. Lookups and Insert search with
 * FindEntry, while Remove walks the chain itself because it must also unlink. Insert gets its slot
 * from TakeReleasedSlot or TakeNewSlot, and Remove gives one back through Release. These methods
 * keep the free list, jumpToTop and the jumps in step, and every walk over the slots relies on
 * that. Both arrays stay null until a positive capacity or the first insert creates them.
 */
using System.Runtime.Serialization;

/// <summary>
/// A hash table that enumerates as fast after many removals as before: each occupied slot knows how many released
/// slots follow it, so a walk never visits them. Pairs come in slot order, and a new pair takes the slot released last.
/// </summary>
public partial class EnumerableDictionary<TKey, TValue> : ISerializable
{
    struct Entry
    {
        /// <summary>-1 while the slot is released.</summary>
        public int hashCode;

        /// <summary>The next slot of the bucket's chain or, once released, of the free list; -1 at the end.</summary>
        public int next;

        public TKey key;
        public TValue value;

        /// <summary>How many released slots follow before the next occupied one.</summary>
        public int jump;
    }

    /// <summary>
    /// GetObjectData stores its parts under these names, so data already written can only be read
    /// back under the same ones.
    /// </summary>
    const string VersionName = "Version";
    const string HashSizeName = "HashSize";
    const string KeyValuePairsName = "KeyValuePairs";
    const string ComparerName = "Comparer";

    int[] buckets;
    Entry[] entries;
    /// <summary>
    /// Slots handed out since the last Clear, released ones included: with 5 handed out and 2
    /// released, count is 5 and Count is 3.
    /// </summary>
    int count;
    int version;
    int freeList = -1;
    int freeCount;
    /// <summary>
    /// The first occupied slot, where each walk starts; equal to count when all slots are released,
    /// so that the walk ends at once.
    /// </summary>
    int jumpToTop;
    readonly IEqualityComparer<TKey> comparer;
    KeyCollection keys;
    ValueCollection values;

    public EnumerableDictionary() : this(0, null) { }

    public EnumerableDictionary(int capacity) : this(capacity, null) { }

    public EnumerableDictionary(IEqualityComparer<TKey> comparer) : this(0, comparer) { }

    public EnumerableDictionary(int capacity, IEqualityComparer<TKey> comparer)
    {
        if (capacity < 0) ThrowHelper.ThrowArgumentOutOfRangeException(ExceptionArgument.capacity);
        if (capacity > 0) Initialize(capacity);
        this.comparer = comparer ?? EqualityComparer<TKey>.Default;
    }

    public EnumerableDictionary(IDictionary<TKey, TValue> dictionary) : this(dictionary, null) { }

    /// <summary>
    /// The capacity is read before the body runs, so a null dictionary has to pass as 0 here to
    /// reach the check below. Keys that differ in the source but are equal to this comparer, such
    /// as "a" and "A" when case is ignored, make Add throw.
    /// </summary>
    public EnumerableDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey> comparer) : this(dictionary?.Count ?? 0, comparer)
    {
        if (dictionary == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.dictionary);
        foreach (var (key, value) in dictionary) Add(key, value);
    }

    public int Count => count - freeCount;

    public IEqualityComparer<TKey> Comparer => comparer;

    public KeyCollection Keys => keys ??= new(this);

    public ValueCollection Values => values ??= new(this);

    public TValue this[TKey key]
    {
        get
        {
            var i = FindEntry(key);
            // The helper throws, so the index -1 never reaches the array.
            if (i < 0) ThrowHelper.ThrowKeyNotFoundException();
            return entries[i].value;
        }
        set => Insert(key, value, add: false);
    }

    public bool TryGetValue(TKey key, out TValue value)
    {
        var i = FindEntry(key);
        value = i >= 0 ? entries[i].value : default;
        return i >= 0;
    }

    public TValue GetValueOrDefault(TKey key) => TryGetValue(key, out var value) ? value : default;

    public bool ContainsKey(TKey key) => FindEntry(key) >= 0;

    public bool ContainsValue(TValue value)
    {
        for (var i = jumpToTop; i < count; i += entries[i].jump + 1)
            if (EqualityComparer<TValue>.Default.Equals(entries[i].value, value)) return true;
        return false;
    }

    public void Add(TKey key, TValue value) => Insert(key, value, add: true);

    public bool Remove(TKey key)
    {
        if (key == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.key);
        if (buckets == null) return false;
        var hashCode = Hash(key);
        // The reference points at the bucket's head first and at the previous entry's next later,
        // so one assignment unlinks a pair wherever it stands in the chain.
        ref var link = ref buckets[hashCode % buckets.Length];
        while (link >= 0)
        {
            var i = link;
            ref var entry = ref entries[i];
            if (entry.hashCode == hashCode && comparer.Equals(entry.key, key))
            {
                // Must come before Release, which overwrites next with the link of the free list.
                link = entry.next;
                Release(i);
                return true;
            }
            link = ref entry.next;
        }
        return false;
    }

    /// <summary>Removes every pair and keeps the memory.</summary>
    public void Clear()
    {
        // Removing pairs one by one leaves count above 0, so an emptied table still gets its slots
        // reset here.
        if (count == 0) return;
        Array.Fill(buckets, -1);
        // Also sets the jumps back to 0, which TakeNewSlot counts on when it hands these slots out
        // again.
        Array.Clear(entries, 0, count);
        jumpToTop = 0;
        count = 0;
        freeList = -1;
        freeCount = 0;
        version++;
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        CheckRoom(array, index);
        for (var i = jumpToTop; i < count; i += entries[i].jump + 1) array[index++] = PairAt(i);
    }

    public Enumerator GetEnumerator() => new(this, Enumerator.KeyValuePair);

    public void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        if (info == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.info);
        info.AddValue(VersionName, version);
        info.AddValue(ComparerName, comparer, typeof(IEqualityComparer<TKey>));
        // A size of 0 means that no table was created, and then no pairs are stored; a created but
        // empty table stores an empty array.
        info.AddValue(HashSizeName, buckets?.Length ?? 0);
        if (buckets == null) return;
        var pairs = new KeyValuePair<TKey, TValue>[Count];
        CopyTo(pairs, 0);
        info.AddValue(KeyValuePairsName, pairs, typeof(KeyValuePair<TKey, TValue>[]));
    }

    KeyValuePair<TKey, TValue> PairAt(int slot) => new(entries[slot].key, entries[slot].value);

    /// <summary>
    /// Clearing the sign bit keeps the remainder a valid bucket index and the code distinct from
    /// -1, the mark of a released slot: -1 itself becomes 2147483647.
    /// </summary>
    int Hash(TKey key) => comparer.GetHashCode(key) & 0x7FFFFFFF;

    int FindEntry(TKey key)
    {
        if (key == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.key);
        if (buckets == null) return -1;
        var hashCode = Hash(key);
        var i = buckets[hashCode % buckets.Length];
        while (i >= 0 && !(entries[i].hashCode == hashCode && comparer.Equals(entries[i].key, key))) i = entries[i].next;
        return i;
    }

    void Initialize(int capacity)
    {
        var size = HashHelpers.GetPrime(capacity);
        buckets = new int[size];
        Array.Fill(buckets, -1);
        entries = new Entry[size];
        jumpToTop = 0;
        freeList = -1;
    }

    void Insert(TKey key, TValue value, bool add)
    {
        var found = FindEntry(key);
        if (found >= 0)
        {
            if (add) ThrowHelper.ThrowArgumentException(ExceptionResource.Argument_AddingDuplicate);
            entries[found].value = value;
            version++;
            return;
        }
        if (buckets == null) Initialize(0);
        // The slot comes before any reference is taken, since TakeNewSlot may replace both arrays
        // and change the bucket a hash code belongs to. The array only grows when no released slot
        // is left.
        var slot = freeCount > 0 ? TakeReleasedSlot() : TakeNewSlot();
        var hashCode = Hash(key);
        ref var head = ref buckets[hashCode % buckets.Length];
        ref var entry = ref entries[slot];
        entry.hashCode = hashCode;
        entry.next = head;
        entry.key = key;
        entry.value = value;
        head = slot;
        version++;
    }

    int TakeNewSlot()
    {
        if (count == entries.Length) Resize();
        return count++;
    }

    /// <summary>Takes the slot released last and splits the gap that it lies in.</summary>
    int TakeReleasedSlot()
    {
        var slot = freeList;
        freeList = entries[slot].next;
        freeCount--;
        if (slot < jumpToTop)
        {
            // The slot becomes the new first one: with jumpToTop 3 and slot 1, its jump is 1, for
            // slot 2.
            entries[slot].jump = jumpToTop - slot - 1;
            jumpToTop = slot;
            return slot;
        }
        var previous = FindOccupiedBefore(slot);
        var distance = slot - previous;
        // The gap is shared out on both sides: if slot 1 has jump 3 and slot 3 is taken, slot 3
        // gets 1 (slot 4) and slot 1 keeps 1 (slot 2).
        entries[slot].jump = entries[previous].jump - distance;
        entries[previous].jump = distance - 1;
        return slot;
    }

    /// <summary>Empties a slot and joins it with the gap around it.</summary>
    void Release(int slot)
    {
        ref var entry = ref entries[slot];
        // The slot and the gap behind it go to the occupied slot before it, or to jumpToTop when
        // there is none. The jump must be read before the entry is overwritten.
        if (slot == jumpToTop) jumpToTop += entry.jump + 1;
        else entries[FindOccupiedBefore(slot)].jump += entry.jump + 1;
        entry = new Entry { hashCode = -1, next = freeList };
        freeList = slot;
        freeCount++;
        version++;
    }

    // Ends at the first occupied slot at the latest, so only call it for a slot behind that.
    int FindOccupiedBefore(int slot)
    {
        // Steps before it tests, because Release calls this while the slot itself still counts as
        // occupied.
        do slot--;
        while (entries[slot].hashCode == -1);
        return slot;
    }

    void Resize()
    {
        var newSize = HashHelpers.ExpandPrime(count);
        buckets = new int[newSize];
        Array.Fill(buckets, -1);
        Array.Resize(ref entries, newSize);
        // Pairs keep their slots and only the chains are rebuilt, from the stored hash codes,
        // without asking the comparer. Going from 3 to 7 buckets, hash code 10 moves from bucket 1
        // to bucket 3.
        for (var i = jumpToTop; i < count; i += entries[i].jump + 1)
        {
            ref var head = ref buckets[entries[i].hashCode % newSize];
            entries[i].next = head;
            head = i;
        }
    }
}
