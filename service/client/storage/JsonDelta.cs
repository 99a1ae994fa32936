using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace qo.Service.Storage;

/// <summary>
/// What turns one JSON text into another, itself as JSON: [new] was added, [old, 0, 0] removed, [old, new] changed, and
/// objects and arrays hold the differences of their parts.
/// </summary>
public partial class JsonDelta
{
    const int LongText = 50;
    /// <summary>So many pairs of items are compared in a few hundredths of a second.</summary>
    const long MostPairs = 500_000;

    static readonly JsonSerializerSettings settings = new() { DateParseHandling = DateParseHandling.None };

    /// <summary>Null when nothing differs.</summary>
    public string Diff(string oldText, string newText) => Between(Parse(oldText), Parse(newText))?.ToString(Formatting.Indented);

    static JToken Parse(string text) => JsonConvert.DeserializeObject<JToken>(text, settings) ?? JValue.CreateNull();

    static JToken Between(JToken from, JToken to)
    {
        if (Same(from, to)) return null;
        return (from, to) switch
        {
            (JObject a, JObject b) => Objects(a, b),
            (JArray a, JArray b) => Arrays(a, b),
            (JValue { Value: string a }, JValue { Value: string b }) when Math.Max(a.Length, b.Length) > LongText => new JArray(TextPatch.Between(a, b), 0, 2),
            _ => new JArray(from, to),
        };
    }

    /// <summary>To the last digit, which the reader's own comparison isn't.</summary>
    static bool Same(JToken a, JToken b) => (a, b) switch
    {
        (JObject x, JObject y) => x.Count == y.Count && x.Properties().All(member => y.TryGetValue(member.Name, out var other) && Same(member.Value, other)),
        (JArray x, JArray y) => x.Count == y.Count && x.Zip(y).All(pair => Same(pair.First, pair.Second)),
        (JValue x, JValue y) => x.Type == y.Type && Equals(x.Value, y.Value),
        _ => false,
    };

    static JObject Objects(JObject from, JObject to)
    {
        var delta = new JObject();
        foreach (var (name, value) in from)
            if (!to.TryGetValue(name, out var other)) delta[name] = Removed(value);
            else if (Between(value, other) is { } inner) delta[name] = inner;
        foreach (var (name, value) in to)
            if (!from.ContainsKey(name)) delta[name] = new JArray(value);
        return delta;
    }

    static JArray Removed(JToken value) => new(value, 0, 0);

    static JContainer Arrays(JArray from, JArray to)
    {
        var (start, end) = (0, 0);
        while (start < Math.Min(from.Count, to.Count) && Same(from[start], to[start])) start++;
        while (end < Math.Min(from.Count, to.Count) - start && Same(from[from.Count - 1 - end], to[to.Count - 1 - end])) end++;
        if ((long)(from.Count - start - end) * (to.Count - start - end) > MostPairs) return new JArray(from, to);
        var delta = new JObject { ["_t"] = "a" };
        var kept = CommonItems(from, to, start, from.Count - end, to.Count - end);
        for (var i = start; i < from.Count - end; i++)
            if (!kept.ContainsKey(i)) delta["_" + i] = Removed(from[i]);
        var stays = kept.Values.ToHashSet();
        for (var i = start; i < to.Count - end; i++)
            if (!stays.Contains(i)) delta[i.ToString()] = new JArray(to[i]);
        return delta;
    }

    /// <summary>The longest row of items that both have in the same order: the place in one by the place in the other.</summary>
    static Dictionary<int, int> CommonItems(JArray from, JArray to, int start, int fromEnd, int toEnd)
    {
        var lengths = new int[fromEnd - start + 1, toEnd - start + 1];
        for (var i = fromEnd - start - 1; i >= 0; i--)
            for (var j = toEnd - start - 1; j >= 0; j--)
                lengths[i, j] = Same(from[start + i], to[start + j]) ? lengths[i + 1, j + 1] + 1 : Math.Max(lengths[i + 1, j], lengths[i, j + 1]);
        Dictionary<int, int> common = [];
        for (var (i, j) = (0, 0); i < fromEnd - start && j < toEnd - start;)
            if (Same(from[start + i], to[start + j])) common[start + i++] = start + j++;
            else if (lengths[i + 1, j] >= lengths[i, j + 1]) i++;
            else j++;
        return common;
    }
}
