using KOL.Vantor.Table;
using Vantor;

/// <summary>Reads the files that say who and what is on a field, and puts up the map that is played on.</summary>
public class FieldMapLoader : Singleton<FieldMapLoader>
{
    public const string JSON_DIRECTORY = "MapData";

    const string Pooled = " [PooledObject]";

    readonly Dictionary<string, FMData> m_CachedDatas = [];

    FieldMapActor CurrentMapActor;
    FMData CurrentMapData;

    /// <summary>Everybody who asks for a name gets the same data; null when there is no such file.</summary>
    public FMData LoadMapData(string name)
    {
        if (m_CachedDatas.TryGetValue(name, out var known)) return known;
        var loaded = Assets.Load<FMData>($"{JSON_DIRECTORY}/{name}");
        if (loaded is not null) m_CachedDatas.Add(name, loaded);
        return loaded;
    }

    /// <summary>The ground alone, in place of the map before it. Who is there comes with <see cref="FieldMapActor.InitializeFieldActors"/>.</summary>
    public FieldMapActor CreateMapInstance(string name)
    {
        var data = LoadMapData(name) ?? throw new InvalidOperationException($"There is no field \"{name}\" in content/{JSON_DIRECTORY}.");
        ReleaseCurrentMap();

        var map = new SceneObject(data.prefabName) { new FieldMapActor().As(out var actor) };
        if (RootManager.Root?.Map is { } holder) map.SetParent(holder.SceneObject);
        else map.Place();
        actor.tilemap = SpawnTilemap(data.prefabName, map.Transform);
        map.Add(new SceneObject("Objects"));
        actor.InitializeFromData(data);
        // Everybody keeps to the ways of this map from now on.
        AIManager.Instance.MakePath();
        (CurrentMapActor, CurrentMapData) = (actor, data);
        return actor;
    }

    public static void DespawnTilemap(SceneObject tilemap)
    {
        // The pool knows its copies by their names.
        tilemap.Name = tilemap.Name.Replace(Pooled, "");
        ObjectManager.Map.Despawn(tilemap.Get<MapActor>());
    }

    /// <summary>What is placed there, without what the game has no row for; null when there is no such file.</summary>
    public List<FieldObjectInfo> GetMapObjectsInfo(string name) => LoadMapData(name)?.fieldObjects
        .Where(static placed => RowOf(placed) is not null)
        .Select(static placed => new FieldObjectInfo(placed.fieldObjectKey, placed.position.ToVector3(), RowOf(placed).objType, RowOf(placed).funcType))
        .ToList();

    /// <summary>As the file of the current map has them.</summary>
    public Vector3[] GetObjectPositionsByType(ObjectiveType type) => GetCurrentMapData() is not { } data ? [] :
        [.. data.fieldObjects.Where(placed => RowOf(placed)?.objType == type).Select(static placed => placed.position.ToVector3())];

    public void ClearCache() => m_CachedDatas.Clear();

    public void RemoveFromCache(string name) => m_CachedDatas.Remove(name);

    public FMData GetCurrentMapData() => GetCurrentMapActor() == null ? null : CurrentMapData;

    /// <summary>Null once its object is gone.</summary>
    public FieldMapActor GetCurrentMapActor() => CurrentMapActor == null ? null : CurrentMapActor;

    public SceneObject GetCurrentMapInstance() => GetCurrentMapActor()?.SceneObject;

    public void ReleaseCurrentMap()
    {
        if (GetCurrentMapActor() is { } map)
        {
            map.Release();
            World.Destroy(map.SceneObject);
        }
        CurrentMapActor = null;
        CurrentMapData = null;
    }

    static SceneObject SpawnTilemap(string name, Transform parent)
    {
        var tilemap = ObjectManager.Map.Spawn<MapActor>(name, parent).SceneObject;
        tilemap.Name += Pooled;
        return tilemap;
    }

    static TableFieldObjectData RowOf(FMObjectData placed) => Table.FieldObject.GetData(placed.fieldObjectKey);
}
