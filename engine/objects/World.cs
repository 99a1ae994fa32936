namespace Engine;

/// <summary>Everything that lives: finding it, copying templates into it, ending it.</summary>
public static class World
{
    static readonly Dictionary<Type, List<Component>> byType = [];
    static readonly Dictionary<Type, List<Type>> matches = [];
    static readonly FrameList frame = new(static c => ref c.FrameSlot);
    static readonly FrameList afterFrame = new(static c => ref c.AfterFrameSlot);
    static readonly FrameList debugFrame = new(static c => ref c.DebugSlot);
    static readonly List<(EngineObject What, double At)> dying = [];

    /// <summary>Changes with each change of the tree, so that what is derived from it can be kept.</summary>
    internal static int TreeVersion;

    /// <summary>Any live component of the type, or null. Inactive objects count only when asked for.</summary>
    public static T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var type in MatchesOf(typeof(T)))
            foreach (var component in byType[type])
                if (inactive || component.SceneObject.ActiveInHierarchy) return component as T;
        return null;
    }

    /// <summary>All of them, class by class, each in the order in which it came into the world.</summary>
    public static List<T> FindAll<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var type in MatchesOf(typeof(T)))
            foreach (var component in byType[type])
                if (inactive || component.SceneObject.ActiveInHierarchy) found.Add((component as T)!);
        return found;
    }

    /// <summary>The active object at a path such as "/Root/Panel"; without a leading slash the first name is looked for everywhere.</summary>
    public static SceneObject? FindObject(string path)
    {
        var names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        if (names.Length == 0) return null;
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots)
                if (FindObject(root, names, 0, anywhere: path[0] != '/') is { } found) return found;
        return null;
    }

    /// <summary>A copy of the template that this sleeping component belongs to; the answer is the same component on the copy.</summary>
    public static T? Copy<T>(T? template, Transform? parent = null) where T : Component
    {
        if (template == null) return null;
        var root = template.SceneObject;
        while (root.Parent is not null) root = root.Parent;
        if (root.Template is null) throw new InvalidOperationException($"{template} is part of no template: only templates can be copied.");
        var copy = root.Template.Make();
        // While it sleeps it is built like its template; what wakes may add more.
        var same = SameIn(copy, template.SceneObject).ComponentList[template.SceneObject.ComponentList.IndexOf(template)];
        copy.Wake(parent);
        return (T)same;
    }

    public static SceneObject? Copy(SceneObject? template, Transform? parent = null) =>
        template == null ? null : TemplateOf(template).Copy(parent);

    public static SceneObject? Copy(SceneObject? template, Vector3 position, float rotation = 0, Transform? parent = null) =>
        template == null ? null : TemplateOf(template).Copy(position, rotation, parent);

    /// <summary>Ends an object or a component when the frame ends.</summary>
    public static void Destroy(EngineObject? what) => Destroy(what, 0);

    /// <summary>Ends it when the frame ends in which so many seconds of scaled time have passed.</summary>
    public static void Destroy(EngineObject? what, float seconds)
    {
        if (what != null) dying.Add((what, seconds <= 0 ? double.NegativeInfinity : Time.Now + seconds));
    }

    public static void DestroyNow(EngineObject? what)
    {
        if (what is SceneObject o) Lifecycle.Destroy(o);
        else if (what is Component component) Lifecycle.Destroy(component);
    }

    internal static void Register(Component component)
    {
        var type = component.GetType();
        if (!byType.TryGetValue(type, out var list))
        {
            byType[type] = list = [];
            foreach (var (asked, types) in matches)
                if (asked.IsAssignableFrom(type)) types.Add(type);
        }
        list.Add(component);
    }

    internal static void Unregister(Component component)
    {
        if (byType.TryGetValue(component.GetType(), out var list)) list.Remove(component);
    }

    internal static void JoinFrame(Component component)
    {
        var hooks = Hooks.Of(component.GetType());
        if (!component.Started || hooks.EachFrame) frame.Add(component);
        if (hooks.AfterFrame) afterFrame.Add(component);
        if (hooks.DrawDebug) debugFrame.Add(component);
    }

    internal static void LeaveFrame(Component component)
    {
        frame.Remove(component);
        afterFrame.Remove(component);
        debugFrame.Remove(component);
    }

    /// <summary>First-time starts, then EachFrame, one component after the other.</summary>
    internal static void Update() => frame.Run(static component =>
    {
        if (!component.Started)
        {
            component.Started = true;
            Lifecycle.Call(component, static c => c.WhenStarted());
            if (!Hooks.Of(component.GetType()).EachFrame)
            {
                frame.Remove(component);
                return;
            }
            if (!component.Running) return;
        }
        Lifecycle.Call(component, static c => c.EachFrame());
    });

    internal static void AfterUpdate() => afterFrame.Run(static component => Lifecycle.Call(component, static c => c.AfterFrame()));

    internal static void DrawDebug() => debugFrame.Run(DebugGui.Ask);

    internal static void Bury()
    {
        for (var i = 0; i < dying.Count; i++)
        {
            if (dying[i].At > Time.Now) continue;
            var what = dying[i].What;
            dying.RemoveAt(i--);
            DestroyNow(what);
        }
    }

    internal static void Tell(Action<Component> hook)
    {
        foreach (var component in FindAll<Component>()) Lifecycle.Call(component, hook);
    }

    internal static void Clear()
    {
        dying.Clear();
        foreach (var scene in Scenes.Loaded.ToArray())
            foreach (var root in scene.Roots.ToArray()) DestroyNow(root);
        byType.Clear();
        matches.Clear();
    }

    /// <summary>The object that stands where this one does in another copy of its template.</summary>
    static SceneObject SameIn(SceneObject copy, SceneObject o) =>
        o.Parent is null ? copy : SameIn(copy, o.Parent).ChildList[o.SiblingIndex];

    static Template TemplateOf(SceneObject o) =>
        o.Template ?? throw new InvalidOperationException($"{o} is no template: only templates can be copied.");

    static List<Type> MatchesOf(Type asked)
    {
        if (matches.TryGetValue(asked, out var types)) return types;
        return matches[asked] = [.. byType.Keys.Where(asked.IsAssignableFrom)];
    }

    static SceneObject? FindObject(SceneObject o, string[] names, int depth, bool anywhere)
    {
        if (!o.ActiveInHierarchy) return null;
        if (o.Name == names[depth])
        {
            if (depth == names.Length - 1) return o;
            foreach (var child in o.Children)
                if (FindObject(child, names, depth + 1, anywhere: false) is { } found) return found;
        }
        if (!anywhere) return null;
        foreach (var child in o.Children)
            if (FindObject(child, names, depth, anywhere: true) is { } found) return found;
        return null;
    }
}
