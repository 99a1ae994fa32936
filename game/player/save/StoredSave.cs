using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>The file of the player's save, or its copy, as far as it could be read. Whatever is wrong in one place costs no more than that place.</summary>
/// <remarks>To know what was lost, the save is written again in thought: all that stood in the file must stand there too.</remarks>
sealed class StoredSave
{
    readonly Dictionary<string, HashSet<string>> lost = [];

    /// <summary>Throws for a file that holds no save at all.</summary>
    public StoredSave(string path)
    {
        (_, var json, ChecksumFits) = SaveContainer.ReadAsWritten(path);
        var tree = SaveContainer.ReadTree(json);
        var times = new RememberedTimes(tree);
        times.CatchUp(tree);
        SaveRepairs.Mend(tree);
        var serializer = JsonSerializer.Create(JsonHelper.Settings);
        serializer.Error += static (_, failed) => failed.ErrorContext.Handled = true;
        Save = tree.ToObject<User>(serializer) ?? throw new FormatException("There is no save in it.");
        Save.SetData();
        foreach (var part in User.PartNames)
            if (PartOf(part) is { } found) SaveRepairs.Mend(found);
        var after = JsonHelper.SerializeObject(Save);
        if (after == json) return;
        var before = SaveContainer.ReadTree(json);
        times.CatchUp(before);
        FindLost(before, SaveContainer.ReadTree(after));
    }

    /// <summary>Parts that the file lacks are null.</summary>
    public User Save { get; }

    /// <summary>Null for a save without a checksum, such as those of developers.</summary>
    public bool? ChecksumFits { get; }

    public bool HasLost => lost.Count > 0;

    public BaseUser PartOf(string name) => Save.GetData<BaseUser>(name);

    /// <param name="other">Null loses nothing.</param>
    public bool HasLostMoreThan(StoredSave other, string part) => !LostOf(part).IsSubsetOf(other?.LostOf(part) ?? []);

    HashSet<string> LostOf(string part) => PartOf(part) is null ? [""] : lost.GetValueOrDefault(part, []);

    void FindLost(JObject before, JObject after)
    {
        foreach (var part in User.PartNames)
        {
            // A file that is as the game wrote it is only older than the part.
            if (before[part] is null && ChecksumFits == true) continue;
            var places = new HashSet<string>();
            if (PartOf(part) is null) places.Add("");
            else Compare(before[part], after[part], "", places);
            if (places.Count == 0) continue;
            lost.Add(part, places);
            EngineLog.Warning($"The save's {part} has lost {string.Join(", ", places.Take(5).Select(static place => place.Length > 0 ? place : "everything"))}.");
        }
    }

    static void Compare(JToken before, JToken after, string place, HashSet<string> lost)
    {
        if (before is JObject members && after is JObject found)
        {
            foreach (var (name, member) in members)
                if (name != RewardDataConverter.Kind) Compare(member, found[name], $"{place}/{name}", lost);
        }
        else if (before is JArray items && after is JArray kept)
            for (var i = 0; i < items.Count; i++) Compare(items[i], Counterpart(items[i], i, kept), $"{place}/{KeyOf(items[i]) ?? i.ToString()}", lost);
        else if (before is not { Type: JTokenType.Null } && !IsSame(before, after)) lost.Add(place);
    }

    /// <summary>When an item is lost, others move up.</summary>
    static JToken Counterpart(JToken item, int place, JArray kept)
    {
        if (place < kept.Count && KeyOf(kept[place]) == KeyOf(item)) return kept[place];
        return KeyOf(item) is { } key ? kept.FirstOrDefault(other => KeyOf(other) == key) : null;
    }

    static string KeyOf(JToken item) => (item as JObject)?["Key"] is JValue { Value: string key } ? key : null;

    static bool IsSame(JToken before, JToken after) =>
        before is JValue { Value: long or double } and JValue a && after is JValue { Value: long or double } and JValue b ? (double)a == (double)b : JToken.DeepEquals(before, after);
}
