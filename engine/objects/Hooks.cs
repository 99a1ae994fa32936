using System.Reflection;

namespace Engine;

/// <summary>Which of the frequent hooks a class overrides, so that nobody else is called.</summary>
readonly record struct Hooks(bool EachFrame, bool AfterFrame, bool DrawDebug)
{
    static readonly Dictionary<Type, Hooks> known = [];

    public static Hooks Of(Type type)
    {
        if (known.TryGetValue(type, out var hooks)) return hooks;
        return known[type] = new Hooks(Overrides(type, nameof(EachFrame)), Overrides(type, nameof(AfterFrame)), Overrides(type, nameof(DrawDebug)));
    }

    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
