/*
 * Shows a kind of creature by its rarity panel, icon and tribe. Initialize looks up the form for
 * the key at ascend 1, keeps it for Refresh and draws the cell. A press hands the cell itself to
 * onClick, if one is set.
 */
using KOL.Vantor.Table;

/// <summary>A kind of creature, in its first form.</summary>
public partial class UICreatureBaseElement : UIDataElement<CreatureShortData>
{
    public Action<UICreatureBaseElement> onClick;
    public Image imagePanel;
    public Image imageIcon;
    public Image imageElement;

    public TableCreatureEvoData TableCreatureEvoData { get; private set; }

    /// <summary>
    /// Empty instead of null while there is no data.
    /// </summary>
    public string Key => Data?.Key ?? "";

    public override void Initialize(CreatureShortData creatureInfo)
    {
        base.Initialize(creatureInfo);
        TableCreatureEvoData = Table.CreatureEvo.GetDataByAscend(Key, 1);
        Refresh();
    }

    public void Refresh()
    {
        imagePanel.Sprite = ResourceManager.GetSprite(Data.TableRarityData.iconPanel);
        imageIcon.Sprite = TableCreatureEvoData.GetIcon();
        imageElement.Sprite = ResourceManager.GetSprite(Data.Tribe);
    }

    public void OnClick() => onClick?.Invoke(this);
}
