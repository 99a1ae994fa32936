using Vantor;

/// <summary>Everybody who is on the field now.</summary>
public class FieldActorManager : Singleton<FieldActorManager>
{
    readonly FieldActorFactory factory = new(null, null);

    public event FieldActorFactory.FieldActorAddHandler OnFieldActorAdded
    {
        add => factory.OnFieldActorAdded += value;
        remove => factory.OnFieldActorAdded -= value;
    }

    public event FieldActorFactory.FieldActorRemoveHandler OnFieldActorRemoved
    {
        add => factory.OnFieldActorRemoved += value;
        remove => factory.OnFieldActorRemoved -= value;
    }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<FieldActor> Actors => factory.Actors;

    /// <summary>The player's tamer.</summary>
    public FieldActor LocalPlayer { get; private set; }

    public void SetAsLocalPlayer(FieldActor fieldActor)
    {
        LocalPlayer = fieldActor;
        CameraManager.Instance.MoveImmediately(fieldActor.Position);
    }

    public FieldActor Create(ObjectiveType objectiveType) => FieldActorFactory.Create(objectiveType, RootManager.Root?.Unit);

    public void Add(FieldActor fieldActor) => factory.Add(fieldActor);

    public void Remove(FieldActor fieldActor) => factory.Remove(fieldActor);

    public void RefreshState()
    {
        for (var i = 0; i < Actors.Count; i++) Actors[i].RefreshState();
    }

    /// <summary>Whom the player has to see next, or null.</summary>
    public FieldActor GetTargetActor() => factory.GetActor(User.Field.FieldProgress) is var next and not PlatformFieldActor { IsEndOfRoad: true } ? next : null;

    /// <summary>The same by looking through all of them.</summary>
    public FieldActor FindPrecedeActor()
    {
        foreach (var actor in Actors)
            if (actor.Data.progress == User.Field.FieldProgress) return actor;
        return null;
    }

    public void RefreshActor() { }

    /// <summary>Forgets all of them. They stay where they are.</summary>
    public void ClearActors() => factory.Forget();
}
