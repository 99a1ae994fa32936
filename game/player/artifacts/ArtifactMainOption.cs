/// <summary>Grows with each level.</summary>
public class ArtifactMainOption(string optionKey) : ArtifactOption(optionKey)
{
    /// <summary>
    /// Read afresh from the level's row, so nothing adds up between levels.
    /// </summary>
    public override float GetValue(int rank, int level) => Table.ArtifactLevel.GetData(level).GetValue(rank, TableOptionData);
}
