namespace Engine;

/// <summary>Things that are ordered among each other.</summary>
sealed class Layering
{
    public struct Item
    {
        public ulong Rank;
        public int Sequence;
        public Transform? OnMap;
        public Renderer? Renderer;
        public Layering? Inner;
    }

    static readonly Comparison<Item> byRank = static (a, b) =>
        a.Rank != b.Rank ? a.Rank.CompareTo(b.Rank) : a.Sequence.CompareTo(b.Sequence);

    Item[] items = new Item[16];
    int count;

    public ReadOnlySpan<Item> Items => items.AsSpan(0, count);

    public void Clear()
    {
        Array.Clear(items, 0, count);
        count = 0;
    }

    /// <param name="sorted">Null: behind all that follows and before all that came.</param>
    /// <param name="onMap">What stands lower on the map covers what stands higher.</param>
    public void Add(ISorted? sorted, Transform? onMap, Renderer? renderer, Layering? inner)
    {
        if (count == items.Length) Array.Resize(ref items, count * 2);
        items[count] = new Item
        {
            Rank = RankOf(sorted?.SortingLayer, sorted?.SortingOrder ?? 0),
            Sequence = count,
            OnMap = onMap,
            Renderer = renderer,
            Inner = inner,
        };
        count++;
    }

    public void Sort()
    {
        var sorted = true;
        var span = items.AsSpan(0, count);
        for (var i = 0; i < span.Length; i++)
        {
            ref var item = ref span[i];
            if (item.OnMap is not null) item.Rank = item.Rank & 0xffff_ffff_0000_0000 | Depth(item.OnMap.Position.Y);
            if (sorted && i > 0 && byRank(span[i - 1], item) > 0) sorted = false;
        }
        if (!sorted) span.Sort(byRank);
    }

    static ulong RankOf(string? layer, int order) =>
        (ulong)Math.Max(0, SortingLayerNames.Find(layer ?? "Default")) << 48
        | (ulong)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue) << 32
        | 0x8000_0000;

    /// <summary>Grows as y falls; 0 is where things without a place on the map are.</summary>
    static uint Depth(float y)
    {
        var bits = BitConverter.SingleToInt32Bits(-y + 0f);
        return (uint)(bits < 0 ? ~bits : bits | int.MinValue);
    }
}
