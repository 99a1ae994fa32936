using System.Reflection;

namespace KOL.Base;

/// <summary>
/// The types that all registries of the platform are built from. Each is built once, so a game whose classes are
/// loaded late includes them before it starts the platform.
/// </summary>
public static class ServiceTypes
{
    static ServiceTypes() => Include(typeof(ServiceTypes).Assembly);

    /// <summary>By the names of their modules, which device and server may load in different orders. New consumables stand in this one.</summary>
    public static Type[] All => [.. AssemblyUtil.GetAllTypes().OrderBy(type => type.Assembly.FullName, StringComparer.Ordinal)];

    /// <summary>Does nothing when they are known already.</summary>
    public static void Include(Assembly assembly)
    {
        if (AssemblyUtil.GetAllAssemblies().Contains(assembly)) return;
        AssemblyUtil.AddTypes(AssemblyUtil.GetTypesInAssembly(AssemblyUtil.AddAssembly(assembly)));
    }
}
