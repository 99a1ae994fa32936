namespace qo;

public static class ClassUtil
{
    public static string GetMethodName(Action method) => method.Method.Name;

    public static bool IsSubclassOf(object obj, Type type) => IsSubtypeOf(obj.GetType(), type);

    public static bool IsSubtypeOf(Type curType, Type superType) => GetSupertype(curType, superType) is not null;

    /// <summary>The base class that is the type or, for an open generic one, is built from it. A class is no base of itself.</summary>
    public static Type GetSupertype(Type curType, Type type)
    {
        if (!type.IsGenericTypeDefinition) return curType.IsSubclassOf(type) ? type : null;
        for (var at = curType.BaseType; at is not null; at = at.BaseType)
            if (at.IsGenericType && at.GetGenericTypeDefinition() == type) return at;
        return null;
    }
}
