namespace Engine;

/// <summary>Things that are ordered among each other.</summary>
sealed class Layering
{
    public struct Item
    {
        /// <summary>By layer, order and queue.</summary>
        public ulong Rank;
        /// <summary>Within a rank by place on the map, then as they came.</summary>
        public ulong Within;
        public Transform? OnMap;
        public Renderer? Renderer;
        public Layering? Inner;
    }

    static readonly Comparison<Item> byRank = static (a, b) =>
        a.Rank != b.Rank ? a.Rank.CompareTo(b.Rank) : a.Within.CompareTo(b.Within);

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
            Rank = RankOf(sorted),
            Within = 0x8000_0000ul << 32 | (uint)count,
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
            if (item.OnMap is not null) item.Within = (ulong)Depth(item.OnMap.Position.Y) << 32 | (uint)item.Within;
            if (sorted && i > 0 && byRank(span[i - 1], item) > 0) sorted = false;
        }
        if (!sorted) span.Sort(byRank);
    }

    static ulong RankOf(ISorted? sorted) =>
        (ulong)Math.Max(0, SortingLayerNames.Find(sorted?.SortingLayer ?? "Default")) << 48
        | (ulong)(Math.Clamp(sorted?.SortingOrder ?? 0, short.MinValue, short.MaxValue) - short.MinValue) << 32
        | (uint)((sorted as Renderer)?.RenderQueue ?? 0) ^ 0x8000_0000;

    /// <summary>Grows as y falls; 0 is where things without a place on the map are.</summary>
    static uint Depth(float y)
    {
        var bits = BitConverter.SingleToInt32Bits(-y + 0f);
        return (uint)(bits < 0 ? ~bits : bits | int.MinValue);
    }
}
