using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

/// <summary>Play data only refers to items: both sides share the object that the inventory holds.</summary>
public class KolItemJsonConverter(KolInventory inven) : JsonConverter
{
    public override bool CanConvert(Type objectType) => typeof(KolItem).IsAssignableFrom(objectType);

    /// <summary>Items that a player has one of go by the name of their class.</summary>
    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer) =>
        writer.WriteValue(value is IIdentifiable item ? item.Id : KolItemTypeHelper.NameOf(value.GetType()));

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
        return inven.GetHeld(objectType, id) ?? throw new JsonSerializationException($"({objectType.Name}){id} item is null - Integrity error.");
    }
}
