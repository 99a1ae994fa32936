using System.Collections;

namespace Engine;

/// <summary>A named node of the scene tree with components. Built with new it sleeps; it lives once it is placed in the world.</summary>
/// <remarks>
/// A tree is written as it is shaped: <c>new SceneObject("Door") { new SpriteRenderer { ... }, new SceneObject("Handle") { ... } }</c>.
/// Nothing in a sleeping tree runs, so it can be read and changed freely.
/// </remarks>
public sealed class SceneObject : EngineObject, IEnumerable
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    bool active = true;
    int layer;

    public SceneObject(string name = "Object")
    {
        Name = name;
        Transform = new Transform();
        Attach(Transform);
    }

    /// <summary>An object of the canvas, with its place in the rectangle of its parent.</summary>
    public SceneObject(string name, Place place)
    {
        Name = name;
        Transform = new RectTransform(place);
        Attach(Transform);
    }

    /// <summary>Makes an object that lives from the start, with its components already on it.</summary>
    public static SceneObject Create(string name, params ReadOnlySpan<Component> components)
    {
        var made = new SceneObject(name);
        foreach (var component in components) made.Add(component);
        made.Place();
        return made;
    }

    public string Name { get; set; }
    public Transform Transform { get; private set; }
    public RectTransform? RectTransform => Transform as RectTransform;
    public SceneObject? Parent { get; private set; }
    public Scene? Scene { get; internal set; }
    /// <summary>The template that this was built by, on the root of its copies and of its prototype.</summary>
    public Template? Template { get; internal set; }
    public IReadOnlyList<Component> Components => components;
    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>In the world: under a scene, whether active or not.</summary>
    public bool Lives { get; internal set; }
    public bool ActiveInHierarchy { get; internal set; }
    /// <summary>How often it became active: tells an object from the same one taken from its pool again.</summary>
    internal int Awakenings { get; set; }

    /// <summary>The object's own flag; it is active in the world when all its parents are active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Lifecycle.Refresh(this);
            CanvasLayout.MarkChildrenChanged(Parent);
        }
    }

    /// <summary>The same object, switched off: initialisers can't set that beside their children.</summary>
    public SceneObject SwitchedOff()
    {
        Active = false;
        return this;
    }

    /// <summary>0 to 31; see <see cref="ObjectLayers"/>. Physics queries and contacts select by it.</summary>
    public int Layer
    {
        get => layer;
        set => layer = value is >= 0 and < 32 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, $"The layer of {Path} is 0 to 31.");
    }

    /// <summary>"/Root/Panel/Button".</summary>
    public string Path => Parent is null ? "/" + Name : Parent.Path + "/" + Name;

    public void SetLayerOfAll(int value)
    {
        Layer = value;
        foreach (var child in children) child.SetLayerOfAll(value);
    }

    public T Add<T>(T component) where T : Component
    {
        if (component.SceneObject is not null) throw new InvalidOperationException($"{component} is part of an object already.");
        Attach(component);
        if (Lives) Lifecycle.Join(component);
        return component;
    }

    /// <summary>For initialisers, which can't call the generic form for their children.</summary>
    public void Add(SceneObject? child)
    {
        if (child is not null) child.SetParent(this, keepWorldPlacement: false);
    }

    public void Add(IEnumerable<SceneObject> childrenToAdd)
    {
        foreach (var child in childrenToAdd) Add(child);
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add(new T());

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public bool TryGet<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? found) where T : class => (found = Get<T>()) is not null;

    /// <summary>The first on this object or, depth first, below it. Inactive objects count only when asked for.</summary>
    public T? InChildren<T>(bool inactive = false) where T : class
    {
        if (!Counts(inactive)) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.InChildren<T>(inactive) is { } found) return found;
        return null;
    }

    public T? InParents<T>(bool inactive = false) where T : class
    {
        for (var o = this; o is not null; o = o.Parent)
            if (o.Counts(inactive) && o.Get<T>() is { } found) return found;
        return null;
    }

    public List<T> AllInChildren<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        AllInChildren(found, inactive);
        return found;
    }

    public void AllInChildren<T>(List<T> found, bool inactive = false) where T : class
    {
        if (!Counts(inactive)) return;
        foreach (var component in components)
            if (component is T match) found.Add(match);
        foreach (var child in children) child.AllInChildren(found, inactive);
    }

    /// <summary>Null moves the object to the top level of its scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlacement = true)
    {
        if (Destroyed) return;
        if (parent is not null && parent.Destroyed) throw new InvalidOperationException($"{Path} can't move under an object that has been destroyed.");
        if (parent is null ? Parent is null : ReferenceEquals(Parent, parent)) return;
        if (Lives && parent is { Lives: false }) throw new InvalidOperationException($"{Path} lives and can't move into the sleeping tree of {parent.Path}.");
        for (var o = parent; o is not null; o = o.Parent)
            if (ReferenceEquals(o, this)) throw new InvalidOperationException($"{Path} can't move under itself.");

        var before = keepWorldPlacement ? Transform.TakePlacement() : default;
        var scene = Scene;
        CanvasLayout.MarkChildrenChanged(Parent);
        if (Parent is not null) Parent.children.Remove(this);
        else scene?.Drop(this);
        Parent = parent;
        if (parent is not null) parent.children.Add(this);
        else scene?.Take(this);
        Transform.MarkMoved();
        if (keepWorldPlacement) Transform.RestorePlacement(before);
        Lifecycle.Moved(this);
    }

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (!siblings.Remove(this)) return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            World.TreeVersion++;
            CanvasLayout.MarkChildrenChanged(Parent);
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Wakes a sleeping tree at the top level of a scene, by default of the active one.</summary>
    public SceneObject Place(Scene? scene = null)
    {
        if (Lives || Destroyed) return this;
        if (Parent is not null) throw new InvalidOperationException($"{Path} is part of a sleeping tree: place its root.");
        (scene ?? Scenes.Active).Take(this);
        Lifecycle.Moved(this);
        return this;
    }

    /// <summary>Places a sleeping tree under the parent, with its local placement kept, or at the top level of the active scene.</summary>
    public SceneObject Wake(Transform? parent)
    {
        if (parent == null) return Place();
        SetParent(parent!.SceneObject, keepWorldPlacement: false);
        return this;
    }

    /// <summary>Moves the object to the top level, out of reach of scene loads.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        if (ReferenceEquals(Scene, Scenes.Lasting)) return;
        Scene?.Drop(this);
        Scenes.Lasting.Take(this);
        Lifecycle.Moved(this);
    }

    /// <summary>How many running routines may end with this object.</summary>
    internal int LinkedRoutines;

    internal List<SceneObject> ChildList => children;
    internal List<Component> ComponentList => components;

    internal void MarkDestroyed()
    {
        Destroyed = true;
        Lives = ActiveInHierarchy = false;
    }

    internal void Detach()
    {
        CanvasLayout.MarkChildrenChanged(Parent);
        if (Parent is not null) Parent.children.Remove(this);
        else Scene?.Drop(this);
        Parent = null;
    }

    List<SceneObject> Siblings => Parent?.children ?? Scene?.RootList ?? [];

    // In a sleeping tree nothing is active yet: there the own flags decide.
    bool Counts(bool inactive) => inactive || (Lives ? ActiveInHierarchy : active);

    void Attach(Component component)
    {
        if (component is Transform transform && !ReferenceEquals(transform, Transform))
        {
            if (Lives || children.Count > 0) throw new InvalidOperationException($"{Path} has its placement already: give it first, before children.");
            components.Remove(Transform);
            Transform = transform;
            components.Insert(0, transform);
        }
        else
        {
            components.Add(component);
        }
        component.SceneObject = this;
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Destroyed ? $"{Name} (destroyed)" : Path;
}
