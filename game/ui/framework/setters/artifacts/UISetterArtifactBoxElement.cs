/// <summary>A closed box with the ranks that its artifact can have.</summary>
public partial class UISetterArtifactBoxElement : UISetter
{
    public Label textGradeRange;
    public Image icon;
    public Image imgPanel;

    public void Set(RewardData data)
    {
        var box = Table.ArtifactBox.GetData(data.TypeKey);
        SetText(textGradeRange, $"{box.minRank}-{box.maxRank}");
        SetSprite(icon, data.GetSprite());
    }
}
