/// <summary>Whom a search looks at. The first three are bits that combine; the last three name one creature that the search is handed.</summary>
public enum PrimaryTargetGroup
{
    NONE = 0,
    SELF = 2,
    ALLY = 4,
    ENEMY = 8,
    ANY = 14,
    /// <summary>Without such a creature: everybody.</summary>
    AI_TARGET = 15,
    ACTION_TARGET = 16,
    EFFECT_TARGET = 17,
}
