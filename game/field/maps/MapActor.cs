using KOL.Vantor.Table;

/// <summary>A map from its pool. Battle maps know where both sides stand.</summary>
public class MapActor : Component
{
    /// <summary>Each map of content/MapData, by the name of its file.</summary>
    public static IEnumerable<Template> Templates =>
        Assets.FilesOf("Maps").Select(static file => file.Name).Where(static name => name.StartsWith("Map_", StringComparison.Ordinal)).Select(static name => new Template(name, () => new SceneObject
        {
            new MapActor(),
            new MapScenery { Map = name },
            FormationHandler.Layout(),
        }));

    public Vector3 StartPoint { get; set; }

    public FormationHandler FormationHandler { get; private set; }

    public static MapActor Create(IGameStageData stage) => Create(stage.mapPrefab);

    /// <summary>Puts it up and lets units find their way on it.</summary>
    public static MapActor Create(string name)
    {
        var map = ObjectManager.Map.Spawn<MapActor>(name, RootManager.Root?.Map);
        AIManager.Instance.MakePath();
        return map;
    }

    public void Initialize() => FormationHandler.OnEnter();

    public void Release() => FormationHandler.OnExit();

    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    public Vector3 GetUnitPosition(Team team, int slotNo) => FormationHandler.GetCreaturePosition(team, slotNo);

    public Vector3 GetTamerPosition(Team team) => FormationHandler.GetTamerPosition(team);

    protected override void WhenCreated() => FormationHandler = InChildren<FormationHandler>(inactive: true);
}
