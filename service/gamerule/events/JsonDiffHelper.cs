/*
 * Compares two objects by writing both as JSON, parsing the texts into trees and walking these
 * side by side. Compare settles the cases where an object is null, CompareJson parses, and
 * CompareTokens sends objects and arrays to their own methods, which call it again for each pair
 * of children. The result is a flat list in which each difference has its path from the root;
 * equal objects give an empty list.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

public enum DiffOperation
{
    Added = 0,
    Removed = 1,
    Modified = 2,
}

/// <param name="Path">Where: "rewards[2].count". Empty for the whole.</param>
public record DiffResult(string Path, JToken OldValue, JToken NewValue, DiffOperation Operation)
{
    /// <summary>
    /// A side that is missing prints as "null", but a JSON null prints as nothing, since its token
    /// exists and has an empty text.
    /// </summary>
    public override string ToString() => $"{Operation} at '{Path}': {OldValue?.ToString() ?? "null"} => {NewValue?.ToString() ?? "null"}";
}

/// <summary>Finds what differs between two objects by their JSON.</summary>
public class JsonDiffHelper
{
    /// <summary>
    /// Json.NET would otherwise turn strings that look like dates into dates, and two different
    /// texts for the same moment would count as equal.
    /// </summary>
    static readonly JsonSerializerSettings treeSettings = new() { DateParseHandling = DateParseHandling.None };

    static readonly FieldContractResolver playDataContracts = new() { ItemsIn = KolItemJsonConverter.In };
    static readonly JsonSerializerSettings inventorySettings = new() { ContractResolver = new FieldContractResolver(), Converters = { new KolDictionaryJsonConverter() } };

    public static List<DiffResult> CompareJson(string json1, string json2)
    {
        try
        {
            return CompareTokens(JsonConvert.DeserializeObject<JToken>(json1, treeSettings), JsonConvert.DeserializeObject<JToken>(json2, treeSettings), "");
        }
        catch (JsonException error)
        {
            throw new Exception("JSON 파싱 오류: " + error.Message, error);
        }
    }

    public static List<DiffResult> CompareTokens(JToken a, JToken b, string path)
    {
        // Spares the walk through equal parts, and the last case below relies on it: what arrives
        // there is known to differ.
        if (JToken.DeepEquals(a, b)) return [];
        return (a, b) switch
        {
            (JObject from, JObject to) => CompareObjects(from, to, path),
            (JArray from, JArray to) => CompareArrays(from, to, path),
            _ => [new DiffResult(path, a, b, DiffOperation.Modified)],
        };
    }

    /// <summary>
    /// The first pass finds changed and removed properties, the second added ones. From
    /// {"a":1,"b":2} to {"a":3,"c":2} gives a Modified, b Removed and c Added, so a renamed
    /// property shows up twice.
    /// </summary>
    public static List<DiffResult> CompareObjects(JObject a, JObject b, string path)
    {
        List<DiffResult> differences = [];
        foreach (var (name, value) in a)
            if (b.TryGetValue(name, out var other)) differences.AddRange(CompareTokens(value, other, Inside(name)));
            else differences.Add(new DiffResult(Inside(name), value, null, DiffOperation.Removed));
        foreach (var (name, value) in b)
            if (!a.ContainsKey(name)) differences.Add(new DiffResult(Inside(name), null, value, DiffOperation.Added));
        return differences;

        string Inside(string name) => path == "" ? name : $"{path}.{name}";
    }

    /// <summary>
    /// Compares by position and doesn't look for moved elements. From [1,2] to [0,1,2] gives [0]
    /// and [1] as Modified and [2] as Added.
    /// </summary>
    public static List<DiffResult> CompareArrays(JArray a, JArray b, string path)
    {
        List<DiffResult> differences = [];
        for (var i = 0; i < Math.Max(a.Count, b.Count); i++)
        {
            var at = $"{path}[{i}]";
            if (i >= a.Count) differences.Add(new DiffResult(at, null, b[i], DiffOperation.Added));
            else if (i >= b.Count) differences.Add(new DiffResult(at, a[i], null, DiffOperation.Removed));
            else differences.AddRange(CompareTokens(a[i], b[i], at));
        }
        return differences;
    }

    /// <summary>One difference without a path: the object came or went.</summary>
    public List<DiffResult> CompareObjects<T>(T oldObject, T newObject) where T : class => Compare(oldObject, newObject, inventorySettings, inventorySettings);

    /// <summary>Items that play data refers to count by their ids.</summary>
    public List<DiffResult> ComparePlayDatas<T>(T oldObject, T newObject, KolUserGameData oldData, KolUserGameData newData) where T : class =>
        Compare(oldObject, newObject, SettingsFor<T>(oldData), SettingsFor<T>(newData));

    /// <summary>
    /// Each side needs settings of its own, as the converter is bound to one player's inventory.
    /// The data must not be null, even when the object compared is null, because this runs before
    /// Compare checks for that.
    /// </summary>
    static JsonSerializerSettings SettingsFor<T>(KolUserGameData data) => new()
    {
        ContractResolver = playDataContracts,
        Converters = { new KolItemJsonConverter(data.Inventory, typeof(T)) },
    };

    static List<DiffResult> Compare(object a, object b, JsonSerializerSettings settingsOfA, JsonSerializerSettings settingsOfB)
    {
        if (a is null && b is null) return [];
        if (a is null) return [new DiffResult("", null, JToken.Parse(JsonConvert.SerializeObject(b, settingsOfB)), DiffOperation.Added)];
        if (b is null) return [new DiffResult("", JToken.Parse(JsonConvert.SerializeObject(a, settingsOfA)), null, DiffOperation.Removed)];
        return CompareJson(JsonConvert.SerializeObject(a, settingsOfA), JsonConvert.SerializeObject(b, settingsOfB));
    }
}
