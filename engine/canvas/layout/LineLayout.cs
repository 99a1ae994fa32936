/*
 * Places the shown children of a group in a line and reports how much room that line needs. Sizes
 * go through lists of extents that run parallel to the list of children, one for widths and one
 * for heights. Widths come first, because a child's height is asked for the width it was given.
 * IsRow then decides for each axis whether extents add up or lie side by side.
 */
namespace Engine;

/// <summary>One child after the other: see <see cref="RowLayout"/> and <see cref="ColumnLayout"/>.</summary>
public abstract class LineLayout : LayoutGroup
{
    float spacing;
    Sizing widths, heights;

    /// <summary>Between one child and the next.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    public Sizing Widths { get => widths; set => Set(ref widths, value); }
    public Sizing Heights { get => heights; set => Set(ref heights, value); }

    private protected abstract bool IsRow { get; }

    public override float MinWidth => WidthOf(least: true);
    public override float PreferredWidth => WidthOf(least: false);
    public override float MinHeight(float width) => HeightOf(width, least: true);
    public override float PreferredHeight(float width) => HeightOf(width, least: false);

    internal override void Arrange()
    {
        using var children = Buffers<SceneObject>.Rent(out var shown);
        using var across = Buffers<Extent>.Rent(out var xs);
        using var down = Buffers<Extent>.Rent(out var ys);
        var inner = Inner;
        List(shown);
        TakeWidths(shown, xs, inner.Width);
        TakeHeights(shown, xs, ys, inner.Height);

        // Distances from the left and from the top, as they are read.
        var x = inner.Left + (IsRow ? Left(xs, inner.Width) * Align.X : 0);
        // With 30 left over in a column, Align.Y 1 puts nothing before the first child, 0.5 puts
        // 15 and 0 all 30.
        var y = inner.Bottom + (IsRow ? 0 : Left(ys, inner.Height) * (1 - Align.Y));
        for (var i = 0; i < shown.Count; i++)
        {
            // A child shorter than its room moves within it: room 50, length 30 and Align.X 0.5
            // shift it by 10.
            Put(shown[i], x + (xs[i].Room - xs[i].Length) * Align.X, y + (ys[i].Room - ys[i].Length) * (1 - Align.Y), xs[i].Length, ys[i].Length);
            // Steps by the room and not by the length, so that slack in one room doesn't pull the
            // next child closer.
            if (IsRow) x += xs[i].Room + spacing;
            else y += ys[i].Room + spacing;
        }
    }

    float WidthOf(bool least)
    {
        using var children = Buffers<SceneObject>.Rent(out var shown);
        using var across = Buffers<Extent>.Rent(out var xs);
        List(shown);
        foreach (var child in shown) xs.Add(Extent.WidthOf(child, widths));
        // Children that wish for 30 and 50, with spacing 10 and 10 of padding, make 100 in a row
        // and 60 in a column.
        return Sum(xs, least, IsRow) + Padding.Width;
    }

    float HeightOf(float width, bool least)
    {
        using var children = Buffers<SceneObject>.Rent(out var shown);
        using var across = Buffers<Extent>.Rent(out var xs);
        using var down = Buffers<Extent>.Rent(out var ys);
        List(shown);
        TakeWidths(shown, xs, width - Padding.Width);
        // No height is given out here, since it is what is being asked for; the widths must
        // already be final.
        for (var i = 0; i < shown.Count; i++) ys.Add(Extent.HeightOf(shown[i], heights, xs[i].Length));
        return Sum(ys, least, !IsRow) + Padding.Height;
    }

    void List(List<SceneObject> into)
    {
        foreach (var child in SceneObject.ChildList)
            if (Counts(child)) into.Add(child);
    }

    void TakeWidths(List<SceneObject> shown, List<Extent> xs, float room)
    {
        foreach (var child in shown) xs.Add(Extent.WidthOf(child, widths));
        Give(xs, room, inLine: IsRow);
    }

    void TakeHeights(List<SceneObject> shown, List<Extent> xs, List<Extent> ys, float room)
    {
        for (var i = 0; i < shown.Count; i++) ys.Add(Extent.HeightOf(shown[i], heights, xs[i].Length));
        Give(ys, room, inLine: !IsRow);
    }

    void Give(List<Extent> extents, float room, bool inLine)
    {
        // Gaps come off first: with room 100, three children and spacing 5, the extents share 90.
        // Across the line each child is offered the whole room.
        if (inLine) Extent.GiveInLine(extents, room - Gaps(extents));
        else Extent.GiveToEach(extents, room);
    }

    float Sum(List<Extent> extents, bool least, bool inLine)
    {
        float sum = 0, most = 0;
        foreach (var extent in extents)
        {
            var length = least ? extent.Least : extent.Wish;
            sum += length;
            most = MathF.Max(most, length);
        }
        return inLine ? sum + Gaps(extents) : most;
    }

    /// <summary>
    /// The lower bound keeps an empty group from counting -1 gaps.
    /// </summary>
    float Gaps(List<Extent> extents) => MathF.Max(0, extents.Count - 1) * spacing;

    /// <summary>What remains of the room in the direction of the line; below 0 where it doesn't suffice.</summary>
    float Left(List<Extent> extents, float room)
    {
        foreach (var extent in extents) room -= extent.Room;
        return room - Gaps(extents);
    }
}

/// <summary>From left to right.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override bool IsRow => true;
}

/// <summary>From top to bottom.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override bool IsRow => false;
}
