using System.Reflection;

/// <summary>Finds classes of the game by what they derive from, so that a new one needs no entry in any list.</summary>
public static class GameTypes
{
    static readonly Assembly lowest = typeof(GameTypes).Assembly;

    /// <summary>Those that can be made, of the game and of everything that builds on it.</summary>
    static readonly Type[] all = [.. AppDomain.CurrentDomain.GetAssemblies()
        .Where(static assembly => assembly == lowest || assembly.GetReferencedAssemblies().Any(static used => used.Name == lowest.GetName().Name))
        .SelectMany(static assembly => assembly.GetTypes())
        .Where(static type => type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false })];

    public static IEnumerable<Type> Of<T>() => all.Where(static type => typeof(T).IsAssignableFrom(type));
}
