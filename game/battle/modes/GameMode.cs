/// <summary>The rules of one battle, from its start to its result: both sides get ready, fight, and somebody has won.</summary>
public abstract partial class GameMode(BattleState owner) : IEventListener
{
    /// <summary>A battle is being fought: creatures act only then.</summary>
    public static bool InProgress { get; protected set; }

    /// <summary>The mode of the running battle, or null.</summary>
    public static GameMode Current => GameManager.Instance?.GetState<BattleState>()?.GameMode;

    public BattleState Owner { get; } = owner;

    /// <summary>The side that has lost whatever happens on the map; Nothing as long as the fight decides.</summary>
    public Team ForceDefeat { get; set; }

    /// <summary>The row of the mode; null where there is none, as in the arena.</summary>
    public IGameModeData GameModeData { get; protected set; }

    public MapActor Map { get; protected set; }

    /// <summary>What the player sees of the battle besides the map; null where nobody looks.</summary>
    public UIBattleHUD UI { get; protected set; }

    /// <summary>Who has done what since the battle began.</summary>
    public GameStats GameStats { get; private set; }

    /// <summary>How the player's side stands and fights; null where it isn't the player's choice.</summary>
    public FormationData FormationData { get; protected set; }

    /// <summary>Seconds of game time that have been fought.</summary>
    public float TimeSinceModeStartup { get; private set; }

    public float GameTimeScale => FormationData?.TimeScale ?? 1;

    /// <summary>What those are like that skills summon; null where the stage says nothing about them.</summary>
    public virtual (UnitInfo Info, BaseStat Stats)? Minion => null;

    public virtual void OnInitialize()
    {
        ForceDefeat = Team.Nothing;
        TimeSinceModeStartup = 0;
        App.TimeScale = GameTimeScale;
        EventManager.UI.Send(EventName.Input.EnableJoystick, false);
    }

    /// <summary>Whatever came out of a pool goes back before the units are released.</summary>
    public virtual void OnRelease()
    {
        m_YieldInstruction = null;
        App.TimeScale = 1;
        ObjectManager.Instance.DespawnAll();
        UnitManager.Instance.RemoveAll();
        EventManager.UI.Send(EventName.Input.EnableJoystick, true);
    }

    public virtual void OnEnter()
    {
        EventManager.Add(this);
        CreatePlayer();
        CreateEnemy();
        TimeSinceModeStartup = 0;
        Owner.StartRoutine(RunGameFlow());
    }

    /// <summary>Also in the middle of a fight.</summary>
    public virtual void OnExit()
    {
        InProgress = false;
        EventManager.Remove(this);
        ObjectManager.Map.Despawn(Map);
        Owner.StopRoutine();
    }

    public virtual void OnUpdate(float deltaTime)
    {
        if (InProgress) TimeSinceModeStartup += deltaTime;
    }

    public virtual void OnEvent(EventMessage msg) { }

    // The three phases.
    public virtual IEnumerator<Wait> OnGameReady() { yield break; }
    public virtual IEnumerator<Wait> OnGamePlay() { yield break; }
    public virtual IEnumerator<Wait> OnGameEnd() { yield break; }

    /// <summary>What the fight has brought.</summary>
    public virtual IEnumerator<Wait> ProcessResult(bool isVictory) { yield break; }

    /// <summary>Whether the player has left the active skills to the creatures.</summary>
    public virtual bool IsAuto() => FormationData?.IsAutoOn ?? true;

    /// <summary>Whether the player's creatures cast their active skills without being told.</summary>
    public virtual bool CastsByItself => IsAuto();

    public void ToggleTimeScale()
    {
        FormationData.SetNextTimescaleStep();
        App.TimeScale = FormationData.TimeScale;
    }

    public void BeginBattle()
    {
        InProgress = true;
        GameStats = new GameStats();
        UnitManager.Instance.StartUnits();
        // The first skills may bring others onto the map.
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Everything)) creature.SkillSystem.UsePassiveSkill(SkillTriggerEvent.BATTLE_START, null);
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Player1)) GameStats.AddUnit(creature);
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Player2)) GameStats.AddUnit(creature);
    }

    /// <summary>Whoever still stands can't be hurt any more.</summary>
    public void EndBattle()
    {
        InProgress = false;
        GameStats.CalcMax();
        foreach (var creature in UnitManager.Instance.FindUnits(Team.Everything))
        {
            GameStats.StopNoting(creature);
            if (creature.IsDead()) continue;
            creature.AddStatus(Status.DamageInvalidation);
            creature.SetState(creature.FSM.IDLE_STATE, null);
        }
    }

    IEnumerator<Wait> RunGameFlow()
    {
        yield return Owner.StartRoutine(OnGameReady());
        yield return Owner.StartRoutine(OnGamePlay());
        yield return Owner.StartRoutine(OnGameEnd());
    }
}
