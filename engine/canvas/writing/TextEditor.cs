using System.Globalization;

namespace Engine;

/// <summary>One line of text with a caret and a selection. What looks like one character is treated as one.</summary>
sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; the caret itself when nothing is selected.</summary>
    public int Anchor { get; private set; }

    /// <summary>In characters; 0 is no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Which characters may be written; all unless set.</summary>
    public Func<char, bool>? Accepts { get; set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = Fit(text, MaxLength > 0 ? MaxLength : int.MaxValue);
        Caret = Anchor = Text.Length;
    }

    public void MoveTo(int place, bool selecting)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selecting) Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>A typed text, or a key that writing knows.</summary>
    public void Take(in Stroke stroke)
    {
        var (selecting, command) = (stroke.Shift, stroke.Control);
        switch (stroke.Key)
        {
            case Key.None: Type(stroke.Text); break;
            case Key.Left or Key.Right: Move(stroke.Key == Key.Left, command, selecting); break;
            case Key.Home: MoveTo(0, selecting); break;
            case Key.End: MoveTo(Text.Length, selecting); break;
            case Key.Backspace or Key.Delete: Delete(stroke.Key == Key.Backspace, command); break;
            case Key.A when command: SelectAll(); break;
            case Key.V when command && Clipboard.Text is { Length: > 0 } copied: Type(copied); break;
            case Key.C or Key.X when command && Start != End:
                Clipboard.Text = Selected;
                if (stroke.Key == Key.X) Insert("");
                break;
        }
    }

    void Type(string typed) => Insert(Accepts is null ? typed : string.Concat(typed.Where(Accepts)));

    /// <summary>Takes the place of what is selected, as far as there is room.</summary>
    public void Insert(string typed)
    {
        var rest = Text.Remove(Start, End - Start);
        var room = MaxLength > 0 ? MaxLength - CountOf(rest) : int.MaxValue;
        typed = Fit(typed, Math.Max(0, room));
        var start = Start;
        Text = rest.Insert(start, typed);
        Caret = Anchor = start + typed.Length;
    }

    /// <summary>Removes what is selected, or else what lies on one side of the caret.</summary>
    public void Delete(bool before, bool word)
    {
        if (Start == End) Anchor = before ? Before(word) : After(word);
        Insert("");
    }

    public void Move(bool back, bool word, bool selecting)
    {
        // Without a selection key the caret leaves a selection at its edge.
        if (!selecting && !word && Start != End) MoveTo(back ? Start : End, false);
        else MoveTo(back ? Before(word) : After(word), selecting);
    }

    int Before(bool word)
    {
        var at = Caret;
        if (!word) return at == 0 ? 0 : LastBreak(at);
        while (at > 0 && Text[at - 1] == ' ') at--;
        while (at > 0 && Text[at - 1] != ' ') at--;
        return at;
    }

    int After(bool word)
    {
        var at = Caret;
        if (!word) return at == Text.Length ? at : at + StringInfo.GetNextTextElementLength(Text, at);
        while (at < Text.Length && Text[at] != ' ') at++;
        while (at < Text.Length && Text[at] == ' ') at++;
        return at;
    }

    int LastBreak(int before)
    {
        var at = 0;
        while (at + StringInfo.GetNextTextElementLength(Text, at) is var next && next < before) at = next;
        return at;
    }

    static int CountOf(string text) => new StringInfo(text).LengthInTextElements;

    /// <summary>One line of at most so many characters.</summary>
    static string Fit(string text, int characters)
    {
        var line = string.Concat(text.Where(letter => !char.IsControl(letter)));
        var length = 0;
        for (; characters > 0 && length < line.Length; characters--) length += StringInfo.GetNextTextElementLength(line, length);
        return line[..length];
    }
}
