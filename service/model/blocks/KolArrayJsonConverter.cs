/*
 * Writes an array of game data as a JSON array of objects whose property names tell the class, and
 * reads it back by these names. Most of the work is cash: one cash object becomes several
 * properties, one for each kind, which ReadItem gathers into one object again.
 * KolInventoryJsonConvert uses it for item arrays.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

/// <summary>Items of mixed classes: each stands in an object of its own, under the name of its class.</summary>
public class KolArrayJsonConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType.IsArray && typeof(KolData).IsAssignableFrom(objectType.GetElementType());

    public override object ReadJson(JsonReader reader, Type objectType, object existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        var elements = JArray.Load(reader);
        var items = Array.CreateInstance(objectType.GetElementType()!, elements.Count);
        // An element has to be an object: a JSON null in the array fails the cast. WriteJson
        // leaves nulls out, so it produces none.
        for (var i = 0; i < elements.Count; i++) items.SetValue(ReadItem((JObject)elements[i], objectType.GetElementType(), serializer), i);
        return items;
    }

    /// <summary>
    /// An unknown name falls back to the element type. Cash properties fill one shared object,
    /// while for other classes a later property replaces the item of an earlier one.
    /// </summary>
    static object ReadItem(JObject element, Type elementType, JsonSerializer serializer)
    {
        object item = null;
        var kind = 0;
        foreach (var (name, value) in element)
        {
            var type = name == nameof(KolResourceItem) ? KolInventory.ResourceClass : KolItemNames.Read(name).Type ?? elementType;
            if (!typeof(KolCash).IsAssignableFrom(type))
            {
                item = value.ToObject(KolDataFactory.DefaultFactory.GetImplementationType(type), serializer);
                continue;
            }
            // The first property creates the cash and the next ones find it in item, so "gem_Paid"
            // in first place fills slot 0 and the second property slot 1, whatever kind it names.
            var cash = item as KolCash ?? (KolCash)KolDataFactory.DefaultFactory.Create(type);
            cash.CashValues ??= new KolConsumableItem<long>[KolCash.GetCashTypeCount(type)];
            // By place, not by name.
            cash.CashValues[kind++] = value.ToObject<KolConsumableItem<long>>(serializer);
            item = cash;
        }
        return item;
    }

    public override void WriteJson(JsonWriter writer, object value, JsonSerializer serializer)
    {
        writer.WriteStartArray();
        foreach (var item in (Array)value)
        {
            // Skipped items leave no gap: an item, a null and another item come back as an array
            // of two.
            if (item is null || KolInventory.FamilyOf(item.GetType()) == ItemFamily.None) continue;
            writer.WriteStartObject();
            // Empty slots are written as null too. Without them the later kinds would move up, as
            // reading counts places.
            if (item is KolCash cash)
                for (var kind = 0; kind < cash.CashValues.Length; kind++) Write(KolItemNames.OfCashKind(cash.GetType(), kind), cash.CashValues[kind]);
            else Write(KolItemTypeHelper.NameOf(item.GetType()), item);
            writer.WriteEndObject();
        }
        writer.WriteEndArray();

        void Write(string name, object item)
        {
            writer.WritePropertyName(name);
            serializer.Serialize(writer, item);
        }
    }
}
