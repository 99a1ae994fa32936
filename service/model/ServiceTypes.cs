using System.Reflection;

namespace KOL.Base;

/// <summary>
/// The types that all registries of the platform are built from. Each is built once, so a game whose classes are
/// loaded late includes them before it starts the platform.
/// </summary>
public static class ServiceTypes
{
    static ServiceTypes() => Include(typeof(ServiceTypes).Assembly);

    public static Type[] All => AssemblyUtil.GetAllTypes();

    /// <summary>Does nothing when they are known already.</summary>
    public static void Include(Assembly assembly)
    {
        if (AssemblyUtil.GetAllAssemblies().Contains(assembly)) return;
        AssemblyUtil.AddTypes(AssemblyUtil.GetTypesInAssembly(AssemblyUtil.AddAssembly(assembly)));
    }
}
