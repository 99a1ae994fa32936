namespace Engine;

/// <summary>Gives the widgets for developers their places: those of a column are as wide as it, those of a row as high.</summary>
static class DebugLayout
{
    const float Gap = 4;

    /// <summary>How wide the mark of a scrolling column is that says where one is.</summary>
    public const float Bar = 4;

    /// <summary>What is in a group comes after it.</summary>
    public static void Arrange(ReadOnlySpan<DebugNode> nodes)
    {
        for (var i = nodes.Length - 1; i >= 0; i--) Measure(nodes[i], nodes[i].Parent < 0 ? null : nodes[nodes[i].Parent]);
        for (var i = 0; i < nodes.Length; i++)
        {
            var node = nodes[i];
            var seen = node.Area.Transformed(node.ToPixels);
            node.Clip = node.Parent < 0 ? seen : seen.Intersect(nodes[node.Parent].Clip);
            if (node.IsGroup) Fill(nodes, i);
        }
    }

    static void Measure(DebugNode node, DebugNode? group)
    {
        var inside = Vector2.Max(node.Content, node.Text.Size + new Vector2(node.Least.X, 0));
        var needs = Vector2.Max(inside, node.Least) + new Vector2(node.Style.Padding * 2);
        // What scrolls makes do with any room.
        if (node.Kind == DebugKind.Scroll) needs.Y = 0;
        node.Needs = new Vector2(node.Wanted.X > 0 ? node.Wanted.X : needs.X, node.Wanted.Y > 0 ? node.Wanted.Y : needs.Y);
        if (group is null || node.Floats) return;
        var gap = group.Content == Vector2.Zero ? 0 : Gap;
        group.Content = group.IsRow
            ? new Vector2(group.Content.X + gap + node.Needs.X, MathF.Max(group.Content.Y, node.Needs.Y))
            : new Vector2(MathF.Max(group.Content.X, node.Needs.X), group.Content.Y + gap + node.Needs.Y);
    }

    static void Fill(ReadOnlySpan<DebugNode> nodes, int number)
    {
        var group = nodes[number];
        var room = group.Inner;
        var width = room.Width - (group.HasBar ? Bar + Gap : 0);
        if (group.Kind == DebugKind.Scroll) group.Scrolled = Vector2.Clamp(group.Scrolled, Vector2.Zero, Vector2.Max(Vector2.Zero, group.Content - room.Size));
        var at = room.Min - group.Scrolled;
        var share = ShareOf(nodes, number, room.Size - group.Content);
        for (var i = number + 1; i < group.End; i = nodes[i].End)
        {
            var node = nodes[i];
            if (node.Floats) continue;
            var size = node.Needs;
            if (group.IsRow)
            {
                if (node.Stretches) size.X += share.X;
                if (node.Wanted.Y == 0) size.Y = room.Height;
                node.Area = new Rect(at, size);
                at.X += size.X + Gap;
            }
            else
            {
                if (node.Stretches) size.Y += share.Y;
                if (node.Wanted.X == 0) size.X = MathF.Max(width, group.Kind == DebugKind.Scroll ? group.Content.X : 0);
                node.Area = new Rect(at, size);
                at.Y += size.Y + Gap;
            }
        }
    }

    /// <summary>What each of those that stretch gets of the room that is left.</summary>
    static Vector2 ShareOf(ReadOnlySpan<DebugNode> nodes, int number, Vector2 left)
    {
        var takers = 0;
        for (var i = number + 1; i < nodes[number].End; i = nodes[i].End)
            if (nodes[i].Stretches && !nodes[i].Floats) takers++;
        return Vector2.Max(Vector2.Zero, left) / Math.Max(1, takers);
    }
}
