public static class SkillUtility
{
    public static readonly SkillType[] SkillTypeArray = [SkillType.BasicAttack, SkillType.Active, SkillType.Passive];

    /// <summary>Throws what a row of the action table says, at whom that finds.</summary>
    public static void CreateObjectAction(Creature source, Creature target, string skillAction) =>
        new ObjectAction(source.SkillSystem.BasicAttack, Table.SkillAction.GetData(skillAction)).Apply();
}
