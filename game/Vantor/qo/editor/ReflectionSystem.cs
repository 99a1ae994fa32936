using System.Collections;

namespace qo;

/// <summary>Reads a value by a path such as <c>items[1].name</c> or <c>Find("door", count).Width</c>.</summary>
/// <remarks>What isn't there reads as null.</remarks>
public static partial class ReflectionSystem
{
    public const string arrowSymbol = " → ";

    public static bool DebugMode { get; private set; }

    public static void EnableDebugMode() => DebugMode = true;
    public static void DebugModeStart() => DebugMode = true;
    public static void DisableDebugMode() => DebugMode = false;
    public static void DebugModeEnd() => DebugMode = false;

    public static object GetValue(object baseMaster, string path) => GetValue(baseMaster, baseMaster, path);

    /// <param name="baseMaster">Where paths inside arguments begin.</param>
    /// <param name="currentMaster">Where the path itself begins.</param>
    public static object GetValue(object baseMaster, object currentMaster, string path) =>
        GetValue(baseMaster, currentMaster, Split(path.Trim(), '.'));

    public static object GetValue(object baseMaster, object currentMaster, string[] args)
    {
        var at = Spot.Of(currentMaster);
        foreach (var segment in args)
        {
            at = Read(baseMaster, at, segment);
            if (DebugMode) debug(segment + arrowSymbol + at.Value);
        }
        if (DebugMode) debug("[RESULT] " + at.Value);
        return at.Value;
    }

    /// <summary>Takes the steps of a path while the debug mode is on. Set a breakpoint here.</summary>
    public static void debug(object obj) { }

    /// <summary>An object with its class or, on the way, a class alone.</summary>
    readonly record struct Spot(object Value, Type Type)
    {
        public static Spot Of(object value) => new(value, value?.GetType());
    }

    static Spot Read(object baseMaster, Spot at, string segment)
    {
        var open = segment.IndexOf('(');
        if (open >= 0 && segment.LastIndexOf(')') is var close && close > open)
        {
            var arguments = Split(segment[(open + 1)..close], ',').Select(argument => ArgumentOf(baseMaster, argument.Trim())).ToArray();
            return Spot.Of(Index(Call(at, segment[..open], arguments), segment[(close + 1)..]));
        }
        var bracket = segment.IndexOf('[');
        if (bracket > 0 && segment.EndsWith(']')) return Spot.Of(Index(MemberOf(at, segment[..bracket])?.Value, segment[bracket..]));
        if (TryReadLiteral(segment, out var literal)) return Spot.Of(literal);
        return ReadName(at, segment);
    }

    /// <summary>A member or a static class; a name that is both means neither.</summary>
    static Spot ReadName(Spot at, string name)
    {
        var member = MemberOf(at, name);
        var type = StaticClass(name);
        if (member is null) return new Spot(null, type);
        return type is null ? member.Value : default;
    }

    static object ArgumentOf(object baseMaster, string argument) =>
        TryReadLiteral(argument, out var literal) ? literal : GetValue(baseMaster, argument);

    /// <summary>Each index in square brackets picks an element of a list, an array or a text.</summary>
    static object Index(object value, string indexes)
    {
        foreach (var index in indexes.Split(['[', ']'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (!int.TryParse(index, out var place) || place < 0) return null;
            value = value switch
            {
                string text when place < text.Length => text[place],
                IList list when place < list.Count => list[place],
                _ => null,
            };
        }
        return value;
    }
}
