// The shape of the tree: each level splits by another axis; smaller coordinates are on the left.
public partial class KdTree<T>
{
    /// <summary>
    /// Squared, so it has to be compared with a squared reach: 3 apart on X and 4 on Z give 25, not
    /// 5. In 2D the height doesn't count.
    /// </summary>
    protected float _distance(Vector3 a, Vector3 b)
    {
        var apart = a - b;
        return _just2D ? apart.X * apart.X + apart.Z * apart.Z : apart.LengthSquared();
    }

    protected float _getSplitValue(int level, Vector3 position) =>
        _just2D
            ? level % 2 == 0 ? position.X : position.Z
            : (level % 3) switch { 0 => position.X, 1 => position.Y, _ => position.Z };

    protected float _getSplitValue(KdNode node) => _getSplitValue(node.level, node.component.Position);

    /// <summary>Where an item at this position would hang.</summary>
    protected KdNode _findParent(Vector3 position)
    {
        KdNode parent = null;
        for (var current = _root; current != null;)
        {
            parent = current;
            // An equal coordinate goes right, and _add must choose the same side, or it would
            // overwrite a child that already hangs there.
            current = _getSplitValue(current.level, position) < _getSplitValue(current) ? current.left : current.right;
        }
        return parent;
    }

    protected IEnumerable<KdNode> _getNodes()
    {
        for (var node = _root; node != null; node = node.next) yield return node;
    }

    void _add(KdNode node)
    {
        _count++;
        // A node that is added again still has its old children; kept, they would bring stale
        // branches into the new tree.
        node.left = node.right = null;
        node.level = 0;
        var position = node.component.Position;
        var parent = _findParent(position);

        if (_last != null) _last.next = node;
        _last = node;
        if (parent == null)
        {
            _root = node;
            return;
        }
        node.level = parent.level + 1;
        if (_getSplitValue(parent) > _getSplitValue(parent.level, position)) parent.left = node;
        else parent.right = node;
    }

    void _rebuild(List<KdNode> nodes)
    {
        Clear();
        foreach (var node in nodes)
        {
            // _add links each node afresh; with its old link the last one kept could still lead on
            // to a removed node.
            node.next = null;
            _add(node);
        }
    }
}
