using System.Reflection;

/// <summary>Finds classes of the game by what they derive from, so that a new one needs no entry in any list.</summary>
public static class GameTypes
{
    static readonly Assembly game = typeof(GameTypes).Assembly;

    /// <summary>Those that can be made, of the game and of everything that builds on it.</summary>
    public static IEnumerable<Type> Of<T>() => AppDomain.CurrentDomain.GetAssemblies()
        .Where(assembly => assembly == game || assembly.GetReferencedAssemblies().Any(used => used.Name == game.GetName().Name))
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false } && typeof(T).IsAssignableFrom(type));
}
