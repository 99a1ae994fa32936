/// <summary>
/// Shows one reward as a row with its item, name and amount. Initialize gives the reward to the
/// base and to the item element before writing the texts, and Release passes on to the item
/// element, so the owner of a row releases only the row.
/// </summary>
public class UIShopDetailElement : UIDataElement<RewardData>, IWidget
{
    public UIItemElement itemElement;
    public UIText txtName;
    public UIText txtAmount;

    public override void Initialize(RewardData rewardData)
    {
        base.Initialize(rewardData);
        itemElement.Initialize(rewardData);
        txtName.text = Localize.Get(rewardData.Name);
        txtAmount.text = rewardData.Amount.ToX();
    }

    public override void Release()
    {
        base.Release();
        itemElement.Release();
    }

    public SceneObject Layout() => new(nameof(UIShopDetailElement), Place.TopStrip(80))
    {
        this,
        new LayoutHint { Height = 80 },
        Look.Cell(),
        Look.Element(Place.Left(68, 70).Offset(12, 2), out itemElement),
        Look.Body(Place.Fill.Inset(94, 0, 104, 4), align: Align.Left).As(out txtName),
        Look.Number(Place.RightStrip(96).Offset(-12, 0), align: Align.Right).As(out txtAmount),
    };
}
