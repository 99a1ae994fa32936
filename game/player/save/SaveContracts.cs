using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Vantor;

/// <summary>How the classes of the save are read and written is found out and compiled member by member, when each is first used.</summary>
sealed class SaveContracts(bool toRead)
{
    readonly IContractResolver contracts = JsonSerializer.Create(JsonHelper.Settings).ContractResolver;
    readonly HashSet<Type> known = [];

    /// <summary>Does so for all of them, so that the first save needn't. Good on any thread.</summary>
    /// <param name="toRead">New players have nothing to read.</param>
    public static void Prepare(bool toRead) => new SaveContracts(toRead).Prepare(typeof(User));

    void Prepare(Type type)
    {
        if (type is null || !known.Add(type)) return;
        switch (contracts.ResolveContract(type))
        {
            case JsonObjectContract found:
                // No constructor runs: nobody notices it.
                var blank = type.IsAbstract ? null : RuntimeHelpers.GetUninitializedObject(type);
                foreach (var member in found.Properties)
                {
                    if (member.Ignored) continue;
                    if (blank is not null) Use(member, blank);
                    Prepare(member.PropertyType);
                }
                break;
            case JsonArrayContract list:
                Prepare(list.CollectionItemType);
                break;
            case JsonDictionaryContract records:
                Prepare(records.DictionaryValueType);
                break;
        }
    }

    void Use(JsonProperty member, object blank)
    {
        try
        {
            var value = member.ValueProvider.GetValue(blank);
            if (toRead && member.Writable) member.ValueProvider.SetValue(blank, value);
        }
        catch (JsonSerializationException)
        {
            // It is worked out from other members, which are missing here.
        }
    }
}
