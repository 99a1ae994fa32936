/// <summary>The rules of one battle, from its start to its result.</summary>
public abstract class GameMode(BattleState owner)
{
    /// <summary>A battle is being fought.</summary>
    public static bool InProgress { get; protected set; }

    public BattleState Owner { get; } = owner;

    public virtual void OnInitialize() { }
    public virtual void OnRelease() { }
    public virtual void OnEnter() { }
    public virtual void OnExit() { }
    public virtual void OnUpdate(float deltaTime) { }
}
