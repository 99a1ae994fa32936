using KOL.Vantor.Table;
using Vantor;

/// <summary>Runs into its target and explodes. What that does to others is the work of the skill's next actions.</summary>
public class RushBombAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    const float Speed = 5;
    const float Near = 0.5f;
    const float ExplosionSeconds = 0.5f;

    public override IEnumerator<Wait> ApplyAsync()
    {
        while (!IsThere()) yield return Wait.Frame;
        Owner.SetAnimation("Skill_2", true, null);
        yield return Wait.Seconds(ExplosionSeconds / App.TimeScale);
    }

    /// <summary>Makes a step to whoever is the first target now. Without one it waits.</summary>
    bool IsThere()
    {
        ActionTargetSearcher.Search(null, null, null);
        var target = ActionTargetSearcher.GetUniqueTarget();
        if (Unit.IsInvalid(target)) return false;
        if (Unit.IsInvalid(Owner) || Util.InDistance(Owner, target, Near)) return true;
        Owner.LookAt(target.Position);
        Owner.Warp(Owner.Position + (target.Position - Owner.Position).Normalized() * (Speed * App.DeltaTime * App.TimeScale));
        return false;
    }
}
