using KOL.Vantor.Table;

/// <summary>The rules of one battle, from its start to its result.</summary>
public abstract class GameMode(BattleState owner)
{
    /// <summary>A battle is being fought: creatures act only then.</summary>
    public static bool InProgress { get; protected set; }

    /// <summary>The mode of the running battle, or null.</summary>
    public static GameMode Current => GameManager.Instance?.GetState<BattleState>()?.GameMode;

    public BattleState Owner { get; } = owner;

    /// <summary>What those are like that skills summon; null where nobody can be summoned.</summary>
    public virtual (UnitInfo Info, BaseStat Stats)? Minion => null;

    public virtual void OnInitialize() { }
    public virtual void OnRelease() { }
    public virtual void OnEnter() { }
    public virtual void OnExit() { }
    public virtual void OnUpdate(float deltaTime) { }

    /// <summary>Takes a creature out of its pool and puts it on the map.</summary>
    public static Creature Create(BaseStat baseStat, UnitInfo info, Player player, Team team, Vector3 position)
    {
        var form = Table.CreatureEvo.GetDataByAscend(info.key, info.ascend);
        var creature = ObjectManager.Unit.Spawn<Creature>(form.prefab);
        creature.Initialize(info, player, team);
        creature.BaseStat(baseStat);
        creature.SetPivotPosition(position);
        creature.InitializeHealthBar();
        return creature;
    }

    /// <summary>Whether the player has left the active skills to the creatures.</summary>
    public virtual bool IsAuto() => true;

    /// <summary>Whether the player's creatures cast their active skills without being told.</summary>
    public virtual bool CastsByItself => IsAuto();
}
