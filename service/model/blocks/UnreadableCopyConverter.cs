using Newtonsoft.Json;

namespace KOL.Base;

/// <summary>What stands in an item is written with it, as a copy. One of an abstract class could not be read again, and neither could all that the player has.</summary>
class UnreadableCopyConverter(Type place) : JsonConverter
{
    /// <summary>For each place in an item: null where copies can be read.</summary>
    public static JsonConverter For(Type place) => place.IsAbstract && (typeof(KolData).IsAssignableFrom(place) || typeof(KolItem).IsAssignableFrom(place)) ? new UnreadableCopyConverter(place) : null;

    public override bool CanRead => false;
    public override bool CanConvert(Type objectType) => objectType == place;
    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer) => throw new NotSupportedException();

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer) =>
        throw new JsonSerializationException($"\"{writer.Path}\" is of the abstract class {place.Name}, so nobody could read the {value.GetType().Name} in it again. Keep its id instead.");
}
