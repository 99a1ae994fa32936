/// <summary>The field that is played on, with everybody who is there.</summary>
public partial class FieldMapActor : MapActor
{
    /// <summary>
    /// The list holds the order; the two dictionaries find the same actors by progress and by key.
    /// SpawnFieldActor fills all three.
    /// </summary>
    readonly List<FieldActor> m_FieldActors = [];
    readonly Dictionary<int, FieldActor> m_ProgressActors = [];
    readonly Dictionary<string, FieldActor> m_KeyToActor = [];

    /// <summary>
    /// InitializeFromData has to set this before InitializeFieldActors, which reads it unchecked.
    /// </summary>
    FMData m_MapData;
    FieldActor m_PlayerActor;

    /// <summary>Its ground, from the pool.</summary>
    public SceneObject tilemap;

    public FMData MapData => m_MapData;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<FieldActor> FieldActors => m_FieldActors;

    public override Vector3 StartPoint => m_FieldActors.Find(IsPlayer) is { } player ? player.Position : Vector3.Zero;

    public void InitializeFromData(FMData mapData) => m_MapData = mapData;

    public void InitializeFieldActors()
    {
        ClearFieldActors();
        // Matches Npc records whose key is nowhere on this map: with places A and B, an Npc record
        // C matches and A doesn't. Records of other types never match.
        User.Field.Forget(found => found.ObjectType == ObjectiveType.Npc && m_MapData.fieldObjects.TrueForAll(placed => placed.fieldObjectKey != found.Key));
        foreach (var placed in m_MapData.fieldObjects) CreateFieldActor(placed);
    }

    public override void Release()
    {
        if (tilemap != null) FieldMapLoader.DespawnTilemap(tilemap);
        // Cleared so that a second Release doesn't despawn the same ground twice.
        tilemap = null;
        m_PlayerActor = null;
        ClearFieldActors();
    }

    public void RemoveFieldActor(FieldActor actor)
    {
        if (actor == null) return;
        m_FieldActors.Remove(actor);
        // Searched by value, since only the actor is given. Without a match the default entry has
        // a null key, and nothing is removed.
        if (m_KeyToActor.FirstOrDefault(entry => entry.Value == actor).Key is { } key) m_KeyToActor.Remove(key);
        m_ProgressActors.Remove(actor.Data.progress);
        FieldActorManager.Instance.Remove(actor);
    }

    public void ClearFieldActors()
    {
        // The list is emptied only after the loop, as changing it during the loop would throw.
        foreach (var actor in m_FieldActors)
        {
            if (actor == null) continue;
            actor.Release();
            FieldActorManager.Instance.Remove(actor);
        }
        m_FieldActors.Clear();
        m_KeyToActor.Clear();
        m_ProgressActors.Clear();
    }

    /// <summary>
    /// Counts actors that are there now, so a place whose creature is gone adds no position.
    /// </summary>
    public Vector3[] GetObjectPositionsByType(ObjectiveType type) => [.. m_FieldActors.Where(actor => actor.Data.objType == type).Select(static actor => actor.Position)];

    public FieldActor[] GetActorsByFunctionType(ObjectiveFunctionType type) => [.. m_FieldActors.Where(actor => actor.Data.funcType == type)];

    /// <summary>
    /// Null when nobody stands there, which CheckRespawns takes as an empty place. The key itself
    /// mustn't be null.
    /// </summary>
    public FieldActor GetActorByKey(string fieldObjectKey) => m_KeyToActor.GetValueOrDefault(fieldObjectKey);

    /// <summary>
    /// Null for 0 and below, because SpawnFieldActor doesn't enter those.
    /// </summary>
    public FieldActor GetActorByProgress(int progress) => m_ProgressActors.GetValueOrDefault(progress);

    public FieldActor GetPlayerActor()
    {
        // A miss isn't kept: until a Start actor is there, each call searches the list again.
        if (m_PlayerActor == null) m_PlayerActor = m_FieldActors.Find(IsPlayer);
        return m_PlayerActor;
    }

    static bool IsPlayer(FieldActor actor) => actor.Data.objType == ObjectiveType.Start;
}
