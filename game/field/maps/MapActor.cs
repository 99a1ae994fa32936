/// <summary>A map from its pool. Battle maps know where both sides stand.</summary>
public class MapActor : Component
{
    public virtual Vector3 StartPoint { get; set; }

    public FormationHandler FormationHandler { get; private set; }

    public static MapActor Create(IGameStageData stage) => Create(stage.mapPrefab);

    /// <summary>Puts it up and lets units find their way on it.</summary>
    public static MapActor Create(string name)
    {
        var map = ObjectManager.Map.Spawn<MapActor>(name, RootManager.Root?.Map);
        AIManager.Instance.MakePath();
        return map;
    }

    public virtual void Initialize() => FormationHandler.OnEnter();

    public virtual void Release() => FormationHandler.OnExit();

    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    public virtual Vector3 GetUnitPosition(Team team, int slotNo) => FormationHandler.GetCreaturePosition(team, slotNo);

    public virtual Vector3 GetTamerPosition(Team team) => FormationHandler.GetTamerPosition(team);

    protected override void WhenCreated() => FormationHandler = InChildren<FormationHandler>(inactive: true);
}

public class DungeonMapActor : MapActor;

public class ArenaMapActor : MapActor;
