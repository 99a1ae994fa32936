/// <summary>Takes actors out of the unit pool, knows all that are in use, and puts them back.</summary>
public class FieldActorFactory(IState owner, Transform parent)
{
    public delegate void FieldActorAddHandler(FieldActor fieldActor);
    public delegate void FieldActorRemoveHandler(FieldActor fieldActor);

    readonly List<FieldActor> m_Actors = [];

    /// <summary>By their place in the order in which the player meets them.</summary>
    readonly Dictionary<int, FieldActor> m_ProgressActors = [];

    public event FieldActorAddHandler OnFieldActorAdded;
    public event FieldActorRemoveHandler OnFieldActorRemoved;

    public IState Owner { get; } = owner;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<FieldActor> Actors => m_Actors;

    public FieldActor Create(ObjectiveType objectiveType) => Create(objectiveType, parent);

    public static FieldActor Create(ObjectiveType objectiveType, Transform parent) => objectiveType switch
    {
        ObjectiveType.Start => ObjectManager.Unit.Spawn<PlayerFieldActor>(parent),
        ObjectiveType.Npc => ObjectManager.Unit.Spawn<NpcFieldActor>(parent),
        ObjectiveType.Wild => ObjectManager.Unit.Spawn<CreatureFieldActor>(parent),
        ObjectiveType.Platform => ObjectManager.Unit.Spawn<PlatformFieldActor>(parent),
        ObjectiveType.WildForce => ObjectManager.Unit.Spawn<ForceCreatureFieldActor>(parent),
        _ => throw new ArgumentException($"Unknown ObjectiveType: {objectiveType}", nameof(objectiveType)),
    };

    public void Add(FieldActor fieldActor)
    {
        m_Actors.Add(fieldActor);
        if (fieldActor.Data.progress > 0) m_ProgressActors[fieldActor.Data.progress] = fieldActor;
        OnFieldActorAdded?.Invoke(fieldActor);
    }

    public void Remove(FieldActor fieldActor)
    {
        if (fieldActor == null) return;
        ObjectManager.Unit.Despawn(fieldActor);
        m_Actors.Remove(fieldActor);
        m_ProgressActors.Remove(fieldActor.Data.progress);
        OnFieldActorRemoved?.Invoke(fieldActor);
    }

    /// <summary>Null when nobody on the field has this step.</summary>
    public FieldActor GetActor(int progress) => m_ProgressActors.GetValueOrDefault(progress);

    /// <summary>Puts all of them back.</summary>
    public void Clear()
    {
        for (var i = m_Actors.Count - 1; i >= 0; i--) ObjectManager.Unit.Despawn(m_Actors[i]);
        Forget();
    }

    /// <summary>They stay where they are.</summary>
    public void Forget()
    {
        m_Actors.Clear();
        m_ProgressActors.Clear();
    }
}
