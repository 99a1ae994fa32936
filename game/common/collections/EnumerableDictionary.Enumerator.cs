/*
 * Steps through the table's entries without copying them, following the same jumps as the copy
 * methods. It remembers the table's version when made and compares it on each move, so a change in
 * between throws. The key and value enumerators wrap this one and hand out one half of its pair.
 */
using System.Collections;

public partial class EnumerableDictionary<TKey, TValue>
{
    /// <summary>Walks the pairs; any change of the table ends it.</summary>
    public struct Enumerator : IEnumerator<KeyValuePair<TKey, TValue>>, IDictionaryEnumerator
    {
        internal const int DictEntry = 1;
        internal const int KeyValuePair = 2;

        readonly EnumerableDictionary<TKey, TValue> dictionary;
        readonly int version;
        int index;
        KeyValuePair<TKey, TValue> current;
        readonly int getEnumeratorRetType;

        internal Enumerator(EnumerableDictionary<TKey, TValue> dictionary, int getEnumeratorRetType)
        {
            this.dictionary = dictionary;
            version = dictionary.version;
            index = dictionary.jumpToTop;
            this.getEnumeratorRetType = getEnumeratorRetType;
        }

        /// <summary>
        /// Unchecked: past the end it gives a default pair, where the untyped members throw.
        /// </summary>
        public readonly KeyValuePair<TKey, TValue> Current => current;

        public bool MoveNext()
        {
            CheckVersion();
            while (index < dictionary.count)
            {
                ref var entry = ref dictionary.entries[index];
                // Moves on before the pair is handed out, so index already names the next slot
                // while current holds this one.
                index += entry.jump + 1;
                if (entry.hashCode < 0) continue;
                current = new(entry.key, entry.value);
                return true;
            }
            // One beyond count marks the end, because count itself can be reached on the last
            // pair: with 5 slots, index is 5 on the last and 6 after it. Further calls keep
            // returning false.
            index = dictionary.count + 1;
            current = default;
            return false;
        }

        void IEnumerator.Reset()
        {
            CheckVersion();
            index = 0;
            current = default;
        }

        public readonly void Dispose() { }

        readonly object IEnumerator.Current => getEnumeratorRetType == DictEntry ? Entry : Checked;

        public readonly DictionaryEntry Entry => new(Checked.Key, Checked.Value);

        readonly object IDictionaryEnumerator.Key => Checked.Key;

        readonly object IDictionaryEnumerator.Value => Checked.Value;

        internal readonly KeyValuePair<TKey, TValue> Checked
        {
            get
            {
                if (index == 0 || index == dictionary.count + 1)
                    ThrowHelper.ThrowInvalidOperationException(ExceptionResource.InvalidOperation_EnumOpCantHappen);
                return current;
            }
        }

        readonly void CheckVersion()
        {
            // Works only as long as each change to the table also changes its version.
            if (version != dictionary.version)
                ThrowHelper.ThrowInvalidOperationException(ExceptionResource.InvalidOperation_EnumFailedVersion);
        }
    }
}
