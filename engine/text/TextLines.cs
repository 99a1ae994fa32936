namespace Engine;

/// <param name="End">The character behind its last one; blanks at the end don't count.</param>
/// <param name="Scale">The size of its largest part in relation to the text's.</param>
/// <param name="IsCut">It ends with an ellipsis.</param>
readonly record struct TextLine(int Start, int End, float Width, float Scale, bool IsCut = false);

/// <summary>What a text is to fit into.</summary>
/// <param name="Wraps">Off, lines end only where the text says so.</param>
/// <param name="MostLines">What comes after them is left out; 0 for as many as it takes.</param>
readonly record struct TextRoom(float Width, bool Wraps, int MostLines)
{
    public static TextRoom Endless { get; } = new(float.PositiveInfinity, false, 0);
}

/// <summary>Breaks a text into lines: between words, and inside a word only when it is longer than a line.</summary>
static class TextLines
{
    /// <summary>What a line that is cut ends with. The single character for it hangs too high in Korean fonts.</summary>
    public const string Ellipsis = "...";

    /// <summary>So many times the size of the text, the same for all fonts.</summary>
    public const float Height = 1.2f;

    /// <summary>Where a layout has computed the room from the width of the text itself, rounding must not break a line.</summary>
    const float Slack = 0.05f;

    /// <returns>Whether all of it is there and no word was broken.</returns>
    public static bool Break(string text, ReadOnlySpan<TextRun> runs, TextForm form, in TextRoom room, List<TextLine> lines)
    {
        lines.Clear();
        var walker = new TextWalker(text, runs, form);
        var isWhole = true;
        for (var start = text.Length == 0 ? -1 : 0; start >= 0;)
        {
            var line = Take(ref walker, start, room, out start, ref isWhole);
            var isLast = room.MostLines > 0 && lines.Count + 1 == room.MostLines;
            if (isLast && start >= 0 || room is { MostLines: > 0, Wraps: false } && line.Width > room.Width + Slack)
            {
                line = Cut(ref walker, line.Start, room.Width);
                isWhole = false;
            }
            lines.Add(line);
            if (isLast) break;
        }
        return isWhole;
    }

    /// <param name="next">Where the next line starts; -1 behind the last one.</param>
    static TextLine Take(ref TextWalker walker, int start, in TextRoom room, out int next, ref bool isWhole)
    {
        var line = new TextLine(start, start, 0, 0);
        var upToWord = line;
        var nextWord = start;
        var x = 0f;
        walker.Restart(start);
        while (walker.Move())
        {
            next = walker.Next;
            if (walker.Character == '\n') return line;
            if (walker.Character is ' ' or '\t')
            {
                if (line.End > start) (upToWord, nextWord) = (line, walker.Next);
            }
            else if (room.Wraps && x + walker.Advance > room.Width + Slack && walker.At > start)
            {
                next = nextWord > start ? nextWord : walker.At;
                isWhole &= nextWord > start;
                return nextWord > start ? upToWord : line;
            }
            else
            {
                line = new TextLine(start, walker.Next, x + walker.Advance, MathF.Max(line.Scale, walker.Look.Scale));
            }
            x += walker.Advance;
        }
        next = -1;
        return line;
    }

    /// <summary>As much of the line as leaves room for the ellipsis.</summary>
    static TextLine Cut(ref TextWalker walker, int start, float room)
    {
        var line = new TextLine(start, start, 0, 0, IsCut: true);
        var x = 0f;
        walker.Restart(start);
        while (walker.Move() && walker.Character != '\n')
        {
            x += walker.Advance;
            var width = x + walker.WidthOf(Ellipsis[0]) * Ellipsis.Length;
            if (width > room + Slack) break;
            if (walker.Character != ' ') line = line with { End = walker.Next, Width = width, Scale = MathF.Max(line.Scale, walker.Look.Scale) };
        }
        return line;
    }
}
