using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

/// <summary>Groups of items by name. The group names the class; only in the one of consumables each name does.</summary>
public class KolDictionaryJsonConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType.IsGenericType && objectType.GetGenericTypeDefinition() == typeof(Dictionary<,>)
        && objectType.GenericTypeArguments[0] == typeof(string) && typeof(KolData).IsAssignableFrom(objectType.GenericTypeArguments[1]);

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        var items = (IDictionary)Activator.CreateInstance(objectType);
        var valueType = objectType.GenericTypeArguments[1];
        foreach (var (name, value) in JObject.Load(reader)) items!.Add(name, value.ToObject(ClassOf(name, valueType), serializer));
        return items;
    }

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer)
    {
        writer.WriteStartObject();
        foreach (DictionaryEntry item in (IDictionary)value)
        {
            writer.WritePropertyName((string)item.Key);
            serializer.Serialize(writer, item.Value);
        }
        writer.WriteEndObject();
    }

    static Type ClassOf(string name, Type valueType)
    {
        if (valueType == typeof(IKolConsumableItem)) valueType = KolItemNames.Read(name).Type ?? throw new JsonSerializationException($"No class of items has the name \"{name}\".");
        if (valueType == typeof(KolResourceItem)) return KolInventory.ResourceClass;
        return typeof(KolCash).IsAssignableFrom(valueType) ? typeof(KolConsumableItem<long>) : KolDataFactory.DefaultFactory.GetImplementationType(valueType);
    }
}
