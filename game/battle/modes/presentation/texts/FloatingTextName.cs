/// <summary>The templates of floating texts.</summary>
public static class FloatingTextName
{
    public const string DmgNormal = "FloatingTextDmgNormal";
    public const string DmgAdv = "FloatingTextDmgAdv";
    public const string DmgDisadv = "FloatingTextDmgDisadv";
    public const string DmgMiss = "FloatingTextDmgMiss";
    public const string Heal = "FloatingTextHeal";
    /// <summary>
    /// From here on each name is FloatingText plus a member of FloatingTextType, so Buff gives
    /// FloatingTextBuff; the damage and healing templates above have no such member.
    /// </summary>
    public const string Skill = "FloatingTextSkill";
    public const string Buff = "FloatingTextBuff";
    public const string Debuff = "FloatingTextDebuff";
    public const string Invalidation = "FloatingTextInvalidation";
}
