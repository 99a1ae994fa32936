/// <summary>What a buff does while it lasts.</summary>
public enum BuffType
{
    None = 0,
    Stat = 1,
    State = 2,
    Status = 3,
    Damage = 4,
    Taunt = 5,
    Heal = 6,
    Shield = 7,
    Protection = 8,
    Revive = 9,
}
