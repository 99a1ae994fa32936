namespace Engine;

/// <summary>Where each row of a list begins.</summary>
sealed class ListRows
{
    // One more than there are rows: the last is where the next row would begin.
    float[] starts = [0];

    public int Count { get; private set; }
    public float Spacing { get; private set; }

    /// <summary>From the first row's beginning to the last one's end.</summary>
    public float Length => Count == 0 ? 0 : starts[Count] - Spacing;

    public void Clear() => Count = 0;

    public void Measure(int count, float spacing, Func<int, float> sizeOf)
    {
        (Count, Spacing) = (count, spacing);
        if (starts.Length <= count) starts = new float[count + 1];
        for (var i = 0; i < count; i++) starts[i + 1] = starts[i] + MathF.Max(0, sizeOf(i)) + spacing;
    }

    public float StartOf(int row) => starts[row];
    public float SizeOf(int row) => starts[row + 1] - starts[row] - Spacing;

    /// <summary>The row that covers a place; the nearest one outside of the list.</summary>
    public int At(float place)
    {
        var found = Array.BinarySearch(starts, 0, Count, place);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, Math.Max(0, Count - 1));
    }
}
