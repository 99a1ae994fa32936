/// <summary>Hands out marks of time, each once, when they have been reached.</summary>
public class ChronographCounter(int unit, int minInclude, int maxExclude)
{
    readonly Queue<int> m_counts = new(unit == 0 ? [] : Enumerable.Range(0, (maxExclude - minInclude) / unit).Select(i => minInclude + i * unit));

    /// <summary>One mark a call, the earliest first.</summary>
    public bool Count(int value, out int count)
    {
        if (!m_counts.TryPeek(out count) || value < count)
        {
            count = 0;
            return false;
        }
        Remove();
        return true;
    }

    public void Remove() => m_counts.TryDequeue(out _);

    public bool HasFnished() => m_counts.Count == 0;
}
