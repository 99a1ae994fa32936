/// <summary>What a creature is good for in a fight.</summary>
public enum RoleType
{
    None = 0,
    Attack = 1,
    Defence = 2,
    Special = 3,
    Support = 4,
}
