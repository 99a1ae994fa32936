namespace KOL.Base;

public static class RpcSubTypeRegister
{
    /// <summary>The base types of a type, nearest first, up to the root object type.</summary>
    public static IEnumerable<Type> BaseClasses(this Type type)
    {
        for (var parent = type.BaseType; parent != null; parent = parent.BaseType) yield return parent;
    }
}
