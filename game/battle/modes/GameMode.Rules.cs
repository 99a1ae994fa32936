// Who has won. A side that is wiped out in the last moment has still lost; whoever gave up has lost in any case.
public partial class GameMode
{
    WaitObject m_YieldInstruction;

    /// <summary>Only the player's side runs out of time.</summary>
    protected bool IsPlayerTimeoutDefeat() => TimeSinceModeStartup >= Table.Define.MODE_STAGE_BOSS_LIMIT_TIME;

    public void Defeat(Team team) => ForceDefeat = team;

    public virtual bool IsDefeat(Team team)
    {
        if (team == ForceDefeat || team == Team.Player1 && IsPlayerTimeoutDefeat()) return true;
        foreach (var creature in UnitManager.Instance.UnitsOf(team))
            if (!creature.IsDeadWithNoRevival()) return false;
        return true;
    }

    public virtual bool IsVictory() => ForceDefeat switch
    {
        Team.Player1 => false,
        Team.Player2 => true,
        _ => IsDefeat(Team.Player2),
    };

    public virtual bool IsGameFinished() => ForceDefeat != Team.Nothing || IsVictory() || IsDefeat(Team.Player1);

    /// <summary>With no boss on the map it counts as dead.</summary>
    public virtual bool IsBossDead()
    {
        foreach (var creature in UnitManager.Instance.UnitsOf(Team.Player2))
            if (creature.TableCreatureData.boss && creature.IsAlive()) return false;
        return true;
    }

    /// <summary>Creatures die by themselves; these are for modes in which a death means more.</summary>
    public virtual void HandlePlayerCreatureDeath(Creature target, Creature source) => target.SetState(target.FSM.DEAD_STATE, null);

    public virtual void HandleEnemyCreatureDeath(Creature target, Creature source) => target.SetState(target.FSM.DEAD_STATE, null);

    /// <summary>For a routine that waits for the end of the fight.</summary>
    public virtual WaitObject YieldGameFinish() => m_YieldInstruction ??= new Finish(this);

    sealed class Finish(GameMode mode) : WaitObject
    {
        public override bool KeepsWaiting => !mode.IsGameFinished();
    }
}
