namespace Engine;

/// <summary>The scenes by name, those that are loaded, and loading them in the background.</summary>
public static class Scenes
{
    static readonly OrderedDictionary<string, SceneSource> sources = [];
    static readonly List<Scene> loaded = [];
    static readonly List<SceneLoad> loads = [];

    /// <summary>Where new objects go.</summary>
    public static Scene Active { get; private set; } = null!;

    /// <summary>Holds the objects that outlive scene loads.</summary>
    public static Scene Lasting { get; private set; } = null!;

    public static IReadOnlyList<Scene> Loaded => loaded;

    public static event Action<Scene>? SceneLoaded;
    public static event Action<Scene>? SceneUnloaded;

    /// <summary>The scene that was the active one, and the one that is.</summary>
    public static event Action<Scene, Scene>? ActiveChanged;

    static Scenes() => Reset();

    /// <summary>A scene is a function that builds its top-level objects, and the assets that must be there before.</summary>
    public static void Register(string name, Func<IEnumerable<SceneObject>> build, Func<Task>? prepare = null) =>
        sources[name] = new SceneSource(name, build, prepare);

    /// <summary>All that can be loaded, in the order in which they were registered.</summary>
    public static IReadOnlyList<string> Names => sources.Keys;

    public static bool IsRegistered(string name) => sources.ContainsKey(name);

    /// <summary>Prepares the scene in the background. It replaces the loaded ones, or joins them when added.</summary>
    public static SceneLoad Load(string name, bool add = false)
    {
        if (!sources.TryGetValue(name, out var source)) throw new ArgumentException($"No scene is named \"{name}\".", nameof(name));
        var load = new SceneLoad(source, add);
        loads.Add(load);
        return load;
    }

    public static void Unload(Scene scene)
    {
        if (!loaded.Remove(scene)) return;
        while (scene.RootList.Count > 0) World.DestroyNow(scene.RootList[^1]);
        if (ReferenceEquals(Active, scene)) Activate(loaded.Count > 1 ? loaded[^1] : Add(new Scene("Empty") { IsLoaded = true }));
        Tell(SceneUnloaded, listener => listener(scene));
    }

    internal static void Step()
    {
        for (var i = 0; i < loads.Count; i++)
        {
            var load = loads[i];
            if (!load.IsReady) continue;
            loads.RemoveAt(i--);
            Open(load);
        }
    }

    internal static void Reset()
    {
        loads.Clear();
        loaded.Clear();
        Lasting = Add(new Scene("Lasting") { IsLoaded = true });
        Active = Add(new Scene("Main") { IsLoaded = true });
    }

    static void Open(SceneLoad load)
    {
        // Built before the old scenes end: an error in it leaves them as they are.
        List<SceneObject> roots;
        try
        {
            roots = [.. load.Source.Build()];
        }
        catch (Exception error)
        {
            load.Fail(error);
            return;
        }
        var old = load.Adds ? [] : loaded.Where(s => !ReferenceEquals(s, Lasting)).ToArray();
        var scene = Add(new Scene(load.Source.Name));
        Activate(scene);
        foreach (var gone in old) Unload(gone);
        foreach (var root in roots) root.Place(scene);
        scene.IsLoaded = true;
        load.Finish(scene);
        Tell(SceneLoaded, listener => listener(scene));
    }

    static void Activate(Scene scene)
    {
        var before = Active;
        Active = scene;
        Tell(ActiveChanged, listener => listener(before, scene));
    }

    /// <summary>An error in one listener is logged and stops nothing else.</summary>
    static void Tell<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, "a listener of scene changes");
            }
        }
    }

    static Scene Add(Scene scene)
    {
        loaded.Add(scene);
        return scene;
    }
}

sealed record SceneSource(string Name, Func<IEnumerable<SceneObject>> Build, Func<Task>? Prepare);
