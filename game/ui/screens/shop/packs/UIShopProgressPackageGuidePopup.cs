/*
 * Lists the steps of a progress pack, with what each one asks for and pays, in front of the pack's
 * picture and under its name. Layout builds a fixed pool of row elements; Initialize hands the
 * param's table rows to them and takes name and picture from the product's offer. Each element
 * keeps its row as Data and writes the condition and the rewards from it.
 */
using KOL.Vantor.Table;

/// <summary>What a pack pays with each step.</summary>
public class UIShopProgressPackageGuidePopup : BaseUIPopup<UIShopProgressPackageGuidePopupParam>
{
    /// <summary>
    /// The highest step number of all packs sizes the pool. If one pack ends at step 5 and another
    /// at 12, 12 elements are built, enough for either as long as steps count up from 1 without
    /// repeats. Max throws on an empty table.
    /// </summary>
    static int MostSteps => Table.ShopProgressPack.Values.Max(static row => row.step);

    public UIShopProgressPackageGuideElement[] progressElements;
    public Image imageIcon;
    public UIText textPackageName;

    public override void Initialize()
    {
        base.Initialize();
        // Without a param only the base setup runs, and name, picture and rows stay as Layout made
        // them.
        if (Param is null) return;
        UIUtility.ActivateElements(progressElements, Param.TableDatas, static (_, element, row) => element.Initialize(row));
        var offer = Param.TableShopOfferData;
        textPackageName.text = Localize.Get(offer.nameKey);
        // An offer without a picture hides the whole object, and no sprite is asked for.
        imageIcon.SceneObject.Active = !string.IsNullOrEmpty(offer.bgImage);
        if (imageIcon.SceneObject.Active) imageIcon.Sprite = ResourceManager.GetSprite(offer.bgImage);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(620, null, OnClosePopup,
            Look.Outlined(Place.TopStrip(70).Inset(70, 0), size: 32).As(out textPackageName),
            new SceneObject("Picture", Place.Fill.Inset(10, 80, 10, 14)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imageIcon) },
            Look.Scroll(Place.Fill.Inset(24, 96, 24, 26), Look.Elements(MostSteps, out progressElements))),
    ];
}

public class UIShopProgressPackageGuideElement : UKolTableItemElement<TableShopProgressPackData>, IWidget
{
    const int MostRewards = 4;

    public UIText txtCondition;
    public UIItemElement[] elements;

    public override void Initialize(TableShopProgressPackData row)
    {
        // Comes first because Refresh reads Data, which nothing in this class sets.
        base.Initialize(row);
        Refresh();
    }

    public void Refresh()
    {
        txtCondition.text = TableClient.Client(Data).GetCondition().Replace('\n', ' ');
        UIUtility.ActivateElements(elements, Data.Rewards, static (_, element, reward) => element.Initialize(reward));
    }

    public SceneObject Layout() => new(nameof(UIShopProgressPackageGuideElement), Place.TopStrip(96))
    {
        this,
        new LayoutHint { Height = 96 },
        Look.Cell(),
        Look.Number(Place.LeftStrip(160).Offset(16, 0), align: Align.Left).As(out txtCondition),
        new SceneObject("Rewards", Place.Fill.Inset(180, 8, 12, 10)) { new GridLayout { CellSize = new Vector2(74, 78), Spacing = new Vector2(8, 0) }, Look.Elements(MostRewards, out elements) },
    };
}
