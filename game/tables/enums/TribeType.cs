/// <summary>The tribes of creatures.</summary>
public enum TribeType
{
    None = 0,
    /// <summary>
    /// From here on a member's name is also the end of its sprite's name in GetIcon, so both must
    /// change together.
    /// </summary>
    Fire = 1,
    Aqua = 2,
    Plant = 3,
    Earth = 4,
    Rock = 5,
    Electric = 6,
    Wind = 7,
    Ice = 8,
    Poison = 9,
    Beast = 10,
    Insect = 11,
    Machine = 12,
    Ghost = 13,
    Undead = 14,
    Demon = 15,
    Angel = 16,
    Dragon = 17,
    Mutant = 18,
}
