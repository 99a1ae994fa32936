/// <summary>Something of a kind, as long as it isn't known which one: "a rare moon stone".</summary>
public partial class UISetterAbstractRewardElement : UISetter
{
    /// <summary>Around the sign of the set or tribe.</summary>
    public SceneObject goCorner;
    public SceneObject goRank;
    public Image imageFrame;
    public Image imageFrameCorner;
    public Image imagePanel;
    public Image imageIcon;
    public Image imageIconCorner;
    public Label textName;
    public Label textRank;

    public void Set(RewardData data)
    {
        var row = Table.AbstractReward.GetData(data.TypeKey);
        SetSprite(imagePanel, ResourceManager.GetSprite(row.background));
        SetSprite(imageIcon, ResourceManager.GetSprite(row.icon));
        SetColor(imageIcon, row.iconColor);
        SetColor(imageFrame, row.lineColor);
        SetColor(imageFrameCorner, row.lineColor);

        var sign = string.IsNullOrEmpty(row.iconSet) ? row.iconTribe : row.iconSet;
        SetActive(goCorner, !string.IsNullOrEmpty(sign));
        SetSprite(imageIconCorner, ResourceManager.GetSprite(sign));
        SetColor(imageIconCorner, row.lineColor);

        SetText(textName, Localize.Get(row.name));
        SetActive(goRank, !string.IsNullOrEmpty(row.rank));
        SetText(textRank, row.rank);
    }
}
