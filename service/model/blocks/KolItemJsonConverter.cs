using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

/// <summary>Play data only refers to items: both sides share the object that the inventory holds.</summary>
public class KolItemJsonConverter(KolInventory inven) : JsonConverter
{
    public override bool CanConvert(Type objectType) => ItemReferences.IsReference(objectType);

    /// <summary>What could not be found again is not written: the player's data could never be read any more.</summary>
    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer)
    {
        var id = (value as IIdentifiable)?.Id;
        if (string.IsNullOrEmpty(id) || inven?.Holds(value, id) == false) throw Missing(value.GetType(), id);
        writer.WriteValue(id);
    }

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        var id = reader.TokenType switch
        {
            JsonToken.String => (string)reader.Value,
            JsonToken.StartObject => (string)JObject.Load(reader).PropertyValues().FirstOrDefault(),
            var token => throw new JsonSerializationException($"Unexpected token {token} when parsing KolItem"),
        };
        if (string.IsNullOrEmpty(id)) throw new JsonSerializationException("ItemId cannot be null or empty");
        if (inven is null) throw new JsonSerializationException($"Inventory is null. - Shared data cannot access inven. ({objectType.Name}){id}");
        return inven.GetReferred(objectType, id) ?? throw Missing(objectType, id);
    }

    static JsonSerializationException Missing(Type type, string id) => new($"({type.Name}){id} item is null - Integrity error.");
}
