using KOL.Vantor.Table;

public class UIShopMarketFrame : UIEntity, IWidget
{
    const int Cells = 20;

    [MayBeMissing] public UIText textSection;
    public UIMarketElement[] uiElements;

    public TableShopSectionData TableShopSectionData { get; private set; }
    public ShopType ShopType { get; private set; }

    public void Initialize(ShopType shopType)
    {
        base.Initialize();
        ShopType = shopType;
        TableShopSectionData = Table.ShopSection.GetData(shopType);
        Refresh();
    }

    public void Refresh()
    {
        if (textSection != null) textSection.text = Localize.Get(TableShopSectionData.name);
        UIUtility.ActivateElements(uiElements, User.Market.Slots, static (_, element, slot) => element.Initialize(slot));
    }

    public override void Release()
    {
        base.Release();
        foreach (var element in uiElements) element.Release();
    }

    public SceneObject Layout() => new(nameof(UIShopMarketFrame), Place.TopStrip(0))
    {
        this,
        new FitContent { Width = false },
        new GridLayout { CellSize = new Vector2(196, 290), Spacing = new Vector2(14, 14), Align = Align.Top },
        Look.Elements(Cells, out uiElements),
    };
}
