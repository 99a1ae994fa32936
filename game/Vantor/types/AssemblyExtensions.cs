using System.Reflection;

namespace KOL.Base;

public static class AssemblyExtensions
{
    /// <summary>The types of a module without those that fail to load.</summary>
    public static IEnumerable<Type> GetLoadableTypes(this Assembly assembly)
    {
        ArgumentNullException.ThrowIfNull(assembly);
        try
        {
            return assembly.GetTypes();
        }
        catch (ReflectionTypeLoadException partly)
        {
            return partly.Types.Where(type => type != null);
        }
    }
}
