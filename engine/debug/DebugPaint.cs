/*
 * Paints the laid-out nodes into a draw list, in span order, so later ones cover earlier ones and
 * a group lies behind its contents. For each node the clip is set first, then come the fill, the
 * extra shape of its kind and last the text. Shapes are given in the node's own units, with y
 * growing downwards, and a matrix takes them to the world.
 */
namespace Engine;

/// <summary>Draws the widgets for developers, in pixels.</summary>
static class DebugPaint
{
    static readonly Color mark = Color.Hex("#ffb25a");

    public static void Draw(DrawList to, ReadOnlySpan<DebugNode> nodes)
    {
        if (nodes.IsEmpty) return;
        var pixel = to.PixelSize;
        // World y grows upwards, so y is flipped: pixel (0, 0) lands on the view's upper left
        // corner, and each pixel down lowers y by one pixel size.
        var toWorld = new Matrix3x2(pixel, 0, 0, -pixel, to.View.Left, to.View.Top);
        foreach (var node in nodes)
        {
            if (node.Clip.Width <= 0 || node.Clip.Height <= 0) continue;
            to.Clip = node.Clip.Transformed(toWorld);
            Draw(to, node, node.ToPixels * toWorld);
            // The shapes before left their own tint in the brush, so the text's colour has to be
            // set after them.
            to.Brush = new Vertex { Tint = node.Style.TextColor };
            node.Text.Draw(to, node.TextArea, node.Style.Align, node.ToPixels, toWorld);
        }
    }

    static void Draw(DrawList to, DebugNode node, in Matrix3x2 toWorld)
    {
        Fill(to, toWorld, node.Area, Lit(node));
        switch (node.Kind)
        {
            case DebugKind.Toggle: DrawMark(to, toWorld, node); break;
            case DebugKind.Slider: DrawKnob(to, toWorld, node); break;
            case DebugKind.Field when node.Id == DebugPointer.Writing: DrawCaret(to, toWorld, node); break;
            case DebugKind.Scroll when node.HasBar: DrawBar(to, toWorld, node); break;
        }
    }

    /// <summary>A button is lighter under the pointer and darker while it is held.</summary>
    static Color Lit(DebugNode node)
    {
        var color = node.Style.Fill;
        if (node.Kind != DebugKind.Button || node.Id != DebugPointer.Over) return color;
        // Black and white take on the fill's alpha, so the blend changes the shade but not the
        // opacity.
        return Color.Lerp(color, (node.Id == DebugPointer.Held ? Color.Black : Color.White).WithAlpha(color.A), 0.2f);
    }

    static void DrawMark(DrawList to, in Matrix3x2 toWorld, DebugNode node)
    {
        var side = node.Style.TextSize;
        var box = new Rect(node.Inner.Left, node.Inner.Center.Y - side / 2, side, side);
        Fill(to, toWorld, box, DebugStyle.Field.Fill);
        if (node.Value > 0) Fill(to, toWorld, box.Grown(-side * 0.2f), mark);
    }

    static void DrawKnob(DrawList to, in Matrix3x2 toWorld, DebugNode node)
    {
        var way = node.Inner;
        Fill(to, toWorld, new Rect(way.Min, new Vector2(way.Width * node.Value, way.Height)), mark.WithAlpha(0.4f));
        // The knob is 8 wide and centred on the value, so at 0 and 1 it sticks out of the inner
        // area by 4.
        Fill(to, toWorld, new Rect(way.Left + way.Width * node.Value - 4, way.Bottom, 8, way.Height), mark);
    }

    static void DrawCaret(DrawList to, in Matrix3x2 toWorld, DebugNode node) =>
        Fill(to, toWorld, new Rect(node.TextArea.Left + node.Text.WidthOf(DebugPointer.Caret), node.Inner.Bottom, 2, node.Inner.Height), mark);

    static void DrawBar(DrawList to, in Matrix3x2 toWorld, DebugNode node)
    {
        var room = node.Inner;
        // With 100 of 400 visible, part is 0.25: the bar is 25 high and, scrolled by 300, runs
        // from 75 to 100.
        var part = room.Height / node.Content.Y;
        Fill(to, toWorld, new Rect(node.Area.Right - DebugLayout.Bar, room.Bottom + node.Scrolled.Y * part, DebugLayout.Bar, room.Height * part), Color.White.WithAlpha(0.4f));
    }

    static void Fill(DrawList to, in Matrix3x2 toWorld, in Rect area, Color color)
    {
        if (color.A <= 0) return;
        to.Brush = new Vertex { Tint = color };
        to.Quad(Texture.White, toWorld, area, new Rect(0, 0, 1, 1));
    }
}
