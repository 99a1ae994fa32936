using System.Collections;

/// <summary>
/// Positioned items in the order in which they came, with a fast search for the nearest. The tree reads positions when it
/// needs them but keeps its shape: once items have moved, UpdatePositions makes the search exact again.
/// </summary>
public partial class KdTree<T>(bool just2D) : IEnumerable<T> where T : class, IKdTransform
{
    protected class KdNode(T component)
    {
        public readonly T component = component;
        public int level;
        public KdNode left, right;
        /// <summary>The next in order. One that was removed keeps it, so that whoever stands there can walk on.</summary>
        public KdNode next;
        public KdNode _oldRef;
    }

    protected KdNode _root;
    protected KdNode _last;
    protected int _count;
    protected readonly bool _just2D = just2D;
    protected float _LastUpdate = -1;
    protected KdNode[] _open;
    readonly List<T> _cachedlist = [];

    public int Count => _count;
    public bool IsReadOnly => false;
    /// <summary>How many items a search has looked at and how deep it has found one, lately.</summary>
    public float AverageSearchLength { get; protected set; }
    public float AverageSearchDeep { get; protected set; }

    public T this[int key]
    {
        get
        {
            ArgumentOutOfRangeException.ThrowIfNegative(key);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(key, _count);
            var node = _root;
            while (key-- > 0) node = node.next;
            return node.component;
        }
    }

    public void Add(T item) => _add(new KdNode(item));

    public void AddAll(List<T> items)
    {
        foreach (var item in items) Add(item);
    }

    public void Remove(T item) => RemoveAll(other => ReferenceEquals(other, item));

    public void RemoveAll(Predicate<T> match) => _rebuild([.. _getNodes().Where(node => !match(node.component))]);

    public void RemoveAt(int i)
    {
        var nodes = _getNodes().ToList();
        nodes.RemoveAt(i);
        _rebuild(nodes);
    }

    public void Clear()
    {
        _root = _last = null;
        _count = 0;
    }

    public T Find(Predicate<T> match)
    {
        foreach (var item in this)
            if (match(item)) return item;
        return null;
    }

    public KdTree<T> FindAll(Predicate<T> match)
    {
        var found = new KdTree<T>(_just2D);
        foreach (var item in this)
            if (match(item)) found.Add(item);
        return found;
    }

    public int CountAll(Predicate<T> match)
    {
        var count = 0;
        foreach (var item in this)
            if (match(item)) count++;
        return count;
    }

    /// <summary>Takes the positions as they are now; the order stays.</summary>
    public void UpdatePositions()
    {
        for (var node = _root; node != null; node = node.next) node._oldRef = node.next;
        var current = _root;
        Clear();
        while (current != null)
        {
            var following = current._oldRef;
            current.next = current._oldRef = null;
            _add(current);
            current = following;
        }
    }

    /// <summary>At most so many times a second.</summary>
    public void UpdatePositions(float rate)
    {
        var now = (float)Time.Now;
        if (now - _LastUpdate < 1 / rate) return;
        _LastUpdate = now;
        UpdatePositions();
    }

    public List<T> ToList() => [.. this];

    /// <summary>The same list each time: be done with it before the next call.</summary>
    public List<T> ToCachedList()
    {
        _cachedlist.Clear();
        foreach (var item in this) _cachedlist.Add(item);
        return _cachedlist;
    }

    /// <summary>Brings the items into another order. Equal ones keep theirs.</summary>
    public void Sort(Comparison<T> comparison)
    {
        var sorted = ToCachedList().Order(Comparer<T>.Create(comparison)).ToList();
        Clear();
        AddAll(sorted);
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Walks the items in their order. Meanwhile they may come and go.</summary>
    public struct Enumerator : IEnumerator<T>
    {
        readonly KdTree<T> tree;
        KdNode node;

        internal Enumerator(KdTree<T> tree) => this.tree = tree;

        public readonly T Current => node.component;
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            var following = node == null ? tree._root : node.next;
            if (following == null) return false;
            node = following;
            return true;
        }

        public readonly void Reset() => throw new NotSupportedException();

        public readonly void Dispose() { }
    }
}
