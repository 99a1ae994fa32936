/// <summary>How a skill action reaches its targets.</summary>
public enum SkillActionType
{
    Object = 0,
    Instant = 1,
    Dash = 2,
    DashChain = 3,
    RushBomb = 4,
    HitChain = 5,
    AnimationEffect = 6,
    Channeling = 7,
    ProgressiveReinforce = 8,
}
