namespace Engine;

/// <summary>A way to build an object with its components, fields and bindings: a function in code.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    SceneObject? prototype;

    public string Name { get; } = name;

    /// <summary>One sleeping build of it, to read its components, set fields and size. Its hooks never run.</summary>
    public SceneObject Prototype
    {
        get
        {
            if (prototype is not null) return prototype;
            prototype = Build();
            prototype.Name = Name;
            return prototype;
        }
    }

    /// <summary>A copy that sleeps until it is placed: its components can be asked where that is.</summary>
    public SceneObject Make()
    {
        var copy = Build();
        copy.Name = Name + "(Clone)";
        return copy;
    }

    /// <summary>A living copy, under the parent with its local placement kept, or at the top level.</summary>
    public SceneObject Copy(Transform? parent = null) => Make().Wake(parent);

    public SceneObject Copy(Vector3 position, float rotation = 0, Transform? parent = null)
    {
        var copy = Make();
        copy.Transform.LocalPosition = position;
        copy.Transform.LocalRotation = rotation;
        return copy.Wake(parent);
    }

    SceneObject Build()
    {
        var built = build();
        built.Template = this;
        return built;
    }
}

/// <summary>The templates that can be asked for by name.</summary>
public static class Templates
{
    static readonly Dictionary<string, Template> all = [];

    public static IReadOnlyCollection<Template> All => all.Values;

    public static Template Register(string name, Func<SceneObject> build) => all[name] = new Template(name, build);

    public static Template? Find(string? name) => name is not null && all.TryGetValue(name, out var template) ? template : null;
}
