namespace KOL.Base;

/// <summary>Finds the concrete classes behind an interface or an abstract class in all modules but the platform's own.</summary>
public static class InterfaceImplementationFinder
{
    public static HashSet<Type> FindImplementingTypes<T>() => FindImplementingTypes(typeof(T));

    public static HashSet<Type> FindImplementingTypes(Type interfaceType)
    {
        if (!interfaceType.IsInterface && !interfaceType.IsAbstract)
            throw new ArgumentException($"Type {interfaceType.FullName} is not an interface or abstract class.");

        var found = new HashSet<Type>();
        for (var i = 0; i < AssemblyUtil.GetAssemblyCount(); i++)
        {
            var name = AssemblyUtil.GetAssembly(i).FullName;
            if (name.StartsWith("System.", StringComparison.Ordinal) || name.StartsWith("Microsoft.", StringComparison.Ordinal)) continue;
            found.UnionWith(AssemblyUtil.GetTypesInAssembly(i).Where(type => IsImplementingInterface(type, interfaceType)));
        }
        return found;
    }

    public static bool IsImplementingInterface(Type type, Type interfaceType)
    {
        try
        {
            return type.IsClass && !type.IsAbstract && interfaceType.IsAssignableFrom(type);
        }
        catch (Exception)
        {
            // A type can load and still name a base or an interface that doesn't.
            return false;
        }
    }
}
