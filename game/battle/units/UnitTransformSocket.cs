/// <summary>The places of a unit where effects and skills begin.</summary>
public enum UnitTransformSocket
{
    Foot = 0,
    Flip = 1,
    Head = 2,
    Body = 3,
    Skill1 = 4,
    Skill2 = 5,
    Attack = 6,
}
