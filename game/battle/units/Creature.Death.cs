// Health at 0 makes a creature dying: listeners and its own passive skills may still save it. Only then it is dead.
public partial class Creature
{
    const int DeadOrder = 1;

    /// <summary>The death sequence has run and nobody has revived it since.</summary>
    bool m_IsDead;

    /// <summary>Kills it, whatever health it has left.</summary>
    public void Die(Creature source, DamageInfo damageInfo)
    {
        if (IsDead()) return;
        var before = healthPoint;
        healthPoint = 0;
        Perish(source);
        source.OnDamageGiven?.Invoke(this, source, before);
        OnHealthPointChanged?.Invoke(this, source, before, healthPoint);
        OnDamageTaken?.Invoke(this, source, before);
    }

    /// <summary>Counts as its own deed. For developers.</summary>
    public void ImmediatelyDead()
    {
        healthPoint = 0;
        Dead(this);
    }

    public void Kill(Creature target)
    {
        KillCount++;
        OnKill?.Invoke(target);
        if (ChasingTarget == target) ChasingTarget = null;
        SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_KILL_ENEMY, null);
    }

    public void Dead(Creature source)
    {
        if (m_IsDead) return;
        m_IsDead = true;
        Collider.Enabled = false;
        SetFigureOrder(DeadOrder);
        if (source != null) source.Kill(this);
        // The killer's own skills may have revived it.
        if (!m_IsDead) return;

        SetMovable(false);
        var staysDead = HasStatus(Status.BlockRevive);
        BuffSystem.Release();
        SkillSystem.CancelSkill(SkillCancelTiming.CasterDead);
        if (staysDead) AddStatus(Status.BlockRevive);

        if (UIHealthBar != null) UIHealthBar.Release();
        SetState(FSM.DEAD_STATE, null);
        ToggleHealthBar(false);
        GameEvent.BattleCreatureDead(this, source);
    }

    public void Revive(Creature source, float revivalHpRate)
    {
        m_IsDead = false;
        Collider.Enabled = true;
        ChasingTarget = null;
        ResetPoints();
        KillCount = CritDamageGivenCount = ActiveSkillUsageCount = 0;
        SetMovable(true);
        TakeHealRate(this, revivalHpRate);

        ResetTween();
        StatusSystem.Release();
        SetState(FSM.IDLE_STATE, null);
        ResetMeshRenderer();
        PlayColorTween();
        BuffSystem.Initialize();
        ListenToBuffs();
        if (UIHealthBar != null) UIHealthBar.Initialize(this);
        ToggleHealthBar(true);
        UpdateStatsEffect(false);
        SkillSystem.ResetEnergy();
        SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_UNIT_REVIVE, null);
        FloatingText.Revive(this);
    }

    /// <summary>Its health has come to 0.</summary>
    void Perish(Creature source)
    {
        if (m_IsDead) return;
        OnDead?.Invoke(source);
        SkillSystem.UsePassiveSkill(SkillTriggerEvent.ON_UNIT_DEATH, null);
        if (IsDead()) Dead(source);
    }
}
