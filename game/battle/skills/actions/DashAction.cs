using KOL.Vantor.Table;

/// <summary>Rushes up to one target. Nobody can take control of the caster meanwhile.</summary>
public class DashAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    /// <summary>So much of the two radii may overlap in a dash that isn't worth it, and so much may be left at its end.</summary>
    const float Slack = 1;

    public override void Start() => PlayReady(() =>
    {
        Owner.SetAnimation(string.IsNullOrEmpty(Data.animation) ? CreatureAnimations.Walk : Data.animation, true, null);
        Apply();
    });

    public override void Apply()
    {
        // It runs at whom the skill was tested for, not at whom the next search finds.
        base.Apply();
        ActionTargetSearcher.Search(null, null, null);
        Owner.LookAt(ActionTargetSearcher.GetUniqueTarget());
    }

    public override bool IsComplete() => m_ProcedureHandle is not { IsRunning: true } && base.IsComplete();

    public override IEnumerator<Wait> ApplyAsync()
    {
        var target = ActionTargetSearcher.GetUniqueTarget();
        if (target == null || Vector3.Distance(Owner.Position, target.Position) - (Owner.Radius + target.Radius - Slack) < 0.1f) yield break;
        var wasImmune = Owner.HasStatus(Status.ControlImmune);
        Owner.AddStatus(Status.ControlImmune);
        try
        {
            while (Vector3.Distance(Owner.AIPosition, target.Position) - (Owner.Radius + target.Radius) > Slack)
            {
                Owner.Warp(Owner.Position + (target.Position - Owner.Position).Normalized() * (Data.dashSpeed * App.DeltaTime * App.TimeScale));
                yield return Wait.Frame;
            }
        }
        finally
        {
            if (!wasImmune) Owner.RemoveStatus(Status.ControlImmune);
        }
    }
}
