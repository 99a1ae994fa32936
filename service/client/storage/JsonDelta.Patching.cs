/*
 * Rebuilds a new text by walking the old one and the difference together, part by part. Objects
 * and arrays are changed in place on the freshly parsed tree, so nothing outside sees it half
 * done.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace qo.Service.Storage;

public partial class JsonDelta
{
    /// <summary>The new text, from the old one and the difference.</summary>
    public string Patch(string oldText, string delta) => Patched(Parse(oldText), Parse(delta)).ToString(Formatting.None);

    static JToken Patched(JToken from, JToken delta) => delta switch
    {
        JArray { Count: 1 } added => added[0],
        JArray { Count: 2 } changed => changed[1],
        JArray { Count: 3 } text when (int)text[2] == 2 => TextPatch.Apply((string)from, (string)text[0]),
        JObject items when (string)items["_t"] == "a" && from is JArray array => PatchedItems(array, items),
        JObject members => PatchedMembers((JObject)from, members),
        _ => throw new JsonSerializationException($"That is no difference: {delta}"),
    };

    static JObject PatchedMembers(JObject from, JObject members)
    {
        // Removal is settled here because Patched has no case for it and would throw. A new member
        // has no old value, which its one-item delta never reads.
        foreach (var (name, delta) in members)
            if (IsRemoval(delta)) from.Remove(name);
            else from[name] = Patched(from[name], delta);
        return from;
    }

    /// <summary>What goes is named by its old place, what comes by its new one.</summary>
    static JArray PatchedItems(JArray from, JObject items)
    {
        // From the back, so the old places still to come stay right. [1,2,3] to [2,4] takes out 2,
        // then 0, leaving [2].
        foreach (var place in items.Properties().Where(item => item.Name.StartsWith('_') && item.Name != "_t").Select(item => int.Parse(item.Name[1..])).OrderDescending()) from.RemoveAt(place);
        // From the front, since each new place counts the items before it: 4 goes in at 1, giving
        // [2,4].
        foreach (var item in items.Properties().Where(item => item.Name[0] != '_').OrderBy(item => int.Parse(item.Name))) from.Insert(int.Parse(item.Name), item.Value[0]);
        return from;
    }

    static bool IsRemoval(JToken delta) => delta is JArray { Count: 3 } three && (int)three[2] == 0;
}
