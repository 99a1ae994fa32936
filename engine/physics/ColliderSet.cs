using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>The running colliders in the order in which they joined.</summary>
/// <remarks>
/// Their bounds lie side by side and are tested eight at a time. Up to some hundred colliders on one screen that is faster
/// than keeping them sorted along an axis, and what is found is in order already.
/// </remarks>
sealed class ColliderSet
{
    const int Lanes = 8;
    const int Stale = int.MinValue;

    Collider?[] items = [];
    Transform[] places = [];
    int[] seen = [];
    float[] left = [], bottom = [], right = [], top = [];
    int[] near = [];
    int count, gaps;
    uint joined;

    public int Count => count;
    public Collider? this[int slot] => items[slot];

    public void Add(Collider collider)
    {
        if (count == items.Length) Grow();
        items[count] = collider;
        places[count] = collider.Transform;
        seen[count] = Stale;
        collider.Slot = count++;
        collider.Joined = ++joined;
    }

    public void Remove(Collider collider)
    {
        if (collider.Slot < 0) return;
        items[collider.Slot] = null;
        left[collider.Slot] = float.NaN;
        collider.Slot = -1;
        gaps++;
    }

    public void MarkChanged(Collider collider)
    {
        if (collider.Slot >= 0) seen[collider.Slot] = Stale;
    }

    /// <summary>Looks where everybody is now.</summary>
    public void Update()
    {
        if (gaps > 0) Close();
        for (var i = 0; i < count; i++)
            if (places[i].Version != seen[i]) Measure(i);
    }

    /// <summary>The slots, from the first one on, whose bounds meet the area; valid until the next call.</summary>
    public ReadOnlySpan<int> Near(in Rect area, int first = 0)
    {
        var found = 0;
        var (minX, minY) = (Vector256.Create(area.Left), Vector256.Create(area.Bottom));
        var (maxX, maxY) = (Vector256.Create(area.Right), Vector256.Create(area.Top));
        for (var i = first; i < count; i += Lanes)
        {
            var meets = Vector256.LessThanOrEqual(Vector256.Create(left, i), maxX)
                & Vector256.GreaterThanOrEqual(Vector256.Create(right, i), minX)
                & Vector256.LessThanOrEqual(Vector256.Create(bottom, i), maxY)
                & Vector256.GreaterThanOrEqual(Vector256.Create(top, i), minY);
            for (var bits = meets.ExtractMostSignificantBits(); bits != 0; bits &= bits - 1)
                near[found++] = i + System.Numerics.BitOperations.TrailingZeroCount(bits);
        }
        return near.AsSpan(0, found);
    }

    public Rect BoundsOf(int slot) => Rect.Between(new Vector2(left[slot], bottom[slot]), new Vector2(right[slot], top[slot]));

    void Measure(int slot)
    {
        var collider = items[slot]!;
        collider.Shape = collider.Measure();
        seen[slot] = places[slot].Version;
        var bounds = collider.Shape.Bounds;
        (left[slot], bottom[slot], right[slot], top[slot]) = (bounds.Left, bounds.Bottom, bounds.Right, bounds.Top);
    }

    void Close()
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            if (items[i] is not { } collider) continue;
            collider.Slot = kept;
            items[kept] = collider;
            places[kept] = places[i];
            seen[kept] = seen[i];
            (left[kept], bottom[kept], right[kept], top[kept]) = (left[i], bottom[i], right[i], top[i]);
            kept++;
        }
        Array.Clear(items, kept, count - kept);
        Array.Clear(places, kept, count - kept);
        Array.Fill(left, float.NaN, kept, count - kept);
        count = kept;
        gaps = 0;
    }

    void Grow()
    {
        var size = Math.Max(64, items.Length * 2);
        Array.Resize(ref items, size);
        Array.Resize(ref places, size);
        Array.Resize(ref seen, size);
        Array.Resize(ref near, size);
        // Room to read a full row of lanes from any slot; what is behind the last collider meets nothing.
        Array.Resize(ref left, size + Lanes);
        Array.Resize(ref bottom, size + Lanes);
        Array.Resize(ref right, size + Lanes);
        Array.Resize(ref top, size + Lanes);
        Array.Fill(left, float.NaN, count, left.Length - count);
    }
}
