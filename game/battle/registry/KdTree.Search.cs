public partial class KdTree<T>
{
    /// <summary>The nearest within the distance that matches, or null. Of equally near ones it is the first looked at.</summary>
    public T FindClosest(Vector3 position, float minDist = float.MaxValue, Predicate<T> match = null) =>
        match == null
            ? FindClosest(position, minDist, 0, static (_, _) => true)
            : FindClosest(position, minDist, match, static (item, match) => match(item));

    /// <summary>The same for a test that needs something to compare with, without allocating.</summary>
    public T FindClosest<C>(Vector3 position, float minDist, C context, Func<T, C, bool> match) =>
        _findClosest(position, minDist, context, match, null);

    /// <summary>All that a search from there looks at, roughly from near to far.</summary>
    public IEnumerable<T> FindClose(Vector3 position)
    {
        var traversed = new List<T>();
        _findClosest(position, float.MaxValue, 0, static (_, _) => true, traversed);
        return traversed;
    }

    T _findClosest<C>(Vector3 position, float minDist, C context, Func<T, C, bool> match, List<T> traversed)
    {
        if (_root == null) return null;
        if (_open == null || _open.Length < _count) _open = new KdNode[_count];
        var open = _open;
        open[0] = _root;
        int read = 0, written = 1;
        KdNode nearest = null;
        var (reach, best) = (minDist * minDist, float.MaxValue);

        for (; read < written; read++)
        {
            var current = open[read];
            traversed?.Add(current.component);
            var at = current.component.Position;
            var distance = _distance(position, at);
            if (distance < best && distance <= reach && match(current.component, context)) (nearest, best) = (current, distance);

            var beyond = _getSplitValue(current.level, at) - _getSplitValue(current.level, position);
            var (near, far) = beyond > 0 ? (current.left, current.right) : (current.right, current.left);
            if (near != null) open[written++] = near;
            if (far != null && beyond * beyond < best) open[written++] = far;
        }
        Array.Clear(open, 0, written);
        if (nearest == null) return null;
        AverageSearchLength = (99 * AverageSearchLength + read) / 100;
        AverageSearchDeep = (99 * AverageSearchDeep + nearest.level) / 100;
        return nearest.component;
    }
}
