/*
 * Spawns maps from the pool by mode and name, and lists what is placed on a field. Load lets the
 * nested Factory choose the pooled type, then puts the map under the root's map holder. Campaign
 * maps also get their data from FieldMapLoader, which caches it by name.
 */
using Vantor;

/// <summary>Maps by the mode that is played on them.</summary>
public class MapManager : Singleton<MapManager>
{
    public T Load<T>(ModeType modeType, string name) where T : MapActor
    {
        var map = Factory.Create(modeType, name);
        if (map != null) map.Transform.IdentityLocal(RootManager.Root?.Map);
        // Null when the mode's map is no T, as when ModeType.Dungeon is asked for an
        // ArenaMapActor.
        return map as T;
    }

    /// <summary>What is placed on a field.</summary>
    public List<FieldObjectInfo> GetFieldMapInfo(string name) => FieldMapLoader.Instance.GetMapObjectsInfo(Path.GetFileNameWithoutExtension(name));

    public static class Factory
    {
        public static MapActor Create(ModeType modeType, string name) => modeType switch
        {
            ModeType.Campaign => CreateFieldMap(name),
            ModeType.Dungeon => ObjectManager.Map.Spawn<DungeonMapActor>(name),
            ModeType.Arena => ObjectManager.Map.Spawn<ArenaMapActor>(name),
            _ => throw new ArgumentException($"Unknown ModeType: {modeType}", nameof(modeType)),
        };

        public static FieldMapActor CreateFieldMap(string name)
        {
            var data = FieldMapLoader.Instance.LoadMapData(name);
            var map = ObjectManager.Map.Spawn<FieldMapActor>(name);
            map.InitializeFromData(data);
            return map;
        }
    }
}
