public partial class SkillSystem
{
    /// <summary>Passive skills set each other off at most so deep.</summary>
    const int DeepestChain = 8;

    static int s_ChainDepth;

    /// <summary>Hands the skill to the state machine, which casts it.</summary>
    public void Use(Creature target, Skill skill)
    {
        var isActive = skill.SkillType == SkillType.Active;
        if (isActive) Owner.ActiveSkillUsageCount++;
        Owner.SetState(Owner.FSM.SKILL_READY_STATE, StateParameter.Create(target, skill));
        if (!isActive) return;
        m_ReservedSkillIndex++;
        OnSkillUsed?.Invoke(skill);
    }

    /// <summary>Runs the passive skills that wait for the event.</summary>
    public void UsePassiveSkill(SkillTriggerEvent triggerEvent, Creature effectTarget)
    {
        if (s_ChainDepth == DeepestChain) return;
        s_ChainDepth++;
        try
        {
            var skills = PassiveSkills;
            for (var i = 0; i < skills.Count; i++)
                if (Hears(skills[i], triggerEvent)) skills[i].UseSkillActions(null, effectTarget);
        }
        finally
        {
            s_ChainDepth--;
        }
    }

    public static void UseGlobal(Team team, SkillTriggerEvent triggerEvent)
    {
        foreach (var creature in UnitManager.Instance.UnitsOf(team)) creature.SkillSystem.UsePassiveSkill(triggerEvent, null);
    }

    /// <summary>Cancels active skills; the basic attack and passive skills go on.</summary>
    public void CancelActiveSkills() => CancelSkill(SkillCancelTiming.None);

    /// <summary>Those that end for all of these reasons.</summary>
    public void CancelSkill(SkillCancelTiming timing)
    {
        foreach (var skill in ActiveSkills)
            if ((timing & ~skill.Data.cancelTiming) == 0) skill.Cancel();
    }

    /// <summary>Hits that a skill deals while it applies its effects don't set it off again.</summary>
    static bool Hears(Skill skill, SkillTriggerEvent triggerEvent) =>
        skill.Data.TriggerContains(triggerEvent) && skill.IsCooldownFinished() && !(skill.IsApplying && IsAboutHits(triggerEvent));

    static bool IsAboutHits(SkillTriggerEvent triggerEvent) => triggerEvent is
        SkillTriggerEvent.ON_DEAL_DAMAGE or SkillTriggerEvent.ON_HIT_CRIT or SkillTriggerEvent.ON_HIT_BASIC_ATTACK or SkillTriggerEvent.ON_HIT_SKILL_ATTACK
        or SkillTriggerEvent.ON_TAKE_CRIT or SkillTriggerEvent.ON_TAKE_BASIC_DAMAGE or SkillTriggerEvent.ON_TAKE_SKILL_DAMAGE
        or SkillTriggerEvent.ON_ENEMY_TAKE_PERSISTENT_DAMAGE;
}
