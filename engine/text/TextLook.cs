namespace Engine;

/// <summary>How a part of a text differs from the rest of it.</summary>
/// <param name="Scale">Its size in relation to the rest.</param>
readonly record struct TextLook(Color32? Color, float Scale, bool Bold, bool Underlined, string? Link)
{
    public static TextLook Plain { get; } = new(null, 1, false, false, null);
}

/// <summary>From this character on, to the next run, the text looks like this.</summary>
readonly record struct TextRun(int Start, TextLook Look)
{
    /// <summary>For a text without tags.</summary>
    public static readonly TextRun[] Plain = [new(0, TextLook.Plain)];
}
