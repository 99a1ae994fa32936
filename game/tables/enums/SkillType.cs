public enum SkillType
{
    None = 0,
    BasicAttack = 1,
    /// <summary>Fires by itself on its trigger events.</summary>
    Passive = 2,
    /// <summary>Costs a full gauge of energy.</summary>
    Active = 3,
}
