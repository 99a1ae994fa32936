/*
 * Extension methods with which the skeleton readers turn JSON tokens into checked values. A token
 * of the wrong kind ends in the FormatException that Wrong builds, which SkeletonFile catches and
 * logs. The lookups of bones and slots fail the same way and list the names known so far.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>Reads pieces of a skeleton's file. What is wrong is told with its line.</summary>
static class SkeletonJson
{
    /// <summary>
    /// Json.NET would otherwise let the last of two equal names win without a word.
    /// </summary>
    static readonly JsonLoadSettings settings = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    public static JObject Parse(string text) => JObject.Parse(text, settings);

    /// <summary>
    /// Returns the exception and leaves throwing to the caller, so it fits behind ?? and in
    /// conditional expressions.
    /// </summary>
    public static FormatException Wrong(this JToken at, string what) => new($"line {((IJsonLineInfo)at).LineNumber}: {what}.");

    public static JObject Object(this JToken token) => token as JObject ?? throw token.Wrong($"{{ }} is missing around {token}");

    /// <summary>
    /// Refusing an empty list lets TakeSlot take the first element of "bend" and "shows" without a
    /// check.
    /// </summary>
    public static JArray List(this JToken token) => token is JArray { Count: > 0 } list ? list : throw token.Wrong($"[ ] with something in it is missing around {token}");

    public static bool Flag(this JToken token) => token.Type == JTokenType.Boolean ? (bool)token : throw token.Wrong($"{token} is neither true nor false");

    /// <summary>
    /// Whole numbers count too, but a number in quotes doesn't.
    /// </summary>
    public static float Number(this JToken token) =>
        token.Type is JTokenType.Integer or JTokenType.Float ? (float)token : throw token.Wrong($"{token} is no number");

    public static string Text(this JToken token) => token.Type == JTokenType.String ? (string)token! : throw token.Wrong($"{token} is no text");

    /// <summary>The entries of a part of the file in their order; none when the file doesn't have it.</summary>
    public static IEnumerable<(string Name, JToken Value)> Entries(this JObject from, string part) =>
        from[part] is { } found ? found.Object().Properties().Select(entry => (entry.Name, entry.Value)) : [];

    /// <summary>
    /// The invariant culture reads "0.5" alike under any regional setting, and the comparison with
    /// 0 also turns away NaN.
    /// </summary>
    public static float Time(this JProperty key) =>
        float.TryParse(key.Name, NumberStyles.Float, CultureInfo.InvariantCulture, out var time) && time >= 0
            ? time
            : throw key.Wrong($"\"{key.Name}\" is no time in seconds");

    /// <summary>Finds misspelt words.</summary>
    public static void Allow(this JObject says, params ReadOnlySpan<string> words)
    {
        foreach (var entry in says.Properties())
            if (!words.Contains(entry.Name)) throw entry.Wrong($"\"{entry.Name}\" means nothing here. Known: {string.Join(", ", words)}");
    }

    public static SkeletonBone Bone(this SkeletonData data, JToken name) => data.FindBone(name.Text()) ??
        throw name.Wrong($"there is no bone \"{name}\" before this. There are: {string.Join(", ", data.Bones.Select(b => b.Name))}");

    public static SkeletonSlot Slot(this SkeletonData data, JToken name) => data.Slot(name, name.Text());

    /// <summary>
    /// For a slot named by a property's key: the token beside it only supplies the line for the
    /// error.
    /// </summary>
    public static SkeletonSlot Slot(this SkeletonData data, JToken at, string name) => data.FindSlot(name) ??
        throw at.Wrong($"there is no slot \"{name}\". There are: {string.Join(", ", data.Slots.Select(s => s.Name))}");
}
