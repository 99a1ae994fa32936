/// <summary>Whom a creature walks up to for a skill.</summary>
public enum AISearchTarget
{
    None = 0,
    NearestEnemy = 1,
    NearestAlly = 2,
}
