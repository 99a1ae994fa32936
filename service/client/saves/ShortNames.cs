using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace qo.Service.LocalSave;

/// <summary>
/// Files name the classes of what they hold. Only records, requests, commands and their outputs can be named, so that
/// a changed file can't make any other object.
/// </summary>
public class ShortNames : ISerializationBinder
{
    static readonly Type[] kinds = [typeof(LocalSave), typeof(IKolBaseRequest), typeof(KolCommandInputParam), typeof(KolCommandOutputParam)];

    static readonly Dictionary<string, Type> types = [];
    static readonly Dictionary<Type, string> names = [];

    static ShortNames()
    {
        var known = ServiceTypes.All.Where(type => type.IsClass && !type.IsAbstract && !type.IsGenericType && kinds.Any(kind => kind.IsAssignableFrom(type)));
        foreach (var same in known.GroupBy(type => type.Name))
            foreach (var type in same)
                types[names[type] = same.Count() == 1 ? type.Name : type.FullName] = type;
    }

    /// <summary>Every class that is a T.</summary>
    public static IEnumerable<Type> All<T>() => names.Keys.Where(typeof(T).IsAssignableFrom);

    public static bool IsKnown(Type type) => names.ContainsKey(type);

    public static string Of(Type type) => names.TryGetValue(type, out var name) ? name : throw new JsonSerializationException($"A {type} can't be kept: it is neither a record nor a request nor a command.");

    /// <summary>Null for a name that means nothing here.</summary>
    public static Type Find(string name) => types.GetValueOrDefault(name);

    public void BindToName(Type serializedType, out string assemblyName, out string typeName) => (assemblyName, typeName) = (null, Of(serializedType));

    public Type BindToType(string assemblyName, string typeName) => Find(typeName) ?? throw new JsonSerializationException($"\"{typeName}\" names nothing that can be kept.");
}
