/*
 * Turns a list of points into triangles by laying cuts across the band and filling the space
 * between each cut and the one before. The static Draw removes coinciding points, then walks the
 * rest: End makes the cuts of the first and last point, Join those of the points between. Both
 * hand them to Continue, which remembers the last cut and draws a plain piece or one with the
 * sprite. The cuts must therefore come in order along the band, with left and right never swapped.
 */
namespace Engine;

/// <summary>Draws a band along points. Its joints neither gape nor cover themselves, so it may be transparent.</summary>
struct Ribbon
{
    /// <summary>A point of the band's middle.</summary>
    public readonly record struct Point(Vector2 At, float HalfWidth, Color Tint);

    /// <summary>Where the band is cut across: the way from its middle to both edges.</summary>
    readonly record struct Cut(Vector2 At, Vector2 Left, Vector2 Right, Color Tint, float Along);

    /// <summary>
    /// Bends in radians, about 1, 103 and 149 degrees: below the first a joint counts as straight,
    /// from the second a square one is cut off, above the third its inner edges no longer meet.
    /// </summary>
    const float Straight = 0.02f, Pointed = 1.8f, Hairpin = 2.6f;

    DrawList to;
    Sprite? sprite;
    bool round, begun;
    float repeatsPerUnit, along;
    Cut last;

    /// <param name="sprite">Drawn from left to right along the band; without one it is plain.</param>
    /// <param name="repeatsPerUnit">0 stretches the sprite over the whole length.</param>
    /// <param name="round">Round joints and ends instead of square ones.</param>
    public static void Draw(DrawList to, List<Point> points, Sprite? sprite, float repeatsPerUnit, bool round)
    {
        // This shortens the caller's list. Afterwards neighbours are apart, so directions can be
        // normalized and the length of two or more points isn't 0.
        var length = DropTwins(points);
        if (points.Count < 2) return;
        var ribbon = new Ribbon { to = to, sprite = sprite, round = round, repeatsPerUnit = repeatsPerUnit > 0 ? repeatsPerUnit : 1 / length };
        var into = Vector2.Zero;
        for (var i = 0; i < points.Count; i++)
        {
            var ahead = i < points.Count - 1 ? points[i + 1].At - points[i].At : Vector2.Zero;
            if (i == 0) ribbon.End(points[i], -ahead.Normalized(), begins: true);
            else if (i == points.Count - 1) ribbon.End(points[i], into.Normalized(), begins: false);
            else ribbon.Join(points[i], into, ahead);
            // Added after the point's own cuts, so that they all carry the length up to that
            // point.
            ribbon.along += ahead.Length();
            into = ahead;
        }
    }

    /// <summary>Points on each other have no direction between them. Answers the length of what is left.</summary>
    static float DropTwins(List<Point> points)
    {
        var (kept, length) = (0, 0f);
        for (var i = 0; i < points.Count; i++)
        {
            // Measured from the last point kept, not the last one seen: with steps of 0.00004 the
            // fourth point is 0.00012 away and stays, so slow curves don't vanish.
            var step = kept == 0 ? 0 : Vector2.Distance(points[kept - 1].At, points[i].At);
            if (kept > 0 && step < 1e-4f) continue;
            length += step;
            points[kept++] = points[i];
        }
        points.RemoveRange(kept, points.Count - kept);
        return length;
    }

    void End(in Point point, Vector2 outward, bool begins)
    {
        // At the beginning outward points against the band, so its left is turned round to be the
        // band's left.
        var left = begins ? -LeftOf(outward) : LeftOf(outward);
        if (!round)
        {
            // Like the edges of a plain band, its end fades over a pixel.
            var faded = point with { At = point.At + outward * to.PixelSize, Tint = point.Tint.WithAlpha(0) };
            if (begins && sprite is null) Continue(faded, left, -left);
            Continue(point, left, -left);
            if (!begins && sprite is null) Continue(faded, left, -left);
            return;
        }
        var steps = StepsFor(point, MathF.PI / 2);
        for (var i = 0; i <= steps; i++)
        {
            // A quarter turn moves both edges between the sides and the tip. The beginning runs
            // from tip to sides, the other end from sides to tip, which keeps the cuts in order.
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * (begins ? steps - i : i) / steps);
            Continue(point, outward * sin + left * cos, outward * sin - left * cos);
        }
    }

    void Join(in Point point, Vector2 into, Vector2 ahead)
    {
        // The signed turn from one piece to the next, positive to the left.
        var angle = MathF.Atan2(into.X * ahead.Y - into.Y * ahead.X, Vector2.Dot(into, ahead));
        var (bend, side) = (MathF.Abs(angle), MathF.Sign(angle));
        var left = LeftOf(into).Normalized();
        // Half way between both normals and longer by 1 / cos(bend / 2), so that it reaches both
        // edges: 1.41 half widths at 90 degrees. The cap keeps the divisor away from 0 when the
        // band turns back on itself.
        var corner = Turned(left, angle / 2) / MathF.Cos(MathF.Min(bend, Hairpin) / 2);
        if (bend < Straight)
        {
            Continue(point, corner, -corner);
            return;
        }
        // The inner edges meet in one point, no further away than the pieces are long.
        var room = MathF.Min(into.Length(), ahead.Length()) / point.HalfWidth;
        var inner = bend > Hairpin ? Vector2.Zero : corner * side * MathF.Min(1, room / corner.Length());
        // No steps means one cut with a pointed corner; one step means two cuts, which take the
        // corner off where its point would reach too far.
        var steps = round ? StepsFor(point, bend) : bend < Pointed ? 0 : 1;
        for (var i = 0; i <= steps; i++)
        {
            var outer = -side * (steps == 0 ? corner : Turned(left, angle * i / steps));
            // The inner edge lies on the side that the band turns to; the order keeps left on the
            // left.
            if (side > 0) Continue(point, inner, outer);
            else Continue(point, outer, inner);
        }
    }

    /// <param name="left">To the edge, in half widths.</param>
    void Continue(in Point point, Vector2 left, Vector2 right)
    {
        // The first cut is only remembered, as there is nothing yet to join it to.
        var next = new Cut(point.At, left * point.HalfWidth, right * point.HalfWidth, point.Tint, along * repeatsPerUnit);
        if (begun && sprite is null) DrawPlain(last, next);
        else if (begun) DrawRepeated(last, next);
        begun = true;
        last = next;
    }

    readonly void DrawRepeated(Cut from, in Cut end)
    {
        // Cuts the piece at each whole repeat: from 0.75 to 2.25 it becomes 0.75 to 1, 1 to 2 and
        // 2 to 2.25. Cuts of a joint share one Along, so the loop and its division are skipped.
        for (var whole = MathF.Floor(from.Along) + 1; whole < end.Along; whole++)
        {
            var cut = Between(from, end, (whole - from.Along) / (end.Along - from.Along));
            Draw(from, cut with { Along = whole });
            from = cut with { Along = whole };
        }
        Draw(from, end);
    }

    readonly void Draw(in Cut a, in Cut b)
    {
        to.Add(sprite!.Texture, 4, 6, out var v, out var i, out var first);
        var uv = sprite.Uv;
        // Both ends count from the repeat in which the piece begins, so an end at 2 after a start
        // at 1 gives the sprite's right edge, not its left.
        var start = MathF.Floor(a.Along);
        var (from, end) = (uv.Left + (a.Along - start) * uv.Width, uv.Left + MathF.Min(1, b.Along - start) * uv.Width);
        v[0] = Corner(a.At + a.Left, a.Tint, 1, new(from, uv.Bottom));
        v[1] = Corner(a.At + a.Right, a.Tint, 1, new(from, uv.Top));
        v[2] = Corner(b.At + b.Left, b.Tint, 1, new(end, uv.Bottom));
        v[3] = Corner(b.At + b.Right, b.Tint, 1, new(end, uv.Top));
        Join(i, first, 0, 2);
    }

    /// <summary>With edges that fade over a pixel.</summary>
    readonly void DrawPlain(in Cut a, in Cut b)
    {
        to.Add(Texture.White, 8, 18, out var v, out var i, out var first);
        Across(a, v);
        Across(b, v[4..]);
        // Three strips side by side: the fading left edge, the full middle and the fading right
        // edge. Each cut has four corners, hence the step of 4.
        for (var column = 0; column < 3; column++) Join(i[(column * 6)..], first + column, 0, 4);
    }

    readonly void Across(in Cut cut, Span<Vertex> room)
    {
        // Half the fade lies on each side of the edge: with a half width of 5 and pixels of size
        // 1, the band is full up to 4.5 and gone at 5.5.
        var fade = to.PixelSize / 2;
        room[0] = Corner(cut.At + cut.Left + cut.Left.Normalized() * fade, cut.Tint, 0);
        room[1] = Corner(cut.At + cut.Left - cut.Left.Normalized() * fade, cut.Tint, 1);
        room[2] = Corner(cut.At + cut.Right - cut.Right.Normalized() * fade, cut.Tint, 1);
        room[3] = Corner(cut.At + cut.Right + cut.Right.Normalized() * fade, cut.Tint, 0);
    }

    readonly Vertex Corner(Vector2 at, Color tint, float alpha, Vector2 uv = default)
    {
        // Starts as a copy of the brush, so its other settings reach each corner.
        var corner = to.Brush;
        Color brush = corner.Tint;
        corner.Position = at;
        corner.Uv = uv;
        corner.Tint = (brush * tint).WithAlpha(brush.A * tint.A * alpha);
        return corner;
    }

    /// <summary>Two triangles between two neighbours and the two that lie so much further.</summary>
    static void Join(Span<int> i, int first, int from, int step)
    {
        i[0] = first + from;
        i[1] = first + from + 1;
        i[2] = first + from + step + 1;
        i[3] = first + from;
        i[4] = first + from + step + 1;
        i[5] = first + from + step;
    }

    /// <summary>
    /// Grows with the root of the radius in pixels: a quarter circle of 16 pixels gets 1.57 * 4, so
    /// 6 steps. At least 1, because callers divide by it.
    /// </summary>
    readonly int StepsFor(in Point point, float angle) =>
        Math.Clamp((int)(angle * MathF.Sqrt(point.HalfWidth / to.PixelSize)), 1, 24);

    /// <summary>
    /// Along is left at 0; the caller sets the exact whole number, free of rounding.
    /// </summary>
    static Cut Between(in Cut a, in Cut b, float t) => new(
        Vector2.Lerp(a.At, b.At, t), Vector2.Lerp(a.Left, b.Left, t), Vector2.Lerp(a.Right, b.Right, t), Color.Lerp(a.Tint, b.Tint, t), 0);

    /// <summary>
    /// A quarter turn counter-clockwise that keeps the length, so a unit vector needs a unit
    /// direction.
    /// </summary>
    static Vector2 LeftOf(Vector2 direction) => new(-direction.Y, direction.X);

    static Vector2 Turned(Vector2 v, float radians)
    {
        var (sin, cos) = MathF.SinCos(radians);
        return new Vector2(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }
}
