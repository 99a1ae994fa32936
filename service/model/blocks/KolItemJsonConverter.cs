using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

/// <summary>
/// Play data only refers to items: both sides share the object that the inventory holds. An id says which one where all
/// are of one class. Elsewhere the class is named too, as ids of different classes may be the same: {"boots":"iron"}.
/// </summary>
/// <param name="place">What may stand in the place that is written. Null where nobody knows.</param>
public class KolItemJsonConverter(KolInventory inven, Type place = null) : JsonConverter
{
    readonly KolInventory inven = inven;

    /// <summary>For contracts, which all players share. Whose items they are, the converter of the serializer knows. Null for places where no items stand.</summary>
    internal static KolItemJsonConverter In(Type place) => ItemReferences.IsReference(place) ? new KolItemJsonConverter(null, place) : null;

    KolInventory InventoryOf(JsonSerializer serializer) => inven ?? serializer.Converters.OfType<KolItemJsonConverter>().FirstOrDefault()?.inven;

    public override bool CanConvert(Type objectType) => ItemReferences.IsReference(objectType);

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer) => Refer(value, InventoryOf(serializer)).WriteTo(writer);

    /// <summary>What could not be found again is not written: the player's data could never be read any more.</summary>
    internal JToken Refer(object item, KolInventory inventory)
    {
        var id = (item as IIdentifiable)?.Id;
        if (string.IsNullOrEmpty(id) || HeldClassOf(item, id, inventory) is not { } held) throw Missing(item.GetType(), id);
        return held == place || KolInventory.FamilyOf(place) == ItemFamily.Resource ? id : new JObject { [KolInventoryJsonConvert.KeyTypeToString(held)] = id };
    }

    static Type HeldClassOf(object item, string id, KolInventory inventory) => inventory is null ? item.GetType() : inventory.HeldClassOf(item, id);

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        var (type, id) = reader.TokenType switch
        {
            JsonToken.String => (objectType, (string)reader.Value),
            JsonToken.StartObject => ReadNamed(JObject.Load(reader).Properties().FirstOrDefault(), objectType),
            var token => throw new JsonSerializationException($"Unexpected token {token} when parsing KolItem"),
        };
        if (string.IsNullOrEmpty(id)) throw new JsonSerializationException("ItemId cannot be null or empty");
        if (InventoryOf(serializer) is not { } inventory) throw new JsonSerializationException($"Inventory is null. - Shared data cannot access inven. ({objectType.Name}){id}");
        return inventory.GetReferred(type, id) ?? throw Missing(type, id);
    }

    /// <summary>A name that means no class for the place is passed over.</summary>
    static (Type, string) ReadNamed(JProperty reference, Type objectType) =>
        (KolInventory.KeyStringToType(reference?.Name) is { } named && objectType.IsAssignableFrom(named) ? named : objectType, (string)reference?.Value);

    static JsonSerializationException Missing(Type type, string id) => new($"({type.Name}){id} item is null - Integrity error.");
}
