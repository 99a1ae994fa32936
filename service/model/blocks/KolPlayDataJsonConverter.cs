/*
 * Works out how play data is taken apart: MembersOf finds which properties of a class take part
 * and under what name, and FormOf sorts a value's class into the form that decides its nesting and
 * its serializer. Members and contract resolvers are static and shared by all converters. The two
 * serializers belong to one converter, because the item converter in them is made with its
 * inventory.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json;

namespace KOL.Base;

/// <summary>Splits play data into categories and puts it together again. Both ways walk the members in the same manner.</summary>
public partial class KolPlayDataJsonConverter
{
    // To work out how classes are written takes longer than to write them.
    static readonly FieldContractResolver contracts = new() { ItemsIn = KolItemJsonConverter.In };
    /// <summary>
    /// Serves members whose value is a dictionary; everything else that is serialized goes by the
    /// resolver above.
    /// </summary>
    static readonly FieldContractResolver dicContracts = new NotAllowPlayDataAttributeContractResolver { ItemsIn = KolItemJsonConverter.In };
    /// <summary>
    /// The arrays in here are shared between callers, so they must not be changed.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Member[]> members = [];

    readonly KolInventory inven;
    readonly JsonSerializer serializer;
    readonly JsonSerializer dicSerializer;

    public KolPlayDataJsonConverter(KolInventory inven)
    {
        this.inven = inven;
        serializer = Serializer(contracts);
        dicSerializer = Serializer(dicContracts);

        // The first converter that fits is taken, and items are data too.
        JsonSerializer Serializer(FieldContractResolver resolver) => JsonSerializer.Create(resolver.With(new KolItemJsonConverter(inven), new KolDataCreationConverter<KolData>()));
    }

    /// <summary>How a member is written.</summary>
    enum Form { Value, Dictionary, Item, Data }

    /// <summary>
    /// Name is the key in the JSON and part of the category id, and IsGroup says that the member
    /// opens a category.
    /// </summary>
    record Member(PropertyInfo Property, string Name, bool IsGroup);

    /// <summary>
    /// Public properties without one of the two attributes are passed over. An attribute without a
    /// name falls back to the property's own.
    /// </summary>
    static Member[] MembersOf(Type type) => members.GetOrAdd(type, static type =>
    [
        .. from property in type.GetProperties()
           let attribute = KolTypeCache.GetDataAccessAttr(property)
           where attribute is FieldAttribute or PlayDataAttribute
           select new Member(property, string.IsNullOrEmpty(attribute.Name) ? property.Name : attribute.Name, attribute is PlayDataAttribute),
    ]);

    /// <summary>
    /// Items must be asked for before data, or they would be walked member by member instead of
    /// being written as references.
    /// </summary>
    static Form FormOf(Type type)
    {
        if (typeof(KolItem).IsAssignableFrom(type)) return Form.Item;
        if (typeof(KolData).IsAssignableFrom(type)) return Form.Data;
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (generic == typeof(Dictionary<,>) || generic == typeof(IDictionary<,>)) return Form.Dictionary;
        return IsSimple(Nullable.GetUnderlyingType(type) ?? type) || IsCollection(type, generic) ? Form.Value : throw new JsonSerializationException($"Invalid Type : {type}");
    }

    /// <summary>
    /// Other structs, such as Guid, are not in this list and end in the exception of FormOf.
    /// </summary>
    static bool IsSimple(Type type) => type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(decimal) || type == typeof(DateTime) || type == typeof(TimeSpan);

    /// <summary>
    /// A class that isn't generic, arrays included, needs only to be enumerable, but a generic one
    /// must be listed here: int[] and List&lt;int&gt; pass, HashSet&lt;int&gt; is refused.
    /// </summary>
    static bool IsCollection(Type type, Type generic) => generic is null
        ? typeof(IEnumerable).IsAssignableFrom(type)
        : generic == typeof(List<>) || generic == typeof(IList<>) || generic == typeof(ICollection<>) || generic == typeof(IEnumerable<>);
}
