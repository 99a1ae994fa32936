/// <summary>Begins the stones of a set or, for those of no set, of a tribe.</summary>
public class ArtifactSetHeaderItem : IArtifactScrollItem
{
    const float Height = 70, HeightWithEffect = 130;

    public ArtifactSetType SetType;
    public TribeType TribeType;
    public int ItemCount;

    /// <summary>Its stones are folded in.</summary>
    public bool IsExpanded;
    public bool IsGlobalCollapsed;

    public override bool IsHeader => true;

    public override float GetCellHeight() => SetType == ArtifactSetType.NONE ? Height : HeightWithEffect;
}
