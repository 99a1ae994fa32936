namespace Engine;

/// <summary>The text of a widget, measured and ready to be drawn.</summary>
sealed class DebugText
{
    readonly TextBlock block = new();
    readonly TextMesh mesh = new();
    Vector2 room;
    Align align;

    public string Text => block.Text;

    public Vector2 Size { get; private set; }

    public void Set(string text, DebugStyle style)
    {
        var form = new TextForm(style.TextSize, style.Bold);
        if (block.Text == text && block.Form == form) return;
        block.Text = text;
        block.Form = form;
        block.Break(TextRoom.Endless);
        Size = block.Size;
        room = default;
    }

    /// <summary>How far the pen is behind so many characters of the first line.</summary>
    public float WidthOf(int characters)
    {
        if (block.Lines.Count == 0) return 0;
        var walker = block.Walk(0);
        var width = 0f;
        while (walker.Next < characters && walker.Move()) width += walker.Advance;
        return width;
    }

    /// <summary>The gap between two characters that is nearest to this distance from the start.</summary>
    public int IndexAt(float x)
    {
        if (block.Lines.Count == 0) return 0;
        var walker = block.Walk(0);
        var at = 0f;
        while (walker.Move())
        {
            if (x < at + walker.Advance / 2) return walker.At;
            at += walker.Advance;
        }
        return block.Text.Length;
    }

    /// <param name="toPixels">From the widget's units to pixels, both from the upper left corner down.</param>
    public void Draw(DrawList to, in Rect area, Align inside, in Matrix3x2 toPixels, in Matrix3x2 toWorld)
    {
        if (Size.X <= 0) return;
        if (room != area.Size || align != inside)
        {
            (room, align) = (area.Size, inside);
            block.Place(new Rect(Vector2.Zero, room), align);
            mesh.Drop();
        }
        var scale = new Vector2(toPixels.M21, toPixels.M22).Length();
        if (!mesh.Fits(scale)) mesh.Build(block, scale, default);
        // Texts are written upwards from their lower left corner, which stands on a whole pixel.
        var placed = Matrix3x2.CreateScale(1 / scale, -1 / scale) * Matrix3x2.CreateTranslation(area.Left, area.Top) * toPixels;
        placed.M31 = MathF.Round(placed.M31);
        placed.M32 = MathF.Round(placed.M32);
        mesh.Draw(to, placed * toWorld, int.MaxValue, default);
    }
}
