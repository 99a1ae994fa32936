/*
 * Apply searches and turns the owner, then the routine copies the targets and spawns one object
 * for each in every volley. Places found by the searcher take precedence over creatures. Spawned
 * objects are remembered in m_SkillObjects so that Cancel can reach them, and IsOf tells whether
 * one still belongs to this action.
 */
using KOL.Vantor.Table;
using Vantor;

/// <summary>Throws projectiles, lays zones or draws lasers, in one or more volleys.</summary>
public class ObjectAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    readonly List<SkillObject> m_SkillObjects = [];

    public TableSkillObjectData ObjectData { get; } = data.TableSkillObjectData;

    public override void Apply()
    {
        // Must come before the base call, since the routine reads what this search found.
        ActionTargetSearcher.SearchActionTargets();
        if (ActionTargetSearcher.Targets.Count > 0) Owner.LookAtNearestEnemy();
        base.Apply();
    }

    /// <summary>Whoever dies between two volleys is aimed at where it stood when the first one began.</summary>
    public override IEnumerator<Wait> ApplyAsync()
    {
        var places = ActionTargetSearcher.TargetPositions.ToArray();
        var targets = places.Length > 0 ? [] : ActionTargetSearcher.Targets.ToArray();
        // Taken once, before the first volley, and used only for targets that have died since.
        var stood = Array.ConvertAll(targets, target => target.SocketPos(Data.targetSocket));
        for (var volley = 0; volley < Data.skillObjectCount; volley++)
        {
            for (var i = 0; i < targets.Length; i++) Spawn(targets[i].IsDead() ? stood[i] : targets[i].SocketPos(Data.targetSocket), targets[i]);
            foreach (var place in places) Spawn(place, null);
            // Waits after the last volley too: three volleys with an interval of 0.5 start at 0,
            // 0.5 and 1, and the routine ends at 1.5 when the time scale is 1.
            yield return Wait.Seconds(Data.skillObjectInterval / App.TimeScale);
        }
    }

    /// <summary>Reaches only what still is on the map for this action.</summary>
    public override void Cancel()
    {
        base.Cancel();
        foreach (var spawned in m_SkillObjects)
            if (spawned.IsOf(this)) spawned.Cancel();
        m_SkillObjects.Clear();
    }

    void Spawn(Vector3 aim, Creature target)
    {
        // Volleys and their waits still run for this type, but nothing appears.
        if (Data.objectType == SkillObjectType.None) return;
        if (Data.objectType == SkillObjectType.Projectile && ObjectData.movementType == MovementType.Stop)
            throw new NotImplementedException($"{Data.Key} throws {ObjectData.Key}, which doesn't move: give that a movementType.");

        var start = StartOf(aim);
        var spawned = ObjectManager.Skill.Spawn<SkillObject>(ObjectData.prefabName, RootManager.Root?.Projectile, start, ObjectData.GetScale());
        spawned.Initialize(Owner, Skill, this, start, aim, target);
        // A laser hits at once, and may have ended with that.
        if (!spawned.IsOf(this)) return;
        Arrange(spawned, aim);
        // Drops objects that have ended, so that the list doesn't grow with each volley.
        m_SkillObjects.RemoveAll(other => !other.IsOf(this));
        m_SkillObjects.Add(spawned);
    }

    /// <summary>What flies in an arc finds its way by itself.</summary>
    void Arrange(SkillObject spawned, Vector3 aim)
    {
        var isProjectile = Data.objectType == SkillObjectType.Projectile;
        if (isProjectile && ObjectData.movementType == MovementType.Curve) return;
        // Parented before it is turned or scaled, so that the values set below apply under the new
        // parent.
        if (ObjectData.attach) spawned.Transform.SetParent(Owner.Transform);
        if (!ObjectData.movementTurning) return;
        // A projectile turns towards its aim, a zone takes over the owner's flip, and other types
        // stay as spawned.
        if (isProjectile) Util.LookAt(spawned, aim);
        else if (Data.objectType == SkillObjectType.Zone) spawned.Transform.LocalScale = Owner.GetSocket(UnitTransformSocket.Flip).LocalScale;
    }

    /// <summary>
    /// With Target the object starts at its aim, so both points are the same.
    /// </summary>
    Vector3 StartOf(Vector3 aim) => Data.spawnPosition switch
    {
        SpawnPosition.Self => SpawnSocketPosition(),
        SpawnPosition.Target => aim,
        SpawnPosition.Ground => Data.groundPosition,
        _ => throw new NotImplementedException($"{Data.Key} has the unknown spawnPosition {Data.spawnPosition}."),
    };
}
