using System.Reflection;

namespace KOL.Base;

/// <summary>
/// All types of the code modules that were loaded when it was first asked. Later modules and generated types are
/// added by hand, at start-up and from one thread. Adding makes new arrays, so a running loop keeps the old ones.
/// </summary>
public static class AssemblyUtil
{
    static Assembly[] assemblies = AppDomain.CurrentDomain.GetAssemblies();
    static Type[][] typeByAssembly = Array.ConvertAll(assemblies, ReadTypes);
    static Type[] types = typeByAssembly.SelectMany(found => found).ToArray();

    public static Type[] GetAllTypes() => types;

    public static Assembly[] GetAllAssemblies() => assemblies;

    public static int GetAssemblyCount() => assemblies.Length;

    public static Assembly GetAssembly(int index) => assemblies[index];

    public static Type[] GetTypesInAssembly(int index) => typeByAssembly[index];

    /// <summary>Adds types to the list of all types only.</summary>
    public static void AddTypes(IEnumerable<Type> typesToAdd) => types = [.. types, .. typesToAdd];

    /// <summary>Adds types to the lists of their modules only; types of modules that aren't registered are passed over.</summary>
    public static void AddAssemblies(IEnumerable<Type> typesToAdd)
    {
        var byModule = typesToAdd.ToLookup(type => type.Assembly);
        typeByAssembly = [.. assemblies.Select((module, i) =>
            byModule.Contains(module) ? [.. typeByAssembly[i], .. byModule[module]] : typeByAssembly[i])];
    }

    /// <summary>Registers a module, unless it is registered already, and returns its index.</summary>
    public static int AddAssembly(Assembly assembly)
    {
        var index = Array.IndexOf(assemblies, assembly);
        if (index >= 0) return index;
        typeByAssembly = [.. typeByAssembly, ReadTypes(assembly)];
        assemblies = [.. assemblies, assembly];
        return assemblies.Length - 1;
    }

    static Type[] ReadTypes(Assembly assembly)
    {
        try
        {
            return assembly.GetLoadableTypes().ToArray();
        }
        catch (Exception)
        {
            // One module that can't be read must not take all the others with it.
            return [];
        }
    }
}
