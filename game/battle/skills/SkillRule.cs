public static class SkillRule
{
    /// <summary>The levels by kind that a creature begins with.</summary>
    public static Dictionary<SkillType, int> CalcSkillLevels(UnitInfo info) => new()
    {
        [SkillType.BasicAttack] = 1,
        [SkillType.Active] = 1,
        [SkillType.Passive] = 0,
    };
}
