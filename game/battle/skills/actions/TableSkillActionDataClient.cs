/*
 * Turns a table row into the kind of SkillAction that its actionType names, built from the given
 * skill and this same row. Create returns a new object on each call, so timers and routines kept
 * inside an action belong to that one object.
 */
using KOL.Vantor.Table;

/// <summary>Makes the action of a row, and knows what that shows of itself.</summary>
public class TableSkillActionDataClient : TableDataClient<TableSkillActionData>
{
    public HashSet<string> skillEffectVfxKey { get; private set; }

    /// <summary>
    /// The key set is null until this has run.
    /// </summary>
    public override void OnInit() => skillEffectVfxKey = Data.GetSkillVfxKeys();

    /// <summary>
    /// A new action type needs its own case here, or Create throws for the rows that use it.
    /// </summary>
    public SkillAction Create(Skill skill) => Data.actionType switch
    {
        SkillActionType.Object => new ObjectAction(skill, Data),
        SkillActionType.Instant => new InstantAction(skill, Data),
        SkillActionType.Dash => new DashAction(skill, Data),
        SkillActionType.DashChain => new DashChainAction(skill, Data),
        SkillActionType.RushBomb => new RushBombAction(skill, Data),
        SkillActionType.HitChain => new HitChainAction(skill, Data),
        SkillActionType.AnimationEffect => new AnimationEffectAction(skill, Data),
        SkillActionType.Channeling => new ChannelingAction(skill, Data),
        SkillActionType.ProgressiveReinforce => new ProgressiveReinforceAction(skill, Data),
        _ => throw new NotImplementedException($"{Data.Key} has the unknown actionType {Data.actionType}."),
    };
}

public class TableSkillActionClient : TableClient<TableSkillAction>;
