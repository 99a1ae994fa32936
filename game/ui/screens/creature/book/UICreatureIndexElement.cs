/// <summary>A creature of the book. Who has never been the player's is a shadow.</summary>
public partial class UICreatureIndexElement : UIDataElement<CreatureIndexData>
{
    public SceneObject goRedDot;
    public Image imageIcon;
    public Image imageTribeIcon;
    public Image imageRoleIcon;
    public Image imagePanel;
    public Image imageNameBg;
    public UIText textName;
    public ActiveToggler toggleUnlock;

    public override void Initialize(CreatureIndexData creatureIndexData)
    {
        // Has to come before Refresh, which reads Data.
        base.Initialize(creatureIndexData);
        Refresh();
    }

    /// <summary>
    /// Reads everything from Data again, because UICreatureIndexFrame also calls it on cards that
    /// are already filled.
    /// </summary>
    public void Refresh()
    {
        // The creature's row gives tribe, role and rarity; the icon and the name come from the row
        // of its form.
        var row = Data.TableCreatureData;
        goRedDot.Active = Data.IsNotification();
        imageIcon.Sprite = Data.TableCreatureEvoData.GetIcon();
        imageTribeIcon.Sprite = ResourceManager.GetSprite(Table.Tribe.GetData(row.tribe).icon);
        imageRoleIcon.Sprite = ResourceManager.GetSprite(row.role);
        imagePanel.Sprite = ResourceManager.GetSprite(row.TableRarityData.iconPanel);
        imageNameBg.Tint = ResourceManager.GetBackgroundColor(row.rarity);
        textName.text = Localize.Get(Data.TableCreatureEvoData.name);
        // Only this depends on ownership. Name, tribe, role and rarity are filled in for creatures
        // the player never had, too.
        toggleUnlock.SetToggle(User.CreatureIndex.Contains(Data.Key));
    }

    /// <summary>
    /// Opens the page whether or not the player has had the creature.
    /// </summary>
    public void OnClick() => UIPopupManager.Instance.OpenPopup<UICreatureIndexInfoPopup>(new UICreatureIndexInfoPopupParam(Data));
}
