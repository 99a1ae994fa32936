// From the use to the effects. Everything that a skill starts carries its skill system as tag, and ends with that.
public partial class Skill
{
    Routine m_SkillHandle;
    Routine m_DelayHandle;

    /// <summary>While its effects are being applied.</summary>
    public bool IsApplying { get; private set; }

    /// <summary>Not while a start is pending or its actions run.</summary>
    public bool IsComplete()
    {
        if (m_DelayHandle is { IsRunning: true } || m_SkillHandle is { IsRunning: true }) return false;
        foreach (var action in m_SkillActions)
            if (!action.IsComplete()) return false;
        return true;
    }

    public void UseSkillActions(Creature searchTarget, Creature effectTarget)
    {
        if (Owner.IsDead() && Owner.HasStatus(Status.BlockRevive)) return;
        if (Data.delay > 0) m_DelayHandle = Scheduler.Call(Data.delay / App.TimeScale, () => Begin(searchTarget, effectTarget), System);
        else Begin(searchTarget, effectTarget);
    }

    /// <param name="index">Which hit of a series this is, from 0.</param>
    public void ApplyEffects(Creature source, Creature target, SkillAction action, ISkillSpawnable spawner, int index)
    {
        var wasApplying = IsApplying;
        IsApplying = true;
        try
        {
            foreach (var effect in action.SkillEffects) Apply(effect, source, target, spawner, index);
        }
        finally
        {
            IsApplying = wasApplying;
        }
    }

    public void CancelEffects(SkillAction action)
    {
        foreach (var effect in action.SkillEffects) effect.Cancel();
    }

    public void Cancel()
    {
        foreach (var action in m_SkillActions) action.Cancel();
        StopActions();
    }

    /// <summary>Runs no further action and drops a pending start. What is under way already goes on.</summary>
    public void StopActions()
    {
        Scheduler.Stop(m_SkillHandle);
        Scheduler.Stop(m_DelayHandle);
    }

    public void Release()
    {
        foreach (var action in m_SkillActions) action.Release();
        Scheduler.Stop(m_DelayHandle);
    }

    void Begin(Creature searchTarget, Creature effectTarget)
    {
        (SearchTarget, EffectTarget) = (searchTarget, effectTarget);
        if (!UtilRandom.Exam(Data.SkillProb) || !TargetExists(SearchTarget, EffectTarget)) return;
        if (IsPassiveFloatingTextDisplayable()) FloatingText.Skill(Owner, Localize.Get(Data.name), Data.icon);
        if (SkillType == SkillType.Active) Pay();
        Scheduler.Run(RunActions(), out m_SkillHandle, System);
    }

    void Pay()
    {
        System.Energy = Rmath.Max(0, System.Energy - System.MaxEnergy);
        if (Ini.IsSkillActivationFxOn) EventManager.Game.Send(EventName.Battle.ShowSkillActivation, Owner, this);
        System.UsePassiveSkill(SkillTriggerEvent.ON_SKILL_ATTACK, null);
    }

    IEnumerator<Wait> RunActions()
    {
        foreach (var action in m_SkillActions)
        {
            action.Start();
            do yield return Wait.Frame;
            while (!action.IsComplete());
            action.End();
        }
    }

    /// <summary>The chance is drawn once for all targets.</summary>
    void Apply(SkillEffect effect, Creature source, Creature target, ISkillSpawnable spawner, int index)
    {
        var searcher = effect.EffectTargetSearcher;
        searcher.Search(SearchTarget, EffectTarget, target);
        if (!UtilRandom.Exam(Data.GetLevelFactor(Level, SkillGrowthType.EffectProb) + effect.Data.EffectProb)) return;
        // A list of its own: what the effect sets off may search with the same searcher.
        using var lease = Buffers<Creature>.Rent(out var targets);
        targets.AddRange(searcher.Targets);
        foreach (var found in targets) effect.Start(source, found, spawner, index);
    }
}
