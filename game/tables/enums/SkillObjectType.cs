/// <summary>
/// Sorts skill objects into projectiles, zones and lasers, None being the default.
/// </summary>
public enum SkillObjectType
{
    None = 0,
    Projectile = 1,
    Zone = 2,
    Laser = 3,
}
