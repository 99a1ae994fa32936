/*
 * Turns a tagged text into the shown text and a list of runs, each with its start in the shown
 * text and its look. Read walks the text, Take keeps the list of open tags, and LookOf works out
 * the look after each tag. Builder and lists are shared by all calls and cleared at the start, so
 * two calls must not overlap.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Takes the tags out of a text: color, size, b, u and link. Whatever is none of them stays as it is written.</summary>
static class Markup
{
    readonly record struct Tag(string Name, string Value);

    static readonly Dictionary<string, Color32> colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White,
        ["black"] = Color.Black,
        ["gray"] = Color.Hex("#8b8b92"),
        ["grey"] = Color.Hex("#8b8b92"),
        ["red"] = Color.Hex("#f2403f"),
        ["orange"] = Color.Hex("#ff8a1f"),
        ["yellow"] = Color.Hex("#ffd21f"),
        ["green"] = Color.Hex("#3dbb45"),
        ["cyan"] = Color.Hex("#22c8e8"),
        ["blue"] = Color.Hex("#3b82f6"),
        ["purple"] = Color.Hex("#a35cf0"),
        ["pink"] = Color.Hex("#ff6fae"),
        ["brown"] = Color.Hex("#8a5a34"),
    };

    static readonly StringBuilder shown = new();
    static readonly List<TextRun> found = [];
    static readonly List<Tag> open = [];

    /// <summary>The text without its tags, and how its parts look.</summary>
    /// <param name="size">Of the text, for tags that name a size in units.</param>
    public static string Read(string text, float size, out TextRun[] runs)
    {
        runs = TextRun.Plain;
        if (!text.Contains('<')) return text;

        shown.Clear();
        open.Clear();
        found.Clear();
        found.Add(TextRun.Plain[0]);
        for (var at = 0; at < text.Length;)
        {
            // A '<' that begins no tag is shown, and reading goes on right behind it. In "a < b
            // <b>c" the first try spans " b <b" and fails, yet the real tag is still found.
            var end = text[at] == '<' ? text.IndexOf('>', at) : -1;
            if (end < 0 || !Take(text.AsSpan(at + 1, end - at - 1), size))
            {
                shown.Append(text[at++]);
                continue;
            }
            // A run that covers no character gives way to the next: "a<b><u>x" has one run
            // starting at 1, not two.
            if (found[^1].Start == shown.Length) found.RemoveAt(found.Count - 1);
            found.Add(new TextRun(shown.Length, LookOf(size)));
            at = end + 1;
        }
        if (found.Count > 1 || found[0].Look != TextLook.Plain) runs = [.. found];
        return shown.ToString();
    }

    /// <summary>Opens or closes a tag, unless it is none.</summary>
    static bool Take(ReadOnlySpan<char> inside, float size)
    {
        if (inside.StartsWith("/"))
        {
            // Closes the innermost open tag of that name, even if others were opened after it:
            // behind "<b><u>x</b>" the underline goes on. If none is open, the closing tag is
            // shown as text.
            for (var i = open.Count - 1; i >= 0; i--)
            {
                if (!inside[1..].Equals(open[i].Name, StringComparison.OrdinalIgnoreCase)) continue;
                open.RemoveAt(i);
                return true;
            }
            return false;
        }
        var split = inside.IndexOf('=');
        var name = split < 0 ? inside : inside[..split];
        var value = split < 0 ? "" : inside[(split + 1)..].Trim('"');
        // The value is checked before the tag is kept, because LookOf reads it again and counts on
        // a scale being there.
        if (NameOf(name) is not { } known || !Fits(known, value, size)) return false;
        open.Add(new Tag(known, value.ToString()));
        return true;
    }

    /// <summary>
    /// Answers in the known spelling, so "B" becomes "b" and the switches on names match.
    /// </summary>
    static string? NameOf(ReadOnlySpan<char> name)
    {
        foreach (var known in (ReadOnlySpan<string>)["color", "size", "link", "b", "u"])
            if (name.Equals(known, StringComparison.OrdinalIgnoreCase)) return known;
        return null;
    }

    static bool Fits(string name, ReadOnlySpan<char> value, float size) => name switch
    {
        "color" => ColorOf(value) is not null,
        "size" => ScaleOf(value, size) is not null,
        "link" => value.Length > 0,
        _ => value.Length == 0,
    };

    /// <summary>
    /// Starts from plain and goes through the open tags in order, so the inner one wins. Scales
    /// replace each other: 50% inside 200% gives 0.5, not 1.
    /// </summary>
    static TextLook LookOf(float size)
    {
        var look = TextLook.Plain;
        foreach (var tag in open)
        {
            look = tag.Name switch
            {
                "color" => look with { Color = ColorOf(tag.Value) },
                "size" => look with { Scale = ScaleOf(tag.Value, size)!.Value },
                "link" => look with { Link = tag.Value },
                "b" => look with { Bold = true },
                _ => look with { Underlined = true },
            };
        }
        return look;
    }

    static Color32? ColorOf(ReadOnlySpan<char> value)
    {
        if (value.StartsWith("#")) return Color.TryParse(value, out var color) ? color : null;
        return colors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out var named) ? named : null;
    }

    /// <summary>"120%" or a size in units.</summary>
    static float? ScaleOf(ReadOnlySpan<char> value, float size)
    {
        // "120%" gives 1.2, and "36" in a text of size 24 gives 1.5. Signs, blanks and exponents
        // don't parse.
        var relative = value.EndsWith("%");
        if (!float.TryParse(relative ? value[..^1] : value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number)) return null;
        var scale = relative ? number / 100 : number / size;
        return scale is > 0 and <= 20 ? scale : null;
    }
}
