/*
 * Shows the keys or the values of a table as collections that hold no items of their own. The
 * shared base does counting, copying and the refusal of changes; each subclass supplies the item
 * of a slot, the search and the enumerator. Since everything is read from the table at the time of
 * the call, later changes show up in a view already handed out. An enumerator, though, is bound to
 * the table's version at its creation and throws on its next move after a change.
 */
using System.Collections;

public partial class EnumerableDictionary<TKey, TValue>
{
    /// <summary>A live, read-only view of one half of the pairs.</summary>
    public abstract class View<T> : ICollection<T>, ICollection, IReadOnlyCollection<T>
    {
        private protected readonly EnumerableDictionary<TKey, TValue> dictionary;
        /// <summary>
        /// Tells which message a refused change throws, so that keys and values each name their own
        /// collection.
        /// </summary>
        readonly ExceptionResource onChange;

        private protected View(EnumerableDictionary<TKey, TValue> dictionary, ExceptionResource onChange)
        {
            if (dictionary == null) ThrowHelper.ThrowArgumentNullException(ExceptionArgument.dictionary);
            this.dictionary = dictionary;
            this.onChange = onChange;
        }

        public int Count => dictionary.Count;

        public bool IsReadOnly => true;

        public abstract bool Contains(T item);

        public void CopyTo(T[] array, int index)
        {
            dictionary.CheckRoom(array, index);
            // CheckRoom has compared the free places with Count, so index cannot run past the
            // array as long as the jumps visit Count slots.
            for (var i = dictionary.jumpToTop; i < dictionary.count; i += dictionary.entries[i].jump + 1) array[index++] = ItemAt(i);
        }

        /// <summary>
        /// Reads the slot without any check; callers pass only slots reached by the jumps.
        /// </summary>
        private protected abstract T ItemAt(int slot);

        /// <summary>
        /// Returns the struct enumerator as an interface, which boxes it; a foreach over the
        /// concrete collection uses the public GetEnumerator and avoids that.
        /// </summary>
        private protected abstract IEnumerator<T> Enumerate();

        IEnumerator<T> IEnumerable<T>.GetEnumerator() => Enumerate();

        IEnumerator IEnumerable.GetEnumerator() => Enumerate();

        void ICollection<T>.Add(T item) => ThrowHelper.ThrowNotSupportedException(onChange);

        void ICollection<T>.Clear() => ThrowHelper.ThrowNotSupportedException(onChange);

        bool ICollection<T>.Remove(T item)
        {
            ThrowHelper.ThrowNotSupportedException(onChange);
            // Not reached when the helper throws; the compiler still asks for a result.
            return false;
        }

        bool ICollection.IsSynchronized => false;

        /// <summary>
        /// The table's own object, so that locking a view and locking the table exclude each other.
        /// </summary>
        object ICollection.SyncRoot => ((ICollection)dictionary).SyncRoot;

        void ICollection.CopyTo(Array array, int index)
        {
            dictionary.CheckUntypedRoom(array, index);
            // An array of the exact item type is filled without boxing; others, such as object[]
            // for int keys, take the slower way that also reports unfit types.
            if (array is T[] typed) CopyTo(typed, index);
            else dictionary.CopyBoxed(array, index, slot => ItemAt(slot));
        }
    }

    public sealed class KeyCollection(EnumerableDictionary<TKey, TValue> dictionary) : View<TKey>(dictionary, ExceptionResource.NotSupported_KeyCollectionSet)
    {
        public override bool Contains(TKey item) => dictionary.ContainsKey(item);

        public Enumerator GetEnumerator() => new(dictionary);

        private protected override TKey ItemAt(int slot) => dictionary.entries[slot].key;

        private protected override IEnumerator<TKey> Enumerate() => GetEnumerator();

        public struct Enumerator(EnumerableDictionary<TKey, TValue> dictionary) : IEnumerator<TKey>
        {
            /// <summary>
            /// Must not be readonly: MoveNext would then advance a copy, and the walk would stay at
            /// its start.
            /// </summary>
            EnumerableDictionary<TKey, TValue>.Enumerator pairs = dictionary.GetEnumerator();

            public readonly TKey Current => pairs.Current.Key;

            /// <summary>
            /// Goes through Checked, so it throws past the end, where the typed Current gives a
            /// default key.
            /// </summary>
            readonly object IEnumerator.Current => pairs.Checked.Key;

            public bool MoveNext() => pairs.MoveNext();

            /// <summary>
            /// Reset is an explicit interface member of the inner struct, and a cast to reach it
            /// would reset a boxed copy.
            /// </summary>
            void IEnumerator.Reset() => Restart(ref pairs);

            public readonly void Dispose() { }
        }
    }

    public sealed class ValueCollection(EnumerableDictionary<TKey, TValue> dictionary) : View<TValue>(dictionary, ExceptionResource.NotSupported_ValueCollectionSet)
    {
        public override bool Contains(TValue item) => dictionary.ContainsValue(item);

        public Enumerator GetEnumerator() => new(dictionary);

        private protected override TValue ItemAt(int slot) => dictionary.entries[slot].value;

        private protected override IEnumerator<TValue> Enumerate() => GetEnumerator();

        public struct Enumerator(EnumerableDictionary<TKey, TValue> dictionary) : IEnumerator<TValue>
        {
            /// <summary>
            /// Kept writable for the same reason as in the key enumerator.
            /// </summary>
            EnumerableDictionary<TKey, TValue>.Enumerator pairs = dictionary.GetEnumerator();

            public readonly TValue Current => pairs.Current.Value;

            readonly object IEnumerator.Current => pairs.Checked.Value;

            public bool MoveNext() => pairs.MoveNext();

            void IEnumerator.Reset() => Restart(ref pairs);

            public readonly void Dispose() { }
        }
    }

    // Without boxing a copy, which would be reset in its place.
    static void Restart<T>(ref T enumerator) where T : struct, IEnumerator => enumerator.Reset();
}
