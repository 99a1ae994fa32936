using KOL.Vantor.Table;

/// <summary>An action whose work is spread over frames.</summary>
public abstract class SkillProceduralAction(Skill skill, TableSkillActionData data) : SkillAction(skill, data)
{
    /// <summary>The latest one: each event of the clip starts another.</summary>
    protected Routine m_ProcedureHandle;

    public override void Apply()
    {
        base.Apply();
        Scheduler.Run(ApplyAsync(), out m_ProcedureHandle, Skill.System);
    }

    public override void Cancel() => Scheduler.Stop(m_ProcedureHandle);

    public override void Release() => Cancel();

    public abstract IEnumerator<Wait> ApplyAsync();
}
