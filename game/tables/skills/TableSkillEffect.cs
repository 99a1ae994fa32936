namespace KOL.Vantor.Table;

public partial class TableSkillEffectData
{
    /// <summary>Where the summoned appear: as many of the four places as the row asks for.</summary>
    public List<Vector3> summonPositions
    {
        get
        {
            Vector3[] all = [summonPos1, summonPos2, summonPos3, summonPos4];
            return [.. all.Take(summonCount)];
        }
    }

    public TableSkillTargetData TableSkillTargetData => Table.SkillTarget.GetData(effectTarget);

    /// <summary>An empty chance means always.</summary>
    public float EffectProb => Floats.AreClose(effectProb, 0) ? 1 : effectProb;

    /// <summary>An empty duration means endless.</summary>
    public float BuffDuration => Floats.AreClose(buffDuration, 0) ? float.PositiveInfinity : buffDuration;
}
