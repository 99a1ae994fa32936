/*
 * Backs JPSHeap with a plain array, of which only the first Count places are in use.
 */
namespace JPS_B;

/// <summary>Nodes in an array of fixed size.</summary>
public class JPSNodeList(int capacity)
{
    readonly JPSNode[] _data = new JPSNode[capacity];

    public int Count { get; private set; }

    public JPSNode this[int index]
    {
        get => _data[index];
        set => _data[index] = value;
    }

    public JPSNode GetFirst() => Count > 0 ? _data[0] : null;

    public void Add(JPSNode node) => _data[Count++] = node;

    /// <summary>Drops the last one.</summary>
    public void PopMax() => _data[--Count] = null;

    /// <summary>
    /// Together with PopMax this removes the head: the last node overwrites it, then the last place
    /// is dropped. Needs at least one node.
    /// </summary>
    public void CopyTailToHead() => _data[0] = _data[Count - 1];

    public void Clear()
    {
        Array.Clear(_data, 0, Count);
        Count = 0;
    }
}
