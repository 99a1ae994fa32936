using Vantor;

/// <summary>Borrows copies of a template from the UI pool and gives them back together.</summary>
public class UISpawner<T> : Component where T : UIEntity
{
    public SceneObject template;

    /// <summary>The name by which the pool knows the template.</summary>
    public string Id;

    readonly List<T> m_Spawns = [];

    protected override void WhenCreated() => Id = template?.Name;

    public virtual T Create()
    {
        var spawn = ObjectManager.UI.Spawn<T>(Id);
        m_Spawns.Add(spawn);
        return spawn;
    }

    public virtual T Create(Transform parent)
    {
        var spawn = Create();
        spawn.Transform.IdentityLocal(parent);
        return spawn;
    }

    public virtual void Remove(T e)
    {
        ObjectManager.UI.Despawn(e);
        m_Spawns.Remove(e);
    }

    public virtual void Release()
    {
        foreach (var spawn in m_Spawns) ObjectManager.UI.Despawn(spawn);
        m_Spawns.Clear();
    }
}
