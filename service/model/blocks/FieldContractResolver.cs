using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace KOL.Base;

/// <summary>How game data is written: only marked members, under their stored names, in the order of these names. Hashes depend on it.</summary>
public class FieldContractResolver : CollectionsAsWritten
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>How items are written where one of the type may stand: alone, in a list or in a dictionary. Null means in full.</summary>
    internal Func<Type, JsonConverter> ItemsIn { get; init; } = static _ => null;

    /// <summary>What players write stays as it is: a text may look like a date, and a name in a dictionary like "$ref".</summary>
    internal JsonSerializerSettings With(params JsonConverter[] converters) =>
        new() { ContractResolver = this, DateParseHandling = DateParseHandling.None, MetadataPropertyHandling = MetadataPropertyHandling.Ignore, Converters = converters };

    protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
        [.. base.GetSerializableMembers(objectType).Where(member => !IsData(objectType) || KolTypeCache.GetFieldAttr(member) is not null)];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        property.Converter ??= ItemsIn(property.PropertyType);
        // The list itself may be one of a narrower class.
        if (ItemReferences.ElementOf(property.PropertyType) is { } element) property.ItemConverter ??= ItemsIn(element);
        if (KolTypeCache.GetFieldAttr(member) is not { } field) return property;
        property.PropertyName = string.IsNullOrEmpty(field.Name) ? member.Name : field.Name;
        property.Ignored = false;
        // A private setter is only found where it is declared.
        if (!property.Writable && member is PropertyInfo && member.DeclaringType!.GetProperty(member.Name, Own) is { SetMethod: not null } declared)
            (property.Writable, property.ValueProvider) = (true, CreateMemberValueProvider(declared));
        return WithNewList(property);
    }

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization) =>
        [.. base.CreateProperties(type, memberSerialization).OrderBy(property => property.PropertyName, NameOrder.Instance)];

    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var list = base.CreateArrayContract(objectType);
        if (list.CollectionItemType is { } element) list.ItemConverter ??= ItemsIn(element);
        return list;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var dictionary = base.CreateDictionaryContract(objectType);
        if (dictionary.DictionaryValueType is { } value) dictionary.ItemConverter ??= ItemsIn(value);
        return dictionary;
    }

    protected static bool IsData(Type type) => typeof(KolData).IsAssignableFrom(type);
}

/// <summary>For dictionaries in play data: what stands in them can't have a block of its own.</summary>
public class NotAllowPlayDataAttributeContractResolver : FieldContractResolver
{
    protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
        objectType.GetProperties().Any(property => KolTypeCache.GetPlayDataAttr(property) is not null)
            ? throw new JsonSerializationException("can't use PlayDataAttribute in dictionary value type")
            : base.GetSerializableMembers(objectType);
}
