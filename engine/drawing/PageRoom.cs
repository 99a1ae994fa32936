namespace Engine;

/// <summary>Fills a page with rectangles that come one by one, each where it reaches down least.</summary>
sealed class PageRoom(int width, int height)
{
    /// <summary>The lower edge of what is there, from left to right.</summary>
    readonly List<Step> edge = [new Step(0, 0)];

    readonly record struct Step(int Left, int Depth);

    public void Clear()
    {
        edge.Clear();
        edge.Add(new Step(0, 0));
    }

    /// <summary>False when there is no room left for it.</summary>
    public bool Find(int w, int h, out int x, out int y)
    {
        (x, y) = (0, int.MaxValue);
        for (var i = 0; i < edge.Count && edge[i].Left + w <= width; i++)
            if (DepthFrom(i, w) is var depth && depth < y) (x, y) = (edge[i].Left, depth);
        if (y > height - h) return false;
        Cover(x, w, y + h);
        return true;
    }

    int DepthFrom(int first, int w)
    {
        var depth = 0;
        for (var i = first; i < edge.Count && edge[i].Left < edge[first].Left + w; i++) depth = Math.Max(depth, edge[i].Depth);
        return depth;
    }

    void Cover(int x, int w, int depth)
    {
        var first = edge.FindIndex(step => step.Left == x);
        var behind = edge.FindLastIndex(step => step.Left <= x + w);
        var rest = edge[behind] with { Left = x + w };
        edge.RemoveRange(first, behind - first + 1);
        if (rest.Left < width) edge.Insert(first, rest);
        edge.Insert(first, new Step(x, depth));
    }
}
