/// <summary>
/// Tells apart the sets that artifacts form, with 0 for none.
/// </summary>
public enum ArtifactSetType
{
    NONE = 0,
    HP = 1,
    ATK = 2,
    DEF = 3,
    SPD = 4,
    C_RATE = 5,
    C_DMG = 6,
    ACC = 7,
    RES = 8,
    ASPD = 9,
}
