// Who is there at the moment. The save knows who was beaten or caught, and since when.
public partial class FieldMapActor
{
    /// <summary>
    /// Judges the saved record before making an actor, so a place can keep its record and still
    /// stand empty. A key without a record gets one first.
    /// </summary>
    public void CreateFieldActor(FMObjectData placed)
    {
        var found = User.Field.GetFieldObjectData(placed.fieldObjectKey) ?? User.Field.AddFieldObjectData(placed.fieldObjectKey);
        if (!ShouldSpawn(found)) return;
        // Comes before the actor exists, because Initialize is handed this same record.
        if (NeedsInitialization(found)) found.Start();
        SpawnFieldActor(placed, found);
    }

    /// <summary>
    /// Enters the actor in the list, the lookups and the manager together; RemoveFieldActor and
    /// ClearFieldActors take it out of them again.
    /// </summary>
    public FieldActor SpawnFieldActor(FMObjectData placed, FieldObjectData found)
    {
        var actor = FieldActorManager.Instance.Create(found.ObjectType);
        actor.Initialize(found, placed.position.ToVector3());
        m_FieldActors.Add(actor);
        m_KeyToActor[placed.fieldObjectKey] = actor;
        // Only a progress above 0 can be looked up. When two actors share a number, the later one
        // is found.
        if (actor.Data.progress > 0) m_ProgressActors[actor.Data.progress] = actor;
        FieldActorManager.Instance.Add(actor);
        return actor;
    }

    /// <summary>Somebody new takes the place, if anybody does.</summary>
    public void RespawnFieldObject(string fieldObjectKey)
    {
        // With nobody there the lookup gives null, which RemoveFieldActor ignores.
        RemoveFieldActor(GetActorByKey(fieldObjectKey));
        if (m_MapData.fieldObjects.Find(placed => placed.fieldObjectKey == fieldObjectKey) is { } there) CreateFieldActor(there);
    }

    /// <summary>Wild creatures move on after a while, and others come where one was caught.</summary>
    public void CheckRespawns()
    {
        if (m_MapData is null) return;
        foreach (var placed in m_MapData.fieldObjects)
        {
            if (Table.FieldObject.GetData(placed.fieldObjectKey) is not { } row) continue;
            if (row.objType is not (ObjectiveType.Wild or ObjectiveType.WildForce)) continue;
            // A place that has no record yet is passed over here; CreateFieldActor is what adds
            // one.
            if (User.Field.GetFieldObjectData(placed.fieldObjectKey) is not { } found) continue;
            if (GetActorByKey(placed.fieldObjectKey) != null)
            {
                // A WildForce that still stands is left alone. A Wild gives way only while active
                // and once its refresh time has passed.
                if (row.objType != ObjectiveType.Wild || !found.IsActive || !found.IsRefreshTimePassed()) continue;
                // Restart has to come first: the respawn asks ShouldSpawn, which goes by the state
                // of the record.
                found.Restart();
                RespawnFieldObject(placed.fieldObjectKey);
            }
            else if (found.CanRespawn())
            {
                found.Restart();
                CreateFieldActor(placed);
            }
        }
    }

    public void CheckWildRespawns() => CheckRespawns();

    /// <summary>
    /// Only a Battle Npc depends on IsActive; one with another function comes even when inactive. A
    /// WildForce stays away once captured.
    /// </summary>
    static bool ShouldSpawn(FieldObjectData found) => found.ObjectType switch
    {
        ObjectiveType.Start or ObjectiveType.Platform => true,
        ObjectiveType.Npc => found.FunctionType != ObjectiveFunctionType.Battle || found.IsActive,
        ObjectiveType.Wild => found.IsActive && found.WildCreatureExists,
        ObjectiveType.WildForce => found.IsActive && !found.IsCapturedOnce,
        _ => false,
    };

    /// <summary>
    /// An Npc is started again each time CreateFieldActor lets it in, not only the first time.
    /// </summary>
    static bool NeedsInitialization(FieldObjectData found) => found.ObjectType switch
    {
        ObjectiveType.Npc => true,
        ObjectiveType.Wild or ObjectiveType.WildForce => !found.WildCreatureExists,
        _ => false,
    };
}
