using System.Reflection;
using KOL.Base;

namespace qo;

public static partial class ReflectionSystem
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The value of a field, else of a property, from the class up through its bases; null when there is neither.</summary>
    static Spot? MemberOf(Spot at, string name)
    {
        for (var type = at.Type; type is not null; type = type.BaseType)
            if (type.GetField(name, Declared) is { } field && IsReadable(at, field.IsStatic)) return Spot.Of(field.GetValue(at.Value));
        for (var type = at.Type; type is not null; type = type.BaseType)
            if (type.GetProperty(name, Declared)?.GetMethod is { } getter && IsReadable(at, getter.IsStatic)) return Spot.Of(getter.Invoke(at.Value, null));
        return null;
    }

    static object Call(Spot at, string name, object[] arguments)
    {
        if (name == nameof(ToString)) return at.Value?.ToString();
        for (var type = at.Type; type is not null; type = type.BaseType)
            foreach (var method in type.GetMethods(Declared))
                if (method.Name == name && method.GetParameters().Length == arguments.Length && IsReadable(at, method.IsStatic))
                    return method.Invoke(at.Value, arguments);
        return null;
    }

    static bool IsReadable(Spot at, bool isStatic) => isStatic || at.Value is not null;

    static Type StaticClass(string name) => AssemblyUtil.GetAllTypes().FirstOrDefault(type => type.Name == name && type is { IsAbstract: true, IsSealed: true });
}
