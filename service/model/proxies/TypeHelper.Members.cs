/*
 * Looks up methods and properties by name through reflection and remembers each answer, a null for
 * "not found" included. Methods go through FindMethod, which compares the arguments with Fits and,
 * when the type itself has no match, goes on to its interfaces. Fits relies on AreMatchingTypes
 * for inheritance.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace DynamicProxyImplementation;

public static partial class TypeHelper
{
    const BindingFlags Usual = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public;

    static readonly ConcurrentDictionary<(Type, string, string, BindingFlags), MethodInfo> methods = [];
    static readonly ConcurrentDictionary<(Type, string, string, Type, BindingFlags), PropertyInfo> properties = [];

    public static MethodInfo GetMethodInfo(Type declaringType, string name, object[] arguments, BindingFlags flags = Usual) =>
        GetMethodInfo(declaringType, name, Array.ConvertAll(arguments ?? [], argument => argument?.GetType()), flags);

    /// <param name="argumentTypes">Null for an argument that fits everywhere.</param>
    public static MethodInfo GetMethodInfo(Type declaringType, string name, Type[] argumentTypes, BindingFlags flags = Usual)
    {
        ArgumentNullException.ThrowIfNull(declaringType);
        ArgumentException.ThrowIfNullOrWhiteSpace(name);
        argumentTypes ??= [];
        // Arrays compare by reference, so the types are joined into a string that is equal again
        // on the next call.
        var key = string.Join(":", argumentTypes.Select(type => type?.AssemblyQualifiedName ?? "null"));
        return methods.GetOrAdd((declaringType, name, key, flags), _ => FindMethod(declaringType, name, argumentTypes, flags));
    }

    static MethodInfo FindMethod(Type declaringType, string name, Type[] argumentTypes, BindingFlags flags)
    {
        // The counts must agree exactly, so optional parameters have to be passed too.
        MethodInfo[] matching = [.. declaringType.GetMethods(flags).Where(method => method.Name == name && Fits(method.GetParameters(), argumentTypes))];
        // No overload ranks above another: F(object) and F(string) both fit a string, and the
        // lookup throws.
        if (matching.Length > 1) throw new AmbiguousMatchException($"At least between {matching[0]} and {matching[1]}");
        // Reflection on an interface doesn't list what its parents declare, hence the search
        // there. The first hit wins, without a check for ambiguity between interfaces.
        return matching.FirstOrDefault() ?? declaringType.GetInterfaces().Select(parent => GetMethodInfo(parent, name, argumentTypes, flags)).FirstOrDefault(found => found is not null);
    }

    static bool Fits(ParameterInfo[] parameters, Type[] argumentTypes) =>
        parameters.Length == argumentTypes.Length && parameters.Zip(argumentTypes).All(pair => pair.Second is null || Fits(pair.First.ParameterType, pair.Second));

    static bool Fits(Type parameter, Type argument)
    {
        // An unconstrained T takes every argument, since All is true for an empty list.
        if (parameter.IsGenericParameter) return parameter.GetGenericParameterConstraints().All(constraint => constraint == typeof(ValueType) ? argument.IsValueType : Fits(constraint, argument));
        // List<T> becomes List<>, which a List<int> argument matches; the type arguments
        // themselves aren't compared.
        if (parameter.ContainsGenericParameters && parameter.IsGenericType) parameter = parameter.GetGenericTypeDefinition();
        return parameter == typeof(object) || AreMatchingTypes(argument, parameter);
    }

    public static PropertyInfo GetPropertyInfo(object owner, string explicitInterfaceType, string name, Type propertyType = null, BindingFlags flags = Usual)
    {
        ArgumentNullException.ThrowIfNull(owner);
        return GetPropertyInfo(owner.GetType(), explicitInterfaceType, name, propertyType, flags);
    }

    /// <param name="explicitInterfaceType">The name of the interface that the property is looked for on; null for the type itself.</param>
    public static PropertyInfo GetPropertyInfo(Type type, string explicitInterfaceType, string name, Type propertyType = null, BindingFlags flags = Usual)
    {
        // These checks stand outside the cached lookup, so they run on every call.
        ArgumentNullException.ThrowIfNull(type);
        ArgumentException.ThrowIfNullOrWhiteSpace(name);
        return properties.GetOrAdd((type, explicitInterfaceType, name, propertyType, flags), _ =>
        {
            // Both the short and the full name count; if two interfaces share a short name, the
            // first one is taken. A throw leaves nothing in the cache, so the next call searches
            // again.
            var declaring = string.IsNullOrEmpty(explicitInterfaceType) ? type : Array.Find(type.GetInterfaces(), parent => parent.Name == explicitInterfaceType || parent.FullName == explicitInterfaceType)
                ?? throw new ArgumentException($"Type '{type}' does not implement interface {explicitInterfaceType} - searched for by name: '{name}'!");
            return Array.Find(declaring.GetProperties(flags), property => property.Name == name && (propertyType is null || property.PropertyType == propertyType));
        });
    }
}
