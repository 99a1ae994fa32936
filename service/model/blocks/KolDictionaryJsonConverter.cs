/*
 * Reads and writes dictionaries of game data by name, which is the form of an inventory block.
 * Reading goes through the tokens one after the other and asks ClassOf which class each value has.
 * The declared value type of the dictionary steers both directions, so it matters as much as the
 * values themselves.
 */
using System.Collections;
using Newtonsoft.Json;

namespace KOL.Base;

/// <summary>Groups of items by name. The group names the class; only in the one of consumables each name does.</summary>
public class KolDictionaryJsonConverter : JsonConverter
{
    /// <summary>
    /// The type must be exactly Dictionary: derived classes and interfaces such as IDictionary are
    /// not taken.
    /// </summary>
    public override bool CanConvert(Type objectType) => objectType.IsGenericType && objectType.GetGenericTypeDefinition() == typeof(Dictionary<,>)
        && objectType.GenericTypeArguments[0] == typeof(string) && typeof(KolData).IsAssignableFrom(objectType.GenericTypeArguments[1]);

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        if (reader.TokenType != JsonToken.StartObject) throw new JsonSerializationException($"Unexpected token {reader.TokenType} where items by name belong.");
        // A new dictionary is made each time; existingValue is not added to.
        var items = (IDictionary)Activator.CreateInstance(objectType);
        var valueType = objectType.GenericTypeArguments[1];
        // One by one: a player may have thousands.
        while (Next(reader) != JsonToken.EndObject)
        {
            var name = (string)reader.Value;
            Next(reader);
            // Deserializing stops on the last token of the value, so the next step meets either a
            // name or the closing brace. If a name comes twice, the later value stays.
            items![name!] = serializer.Deserialize(reader, ClassOf(name, valueType));
        }
        return items;
    }

    /// <summary>
    /// A text that breaks off ends in an exception, not in a dictionary with some of the items.
    /// </summary>
    static JsonToken Next(JsonReader reader) => reader.Read() ? reader.TokenType : throw new JsonSerializationException("The items end in the middle.");

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer)
    {
        // The declared type, not that of the values: KolInventoryJsonConvert hands over KolData
        // for its groups.
        var valueType = value.GetType().GenericTypeArguments[1];
        writer.WriteStartObject();
        foreach (DictionaryEntry item in (IDictionary)value)
        {
            var name = (string)item.Key;
            writer.WritePropertyName(name);
            // Groups are written as plain data and read by their class.
            if (valueType != typeof(KolData) && item.Value is not null) UnreadableCopyConverter.For(ClassOf(name, valueType))?.WriteJson(writer, item.Value, serializer);
            serializer.Serialize(writer, item.Value);
        }
        writer.WriteEndObject();
    }

    /// <summary>
    /// The name has to be looked up first, since it may lead to a cash class, which the last line
    /// turns into a single amount: among consumables "gem_Paid" gives the class of "gem", and then
    /// KolConsumableItem&lt;long&gt;. In other groups the name plays no part.
    /// </summary>
    static Type ClassOf(string name, Type valueType)
    {
        if (valueType == typeof(IKolConsumableItem)) valueType = KolItemNames.Read(name).Type ?? throw new JsonSerializationException($"No class of items has the name \"{name}\".");
        if (valueType == typeof(KolResourceItem)) return KolInventory.ResourceClass;
        return typeof(KolCash).IsAssignableFrom(valueType) ? typeof(KolConsumableItem<long>) : KolDataFactory.DefaultFactory.GetImplementationType(valueType);
    }
}
