/*
 * Start goes straight to Apply, and the routine plays both the wind-up and the dash clip itself.
 * It searches only after the wind-up, so targets are those found at that moment. DashTo is a
 * nested routine that moves the owner frame by frame, used for each target and for the way back.
 */
using KOL.Vantor.Table;

/// <summary>Dashes from target to target, strikes each, and returns to where it came from.</summary>
public class DashChainAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    const float Speed = 30;
    const float PauseAtTarget = 0.1f;

    public override void Start() => Apply();

    public override bool IsComplete() => m_ProcedureHandle is not { IsRunning: true };

    public override IEnumerator<Wait> ApplyAsync()
    {
        var ready = Owner.SetAnimation("Skill_Pre", false, null);
        while (ready is { PlayedThrough: false }) yield return Wait.Frame;
        Owner.SetAnimation(Data.animation, true, null);

        ActionTargetSearcher.Search(null, null, null);
        var origin = Owner.Position;
        // A copy, since the searcher's list may change while the routine waits.
        foreach (var target in ActionTargetSearcher.Targets.ToArray())
        {
            if (Unit.IsInvalid(target)) continue;
            yield return Wait.For(DashTo(target.Position));
            Skill.ApplyEffects(Owner, target, this, Owner, 0);
            yield return Wait.Seconds(PauseAtTarget / App.TimeScale);
        }
        yield return Wait.For(DashTo(origin));
        Owner.Warp(origin);
    }

    IEnumerator<Wait> DashTo(Vector3 goal)
    {
        if (Unit.IsInvalid(Owner)) yield break;
        var start = Owner.Position;
        var way = goal - start;
        Owner.LookAt(goal);
        // 15 units at speed 30 take 0.5 seconds; a way of no length skips the loop.
        for (float elapsed = 0, duration = way.Length() / Speed; elapsed < duration;)
        {
            if (Unit.IsInvalid(Owner)) yield break;
            elapsed += App.DeltaTime;
            Owner.Warp(start + way.Normalized() * (elapsed * Speed));
            yield return Wait.Frame;
        }
        // The last step may overshoot by part of a frame, so this lands exactly on the goal.
        Owner.Warp(goal);
    }
}
