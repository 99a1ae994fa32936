using System.Runtime.Serialization;
using System.Xml;

namespace Vantor;

/// <summary>Copies objects with all that they refer to, by writing them into memory and reading them back.</summary>
sealed class GraphCopy : DataContractResolver
{
    // The names mean nothing outside this one copy, so nothing but what was written can be built from them.
    readonly List<Type> written = [];

    public static T Of<T>(T source)
    {
        var serializer = new DataContractSerializer(typeof(T), new DataContractSerializerSettings
        {
            PreserveObjectReferences = true,
            DataContractResolver = new GraphCopy(),
        });
        using var memory = new MemoryStream();
        serializer.WriteObject(memory, source);
        memory.Position = 0;
        return (T)serializer.ReadObject(memory);
    }

    public override bool TryResolveType(Type type, Type declaredType, DataContractResolver known, out XmlDictionaryString typeName, out XmlDictionaryString typeNamespace)
    {
        if (known.TryResolveType(type, declaredType, null, out typeName, out typeNamespace)) return true;
        var words = new XmlDictionary();
        typeName = words.Add("type" + written.Count);
        typeNamespace = words.Add(nameof(GraphCopy));
        written.Add(type);
        return true;
    }

    public override Type ResolveName(string typeName, string typeNamespace, Type declaredType, DataContractResolver known) =>
        typeNamespace == nameof(GraphCopy) ? written[int.Parse(typeName.AsSpan("type".Length))] : known.ResolveName(typeName, typeNamespace, declaredType, null);
}
