/// <summary>A creature in a list.</summary>
public partial class UICreatureFrameElement : UIItemElementBase
{
    public Image imageBg;
    public Image imageIcon;
    public UIText textLevel;
    public Image imageTribe;
    public Image imageRole;
    [MayBeMissing] public ActiveToggler toggleRedDot;
    public UISetterAscendStar uiAscendStarElement;

    public CreatureShortData Data { get; private set; }

    public override void Initialize(IGrowthScrollData data)
    {
        base.Initialize(data);
        // Anything that isn't a creature leaves Data null, and OnRefresh then hides the cell.
        // Nothing is drawn here: callers follow up with OnRefresh, as UICreatureInfoElement does.
        Data = data as CreatureShortData;
    }

    public override void OnRefresh()
    {
        SceneObject.Active = Data is not null;
        if (Data is null) return;
        imageBg.Sprite = ResourceManager.GetItemBackgroundSprite(Data.Rarity);
        imageRole.Sprite = ResourceManager.GetSprite(Data.TableCreatureData.role);
        uiAscendStarElement.SceneObject.Active = true;
        uiAscendStarElement.Set(Data.RankLevel, Data.AscendLevel);
        imageIcon.Sprite = Data.TableCreatureEvoData.GetIcon();
        // The tribe's picture is found through its table row, while the role's is looked up
        // directly.
        imageTribe.Sprite = ResourceManager.GetSprite(Table.Tribe.GetData(Data.Tribe).icon);
        textLevel.text = Data.Level.ToString();
        // The dot is optional in a layout, hence the test. Where there is one, each refresh turns
        // it off.
        if (toggleRedDot != null) toggleRedDot.SetToggle(false);
    }
}
