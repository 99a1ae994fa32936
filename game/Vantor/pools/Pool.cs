namespace Vantor.Experimentals;

/// <summary>Copies of templates that are put back instead of destroyed, by template name.</summary>
public class Pool : Component
{
    public List<Spawner> spawners = [];
    readonly Dictionary<string, Spawner> m_spawnDic = [];

    /// <summary>Makes the copies to start with. Of two spawners with one name the first counts.</summary>
    public void Initialize()
    {
        foreach (var spawner in spawners)
        {
            if (m_spawnDic.ContainsKey(spawner.Name)) continue;
            spawner.Initialize(Transform);
            m_spawnDic.Add(spawner.Name, spawner);
        }
    }

    /// <summary>Takes all copies back and forgets them; the objects stay.</summary>
    public void Release()
    {
        foreach (var spawner in spawners)
        {
            spawner.DespawnAll();
            spawner.Release();
        }
        m_spawnDic.Clear();
    }

    /// <summary>From the template that is named like the class.</summary>
    public T Spawn<T>() where T : Component => Spawn<T>(typeof(T).Name);

    public T Spawn<T>(Transform parent) where T : Component => Spawn<T>(typeof(T).Name, parent);

    public T Spawn<T>(string name) where T : Component => SpawnerOf(name).Spawn<T>();

    public T Spawn<T>(string name, Transform parent) where T : Component => Spawn<T>(name, parent, Vector3.Zero, Vector3.One);

    public T Spawn<T>(string name, Transform parent, Vector3 position, Vector3 localScale) where T : Component =>
        SpawnerOf(name).Spawn<T>(parent, position, localScale);

    public bool IsMatchedComponent<T>(string templateName) => typeof(T).Name == SpawnerOf(templateName).component.GetType().Name;

    public void Despawn(Component component)
    {
        if (component != null && FindSpawner(component) is { } spawner) spawner.Despawn(component);
    }

    /// <summary>After so many seconds, unless its object is gone or inactive by then.</summary>
    public void Despawn(Component component, float duration)
    {
        if (component != null) Util.WaitSecond(() => Despawn(component), duration, component.SceneObject);
    }

    public void DespawnAll()
    {
        foreach (var spawner in m_spawnDic.Values) spawner.DespawnAll();
    }

    public bool IsSpawned(Component component) => component != null && FindSpawner(component) is { } spawner && spawner.IsSpawned(component);

    public bool IsContains(string name) => m_spawnDic.ContainsKey(name);

    Spawner FindSpawner(Component copy) => m_spawnDic.GetValueOrDefault(copy.SceneObject.Name);

    Spawner SpawnerOf(string name)
    {
        if (string.IsNullOrEmpty(name)) throw new UnsignedPoolException();
        return m_spawnDic.TryGetValue(name, out var spawner) ? spawner : throw new NotFoundPoolException(name);
    }
}
