namespace Engine;

/// <summary>Shows the line of a text input, with caret and selection, and keeps the caret in view.</summary>
sealed class TextLineView
{
    const float CaretWidth = 2.5f;

    readonly SceneObject area;
    readonly Label label;
    readonly Image selection, caret;

    /// <summary>Puts the label of the text into a window of its own, in which it can move.</summary>
    public TextLineView(Label label)
    {
        this.label = label;
        label.Markup = label.Wraps = false;
        var text = label.SceneObject;
        selection = new Image { Tint = new Color(0.35f, 0.65f, 1, 0.4f), TakesPointer = false };
        caret = new Image { TakesPointer = false };
        area = new SceneObject("Line", text.RectTransform!.Place) { new Mask() };
        var place = text.SiblingIndex;
        text.Parent!.Add(area);
        area.SiblingIndex = place;
        area.Add(new SceneObject("Selection", Place.LeftStrip(0)) { selection });
        area.Add(text);
        text.RectTransform.Place = Place.Fill;
        area.Add(new SceneObject("Caret", Place.LeftStrip(CaretWidth)) { caret });
        caret.SceneObject.Active = selection.SceneObject.Active = false;
    }

    public void Show(TextEditor editor, bool isWriting, bool caretIsLit)
    {
        if (label.Text != editor.Text) label.Text = editor.Text;
        var room = area.RectTransform!.Width;
        Follow(WidthOf(editor.Text.Length), isWriting ? WidthOf(editor.Caret) : 0, room);

        caret.Tint = label.Tint.WithAlpha(caretIsLit ? 1 : 0);
        caret.SceneObject.Active = isWriting;
        selection.SceneObject.Active = isWriting && editor.Start != editor.End;
        if (!isWriting) return;
        var height = label.Size * 1.25f;
        Stand(caret, PlaceOf(editor.Caret) - CaretWidth / 2, CaretWidth, height);
        Stand(selection, PlaceOf(editor.Start), PlaceOf(editor.End) - PlaceOf(editor.Start), height);
    }

    /// <summary>The gap between two characters that is nearest to the pointer.</summary>
    public int IndexAt(in PointerEvent pointer)
    {
        var x = pointer.In(area.Transform).X - area.RectTransform!.Rect.Left - Origin;
        var walker = Walk();
        var at = 0f;
        while (walker.Move())
        {
            if (x < at + walker.Advance / 2) return walker.At;
            at += walker.Advance;
        }
        return label.Text.Length;
    }

    /// <summary>From the left edge of the window.</summary>
    float PlaceOf(int index) => Origin + WidthOf(index);

    /// <summary>Where the text begins.</summary>
    float Origin
    {
        get
        {
            var rect = label.SceneObject.RectTransform!;
            // Blanks at the end don't count when the label is aligned.
            return rect.AnchoredPosition.X - rect.ExtraSize.X / 2 + (rect.Width - WidthOf(label.Text.TrimEnd().Length)) * label.Align.X;
        }
    }

    float WidthOf(int characters)
    {
        var walker = Walk();
        var width = 0f;
        while (walker.Next < characters && walker.Move()) width += walker.Advance;
        return width;
    }

    TextWalker Walk()
    {
        var walker = new TextWalker(label.Text, TextRun.Plain, new TextForm(label.Size, label.Bold));
        walker.Restart(0);
        return walker;
    }

    /// <summary>A text longer than the window moves so that the caret is seen.</summary>
    void Follow(float width, float caretAt, float room)
    {
        var rect = label.SceneObject.RectTransform!;
        var hidden = MathF.Max(0, width + CaretWidth - room);
        var moved = hidden == 0 ? 0 : -(rect.AnchoredPosition.X - rect.ExtraSize.X / 2);
        if (caretAt - moved > room - CaretWidth) moved = caretAt - room + CaretWidth;
        if (caretAt < moved) moved = caretAt;
        moved = Math.Clamp(moved, 0, hidden);
        rect.Place = Place.Fill.Inset(-moved, 0, moved - hidden, 0);
    }

    static void Stand(Image image, float x, float width, float height) =>
        image.SceneObject.RectTransform!.Place = Place.Left(width, height).Offset(x, 0);
}
