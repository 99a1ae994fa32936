/// <summary>Stands behind the creatures of its side and watches.</summary>
public class Tamer : Unit
{
    readonly List<Creature> m_Creatures = [];
    string m_Key;

    public CharacterStateMachine FSM { get; private set; }
    public IReadOnlyList<Creature> Creatures => m_Creatures;
    public float MovementSpeed => Table.Define.TAMER_DEFAULT_MOVE_SPEED;

    public override string Key => m_Key;
    public override string Name => "";

    public override void Initialize(string key, Player player, Team team)
    {
        base.Initialize(key, player, team);
        m_Key = key;
        // A fresh machine for each life. Its Initialize enters idle at once, which stops the path
        // agent and starts the idle clip.
        FSM = new CharacterStateMachine();
        FSM.Initialize(this);
        m_Creatures.Clear();
        SetAISpeed(MovementSpeed);
        UnitManager.Instance.AddCharacter(this);
    }

    public override void Release()
    {
        base.Release();
        FSM.Release();
        // No creature may call RemoveCreature from within its Release, as changing the list during
        // this loop would throw. Hence the list is emptied only afterwards.
        foreach (var creature in m_Creatures) creature.Release();
        m_Creatures.Clear();
        UnitManager.Instance.RemoveCharacter(this);
        // Comes last: once handed back, this object can begin another life.
        ObjectManager.Unit.Despawn(this);
    }

    public override void OnUpdate(float deltaTime) => FSM.UpdateState(deltaTime);

    public bool RemoveCreature(Creature creature) => m_Creatures.Remove(creature);

    /// <summary>
    /// Also true while the list is empty.
    /// </summary>
    public bool IsAllCreatureDead() => m_Creatures.TrueForAll(static creature => creature.IsDeadWithNoRevival());
}
