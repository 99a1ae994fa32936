/*
 * Shows one section of a shelf: a heading above a grid of product cards. Of builds the scene
 * objects together with the frame and its cards. Initialize must come next, as it stores the type
 * and subtype that Refresh selects products by. Refresh can then be called whenever products
 * change; it selects them again and hands them to the cards.
 */
using KOL.Vantor.Table;

/// <summary>A section of a shelf.</summary>
public class UIShopFrame : UIEntity
{
    const int Cells = 10;
    const float CardHeight = 310;

    [MayBeMissing] public UIText textSection;
    public UIShopElement[] uiElements;

    public TableShopSectionData TableShopSectionData { get; private set; }
    public IReadOnlyList<ShopData> ShopDatas { get; private set; } = [];
    public ShopType ShopType { get; private set; }
    public ShopSubType ShopSubType { get; private set; }

    public void Initialize(ShopType shopType, ShopSubType shopSubType)
    {
        base.Initialize();
        (ShopType, ShopSubType) = (shopType, shopSubType);
        TableShopSectionData = Table.ShopSection.GetData(shopType);
        Refresh();
    }

    public void Refresh()
    {
        if (textSection != null) textSection.text = GetSectionName();
        ShopDatas = User.Shop.Select(ShopType, ShopSubType, ShopSortType.None);
        UIUtility.ActivateElements(uiElements, ShopDatas, static (_, element, product) => element.Initialize(product));
        // An empty section disappears together with its heading, and a later Refresh can bring it
        // back.
        SceneObject.Active = ShopDatas.Count > 0;
    }

    public override void Release()
    {
        base.Release();
        foreach (var element in uiElements) element.Release();
    }

    public void RefreshTimer()
    {
        foreach (var element in uiElements) element.RefreshTimer();
    }

    /// <summary>
    /// Without a subtype the name comes from the table row; SkillBook gives the key
    /// Localize_ShopSubType_SkillBook. A missing row gives an empty text in both cases.
    /// </summary>
    public string GetSectionName() =>
        TableShopSectionData is null ? "" : Localize.Get(ShopSubType == ShopSubType.None ? TableShopSectionData.name : "Localize_ShopSubType_" + ShopSubType);

    public static SceneObject Of<T>(float cardWidth, out UIShopFrame frame) where T : UIShopElement, IWidget, new()
    {
        var cards = Look.Elements(Cells, out T[] elements);
        // The frame has to exist before the initializer below, which writes textSection into it.
        // uiElements is really a T[], so storing another kind of card in it would throw.
        frame = new UIShopFrame { uiElements = elements };
        return new(nameof(UIShopFrame), Place.TopStrip(0))
        {
            frame,
            new FitContent { Width = false },
            new ColumnLayout { Spacing = 6, Heights = Sizing.Preferred },
            new SceneObject("Section", Place.TopStrip(44)) { new LayoutHint { Height = 44 }, Look.Title(Place.Fill.Inset(8, 0)).As(out frame.textSection) },
            new SceneObject("Cards", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(cardWidth, CardHeight), Spacing = new Vector2(12, 14), Align = Align.Top },
                cards,
            },
        };
    }
}
