/// <summary>One battle: its parameter decides the mode, which does all the work.</summary>
public class BattleState : IState
{
    readonly GameManager Owner;

    public BattleState(IGameBattleStateParameter parameter)
    {
        Owner = GameManager.Instance;
        GameMode = parameter switch
        {
            GameCampaignBattleStateParameter campaign => new ModeCampaign(this, campaign),
            GameDungeonBattleStateParameter dungeon => new ModeDungeon(this, dungeon),
            GameArenaBattleStateParameter arena => new ModeArena(this, arena),
            GamePrologueStateParameter prologue => new ModePrologue(this, prologue),
            GameSimulationStateParameter simulation => new ModeSimulation(this, simulation),
            _ => throw new ArgumentException($"No battle mode is made from {parameter?.GetType().Name ?? "null"}.", nameof(parameter)),
        };
    }

    /// <summary>For battles that are in no record, such as those of the gallery.</summary>
    protected BattleState(Func<BattleState, GameMode> mode)
    {
        Owner = GameManager.Instance;
        GameMode = mode(this);
    }

    public GameMode GameMode { get; }

    public void OnEnter()
    {
        UIManager.SetRoot(UIRootSettingType.Battle);
        GameMode.OnInitialize();
        GameMode.OnEnter();
    }

    public void OnExit()
    {
        GameMode.OnExit();
        GameMode.OnRelease();
    }

    public void OnUpdate(float deltaTime) => GameMode.OnUpdate(deltaTime);

    /// <summary>It ends with the battle at the latest.</summary>
    public Routine StartRoutine(IEnumerator<Wait> routine) => Owner.StartRoutine(routine);

    /// <summary>Stops all that runs on the game manager's object.</summary>
    public void StopRoutine()
    {
        if (Owner != null) Scheduler.StopOf(Owner.SceneObject);
    }
}
