using System.Reflection;

/// <summary>The templates of all popups by name. A class that derives from <see cref="BaseUIPopup"/> is found here without any further entry.</summary>
public static class UIResource
{
    static readonly Dictionary<string, Template> m_Resources = GameTypes.Of<BaseUIPopup>().SelectMany(TemplatesOf).ToDictionary(template => template.Name);

    public static IReadOnlyCollection<Template> resources => m_Resources.Values;

    /// <summary>Finds them, if nobody has asked for one yet. Names have to be unique.</summary>
    public static void Initialize() => _ = m_Resources.Count;

    public static Template Get(string name) => name is not null && m_Resources.TryGetValue(name, out var template) ? template : null;

    public static Template Get<T>() where T : BaseUIPopup => Get(typeof(T).Name);

    /// <summary>Null too when the template is of another class.</summary>
    public static T Get<T>(string name) where T : BaseUIPopup => Get(name)?.Prototype.Get<T>();

    static IEnumerable<Template> TemplatesOf(Type type)
    {
        BaseUIPopup New() => (BaseUIPopup)Activator.CreateInstance(type);

        yield return new Template(type.Name, () => New().Build());
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.GetCustomAttribute<OtherLayoutAttribute>() is { } other)
                yield return new Template(other.Name, () =>
                {
                    var popup = New();
                    return popup.Build((SceneObject[])method.Invoke(popup, null));
                });
    }
}

/// <summary>Gives a popup a second template: <c>[OtherLayout("UISmallShopPopup")] SceneObject[] SmallLayout() => [...]</c></summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OtherLayoutAttribute(string name) : Attribute
{
    public string Name => name;
}
