/// <summary>A row of creatures of one group.</summary>
public class UIGachaRateFrame : ListCell, IWidget
{
    /// <summary>
    /// UIGachaRatePopup cuts its groups by this number too, so a row never gets more creatures than
    /// it has places: seven creatures make a row of five and one of two.
    /// </summary>
    public const int InARow = 5;

    public UIGachaRateElement[] uiGachaRateElement;

    public void Initialize(GachaRateData data)
    {
        // Accepts only rows of creatures; a header would fail here, and GetCellView sorts those
        // out first.
        var item = (GachaRateItemData)data;
        // All creatures of a row share one text, since they belong to the same group.
        UIUtility.ActivateElements(uiGachaRateElement, item.rewardData, (_, element, reward) => element.Initialize(reward, item.textRate));
    }

    public SceneObject Layout() => new(nameof(UIGachaRateFrame), Place.TopStrip(0))
    {
        this,
        new GridLayout { CellSize = new Vector2(112, 140), Spacing = new Vector2(10, 0), Align = Align.Center },
        Look.Elements(InARow, out uiGachaRateElement),
    };
}

/// <summary>
/// One creature with its chance below it. Layout fills both fields, so it has to run before
/// Initialize.
/// </summary>
public class UIGachaRateElement : Component, IWidget
{
    public UIItemElement uiItemElement;
    public UIText textRate;

    public void Initialize(RewardData reward, string rate)
    {
        uiItemElement.Initialize(reward);
        textRate.text = rate;
    }

    public SceneObject Layout() => new(nameof(UIGachaRateElement), Place.Center(112, 140))
    {
        this,
        Look.Element(Place.Top(100, 104), out uiItemElement),
        Look.Number(Place.BottomStrip(34)).As(out textRate),
    };
}
