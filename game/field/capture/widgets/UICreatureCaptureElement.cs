/*
 * Shows a creature from its table row in a slot: the panel by rarity, the icon from its evolution
 * data and the element by tribe.
 */
using KOL.Vantor.Table;

/// <summary>A creature that can be caught without the player.</summary>
public partial class UICreatureCaptureElement : UKolTableItemElement<TableCreatureData>
{
    [MayBeMissing] public SceneObject goSelect;
    public Image imagePanel;
    public Image imageIcon;
    public Image imageElement;
    public Toggler toggleSelect;

    /// <summary>
    /// Empty as long as no row has been set, so it can be read before Initialize.
    /// </summary>
    public virtual string Key => Data?.Key ?? "";

    public override void Initialize(TableCreatureData t)
    {
        base.Initialize(t);
        Refresh();
    }

    /// <summary>
    /// Needs Data, so it may only run after Initialize. The icon is that of the first evolution
    /// entry, and a creature without one would throw.
    /// </summary>
    public virtual void Refresh()
    {
        imagePanel.Sprite = ResourceManager.GetSprite(Table.Rarity.GetData(Data.rarity).iconPanel);
        imageIcon.Sprite = ResourceManager.GetSprite(Table.CreatureEvo.GetDatas(Data.Key)[0].icon);
        imageElement.Sprite = ResourceManager.GetSprite(Data.tribe);
    }

    public void OnClick() { }
}
