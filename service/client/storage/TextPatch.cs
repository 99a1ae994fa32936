namespace qo.Service.Storage;

/// <summary>
/// What turns one long text into another: where it is, a little of what stands around it, what goes and what comes.
/// Such patches are a common form that many languages have readers for.
/// </summary>
static class TextPatch
{
    const int Around = 4;
    const string Plain = " !~*'();/?:@&=+$,#";

    public static string Between(string from, string to)
    {
        var start = 0;
        while (start < Math.Min(from.Length, to.Length) && from[start] == to[start]) start++;
        if (start > 0 && char.IsHighSurrogate(from[start - 1])) start--;
        var end = 0;
        while (end < Math.Min(from.Length, to.Length) - start && from[^(end + 1)] == to[^(end + 1)]) end++;
        if (end > 0 && char.IsLowSurrogate(from[^end])) end--;

        var before = from[Whole(from, Math.Max(0, start - Around))..start];
        var after = from[(from.Length - end)..Whole(from, Math.Min(from.Length, from.Length - end + Around))];
        var (gone, come) = (from[start..^end], to[start..^end]);
        var at = start - before.Length;
        var lines = new[] { (' ', before), ('-', gone), ('+', come), (' ', after) }.Where(line => line.Item2.Length > 0).Select(line => $"{line.Item1}{Escape(line.Item2)}\n");
        return $"@@ -{Range(at, before.Length + gone.Length + after.Length)} +{Range(at, before.Length + come.Length + after.Length)} @@\n{string.Concat(lines)}";
    }

    /// <summary>For a text that is just what the patch was made for.</summary>
    public static string Apply(string text, string patch)
    {
        var lines = patch.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var place = lines[0].Split(' ')[1].TrimStart('-').Split(',');
        var start = int.Parse(place[0]) - (place is [_, "0"] ? 0 : 1);
        var (old, made) = ("", "");
        foreach (var line in lines[1..])
        {
            var part = Uri.UnescapeDataString(line[1..]);
            if (line[0] != '+') old += part;
            if (line[0] != '-') made += part;
        }
        return string.CompareOrdinal(text, start, old, 0, old.Length) == 0 ? text[..start] + made + text[(start + old.Length)..]
            : throw new InvalidOperationException("The text isn't the one that was changed.");
    }

    /// <summary>Not between the two halves of a letter.</summary>
    static int Whole(string text, int place) => place > 0 && place < text.Length && char.IsLowSurrogate(text[place]) ? place - 1 : place;

    static string Range(int start, int length) => length switch
    {
        0 => $"{start},0",
        1 => $"{start + 1}",
        _ => $"{start + 1},{length}",
    };

    static string Escape(string text) => string.Concat(text.EnumerateRunes().Select(rune => rune.IsAscii && Plain.Contains((char)rune.Value) ? rune.ToString() : Uri.EscapeDataString(rune.ToString())));
}
