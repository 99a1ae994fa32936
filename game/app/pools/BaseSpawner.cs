using Vantor;
using Vantor.Experimentals;

/// <summary>Borrows copies of one template and gives them back together.</summary>
public abstract class BaseSpawner<T> : Component where T : Component
{
    /// <summary>The name by which the pool knows the template.</summary>
    public string objectName;

    readonly List<T> m_Spawns = [];

    protected abstract Pool Pool { get; }

    public virtual T Create()
    {
        var spawn = Pool.Spawn<T>(objectName);
        m_Spawns.Add(spawn);
        return spawn;
    }

    public virtual T Create(Transform parent)
    {
        var spawn = Create();
        spawn.Transform.IdentityLocal(parent);
        return spawn;
    }

    public virtual void Remove(T t)
    {
        Pool.Despawn(t);
        m_Spawns.Remove(t);
    }

    public virtual void Release()
    {
        foreach (var spawn in m_Spawns) Pool.Despawn(spawn);
        m_Spawns.Clear();
    }
}
