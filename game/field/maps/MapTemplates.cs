/// <summary>The maps of content/MapData as the map pool hands them out, each by the name of its file.</summary>
public static class MapTemplates
{
    /// <summary>
    /// Also begins with "Map_Dungeon_", so Ground has to ask for this name before it asks for that
    /// prefix, or the arena would get a DungeonMapActor.
    /// </summary>
    const string Arena = "Map_Dungeon_000";

    /// <summary>
    /// A file whose name has neither prefix becomes null and is dropped at the end. The scene
    /// itself is built when a template calls its function, so going through the list loads no map.
    /// </summary>
    public static IEnumerable<Template> All => Assets.FilesOf("Maps").Select(static file => file.Name).Select(static name =>
        Is(name, "Map_") ? new Template(name, () => Ground(name))
        : Is(name, "Field_") ? new Template(name, () => Field(name))
        : null).Where(static template => template is not null);

    static SceneObject Ground(string name) => new()
    {
        name == Arena ? new ArenaMapActor() : Is(name, "Map_Dungeon_") ? new DungeonMapActor() : new MapActor(),
        new MapScenery { Map = name },
        FormationHandler.Layout(),
    };

    /// <summary>
    /// A field names its scenery through its map data; without such data the scenery gets null for
    /// its map.
    /// </summary>
    static SceneObject Field(string name) => new()
    {
        new FieldMapActor(),
        new SceneObject("Ground") { new MapScenery { Map = FieldMapLoader.Instance.LoadMapData(name)?.prefabName } },
    };

    static bool Is(string name, string kind) => name.StartsWith(kind, StringComparison.Ordinal);
}
