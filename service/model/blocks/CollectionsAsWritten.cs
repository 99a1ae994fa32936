using System.Collections;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace KOL.Base;

/// <summary>Lists and dictionaries hold what was written, not also what their owner's constructor puts there: they would grow each time.</summary>
public class CollectionsAsWritten : DefaultContractResolver
{
    public static CollectionsAsWritten Contracts { get; } = new();

    public static JsonSerializerSettings Settings => new() { ContractResolver = Contracts };

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization) => WithNewList(base.CreateProperty(member, memberSerialization));

    /// <summary>The constructor's list may be one that can't be changed, or that others share. All other collections are only emptied: they may compare or sort in their own way.</summary>
    protected static JsonProperty WithNewList(JsonProperty property)
    {
        if (property.Writable && ItemReferences.ElementOf(property.PropertyType) is { } element && property.PropertyType.IsAssignableFrom(typeof(List<>).MakeGenericType(element)))
            property.ObjectCreationHandling = ObjectCreationHandling.Replace;
        return property;
    }

    protected override JsonArrayContract CreateArrayContract(Type objectType) => BegunEmpty(base.CreateArrayContract(objectType));

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType) => BegunEmpty(base.CreateDictionaryContract(objectType));

    static T BegunEmpty<T>(T contract) where T : JsonContract
    {
        contract.OnDeserializingCallbacks.Add(static (collection, _) =>
        {
            if (collection is IList list) list.Clear();
            else if (collection is IDictionary dictionary) dictionary.Clear();
            else collection.GetType().GetMethod("Clear", [])?.Invoke(collection, null);
        });
        return contract;
    }
}
