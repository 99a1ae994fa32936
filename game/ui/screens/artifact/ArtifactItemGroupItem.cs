/// <summary>As many stones as stand beside each other.</summary>
public class ArtifactItemGroupItem : IArtifactScrollItem
{
    public const int InARow = 6;
    public const float Height = 160;

    public List<ArtifactData> Items = [];
    public int ItemsPerRow = InARow;

    public override bool IsHeader => false;

    public override float GetCellHeight() => Height;
}
