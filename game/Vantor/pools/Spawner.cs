namespace Vantor.Experimentals;

/// <summary>The copies of one template: those that wait, inactive under the pool, and those that are in use.</summary>
public class Spawner
{
    readonly Queue<Component> inactiveQueue = new();
    readonly HashSet<Component> activeHashset = [];

    /// <summary>Built as soon as somebody needs a copy. Its first component stands for the copies.</summary>
    public Template template;

    /// <summary>A component of the template; copies are handed out by the same one.</summary>
    public Component component
    {
        get => field ??= template?.Prototype.Components[1];
        set;
    }

    /// <summary>How many copies are there from the start.</summary>
    public int preload;

    Transform parent;

    /// <summary>Copies bear it too: it tells where they belong.</summary>
    public string Name => template?.Name ?? (component == null ? "" : component.SceneObject.Name);

    public void Initialize(Transform parent)
    {
        this.parent = parent;
        for (var i = 0; i < preload; i++)
            if (Generate() is { } copy) copy.Transform.IdentityLocal(parent);
    }

    /// <summary>One more copy, waiting.</summary>
    public Component Generate()
    {
        var copy = World.Copy(component);
        if (copy == null) return null;
        copy.SceneObject.Name = Name;
        Despawn(copy);
        return copy;
    }

    public virtual T Spawn<T>() where T : Component => SpawnInternal<T>(null, Vector3.Zero);

    public virtual T Spawn<T>(Transform parent) where T : Component => SpawnInternal<T>(parent, Vector3.Zero);

    public virtual T Spawn<T>(Transform parent, Vector3 position) where T : Component => SpawnInternal<T>(parent, position);

    /// <summary>Copies always come at their full size: the scale is not used.</summary>
    public virtual T Spawn<T>(Transform parent, Vector3 position, Vector3 localScale) where T : Component => SpawnInternal<T>(parent, position);

    /// <summary>The copy is the last in line to be taken again.</summary>
    public virtual void Despawn(Component copy)
    {
        if (copy == null || inactiveQueue.Contains(copy)) return;
        inactiveQueue.Enqueue(copy);
        activeHashset.Remove(copy);
        copy.SceneObject.Active = false;
        copy.Transform.SetParent(parent, keepWorldPlacement: copy.Transform is not RectTransform);
    }

    public virtual void DespawnAll()
    {
        // What a copy does when it is switched off can put others back.
        using var lease = Buffers<Component>.Rent(out var copies);
        copies.AddRange(activeHashset);
        foreach (var copy in copies) Despawn(copy);
        activeHashset.Clear();
    }

    public virtual bool IsSpawned(Component copy) => !inactiveQueue.Contains(copy);

    public void Release()
    {
        inactiveQueue.Clear();
        activeHashset.Clear();
    }

    /// <summary>Null when the copy whose turn it is has been destroyed or is no T; it is lost to the pool then.</summary>
    T SpawnInternal<T>(Transform parent, Vector3 position) where T : Component
    {
        if (inactiveQueue.Count == 0 && Generate() == null) return null;
        var next = inactiveQueue.Dequeue();
        if (next == null || next is not T copy) return null;
        activeHashset.Add(copy);
        copy.Transform.IdentityLocal(parent, position);
        copy.SceneObject.Active = true;
        return copy;
    }
}
