namespace Engine;

/// <summary>The size and weight of a whole text.</summary>
readonly record struct TextForm(float Size, bool Bold);

/// <summary>Goes from character to character and knows how much room each takes.</summary>
ref struct TextWalker(string text, ReadOnlySpan<TextRun> runs, TextForm form)
{
    readonly ReadOnlySpan<TextRun> runs = runs;
    readonly FontFace regular = TextFont.Get(form.Bold);
    FontFace face = null!;
    int run, previous;

    /// <summary>The character that it stands on.</summary>
    public int At { get; private set; }
    public int Next { get; private set; }
    public int Character { get; private set; }
    public Glyph Glyph { get; private set; }
    public TextLook Look { get; private set; }

    /// <summary>How far the character stands from the one before it, less than 0 for pairs such as "AV".</summary>
    public float Gap { get; private set; }

    /// <summary>How far it moves the pen, its gap included.</summary>
    public float Advance { get; private set; }

    public readonly float Size => form.Size * Look.Scale;

    /// <summary>Goes on in front of a character, as at the start of a line.</summary>
    public void Restart(int at)
    {
        Next = at;
        previous = 0;
        run = 0;
        while (run + 1 < runs.Length && runs[run + 1].Start <= at) run++;
        Dress();
    }

    public bool Move()
    {
        if (Next >= text.Length) return false;
        At = Next;
        Character = text[Next++];
        if (char.IsHighSurrogate((char)Character) && Next < text.Length && char.IsLowSurrogate(text[Next])) Character = char.ConvertToUtf32((char)Character, text[Next++]);
        if (run + 1 < runs.Length && runs[run + 1].Start <= At)
        {
            run++;
            previous = 0;
            Dress();
        }
        Step(Character);
        return true;
    }

    public readonly float WidthOf(int character) => face[character].Advance * Size;

    /// <summary>Stands a character behind the present one that is not in the text.</summary>
    public void Append(int character) => Step(Character = character);

    void Step(int character)
    {
        Glyph = face[character];
        Gap = previous == 0 ? 0 : face.Kerning(previous, character) * Size;
        Advance = Gap + Glyph.Advance * Size;
        previous = character;
    }

    void Dress()
    {
        Look = runs[run].Look;
        face = Look.Bold ? TextFont.Get(true) : regular;
    }
}
