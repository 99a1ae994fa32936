namespace qo;

public static partial class DataImplCodeGen
{
    static readonly Dictionary<Type, string> keywords = new()
    {
        [typeof(int)] = "int",
        [typeof(long)] = "long",
        [typeof(float)] = "float",
        [typeof(double)] = "double",
        [typeof(decimal)] = "decimal",
        [typeof(string)] = "string",
        [typeof(bool)] = "bool",
        [typeof(byte)] = "byte",
        [typeof(char)] = "char",
        [typeof(object)] = "object",
        [typeof(short)] = "short",
        [typeof(ushort)] = "ushort",
        [typeof(uint)] = "uint",
        [typeof(ulong)] = "ulong",
        [typeof(sbyte)] = "sbyte",
        [typeof(void)] = "void",
    };

    /// <summary>The type as it is written in code.</summary>
    public static string TypeParser(Type type)
    {
        if (type is null) return "";
        if (keywords.TryGetValue(type, out var keyword)) return keyword;
        return type.IsArray ? $"{TypeParser(type.GetElementType())}[{new string(',', type.GetArrayRank() - 1)}]" : GenericParser(type);
    }

    /// <summary>Without the names that C# has for its own types.</summary>
    public static string GenericParser(Type type) => NameOf(type, "");

    /// <summary>The class that implements the type.</summary>
    public static string GenericImplParser(Type type) => NameOf(type, "_Impl");

    public static string ToCamelCase(string name) => string.IsNullOrEmpty(name) ? name : char.ToLowerInvariant(name[0]) + name[1..];

    static string NameOf(Type type, string ending)
    {
        if (!type.IsGenericType) return type.Name + ending;
        return $"{type.Name.Split('`')[0]}{ending}<{string.Join(", ", type.GetGenericArguments().Select(TypeParser))}>";
    }
}
