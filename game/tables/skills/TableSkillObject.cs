namespace KOL.Vantor.Table;

public partial class TableSkillObjectData
{
    /// <summary>Skill objects are as large as their owner makes them.</summary>
    public Vector3 GetScale() => Vector3.One;
}
