namespace JPS_B;

/// <summary>Nodes of which the most promising, with the smallest total, is always at hand.</summary>
public class JPSHeap(int capacity)
{
    readonly JPSNodeList _heap = new(capacity);

    public int Count() => _heap.Count;

    public void Clear() => _heap.Clear();

    public JPSNode Max() => _heap.GetFirst();

    public void InsertNewone(JPSNode node)
    {
        _heap.Add(node);
        ShiftUp(_heap.Count - 1);
    }

    /// <summary>Takes the place of the node on the same cell when it is better. False when it isn't, or there is none.</summary>
    public bool InsertSmaller(JPSNode node)
    {
        for (var i = 0; i < _heap.Count; i++)
        {
            if (_heap[i]._Pos != node._Pos) continue;
            if (node._Total >= _heap[i]._Total) return false;
            _heap[i] = node;
            ShiftUp(i);
            return true;
        }
        return false;
    }

    public JPSNode PopMax()
    {
        var best = Max();
        _heap.CopyTailToHead();
        _heap.PopMax();
        ShiftDown(0);
        return best;
    }

    public void BuildHeap()
    {
        for (var i = _heap.Count / 2; i >= 0; i--) ShiftDown(i);
    }

    public void ShiftUp(int i)
    {
        for (var parent = (i - 1) / 2; i > 0 && _heap[i]._Total <= _heap[parent]._Total; (i, parent) = (parent, (parent - 1) / 2)) Swap(i, parent);
    }

    public void ShiftDown(int i)
    {
        for (var child = 2 * i + 1; child < _heap.Count; child = 2 * i + 1)
        {
            if (child + 1 < _heap.Count && _heap[child + 1]._Total < _heap[child]._Total) child++;
            if (_heap[i]._Total < _heap[child]._Total) return;
            Swap(i, child);
            i = child;
        }
    }

    void Swap(int a, int b) => (_heap[a], _heap[b]) = (_heap[b], _heap[a]);
}
