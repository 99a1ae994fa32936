/// <summary>How much there is of something that creatures grow by.</summary>
public class UIGrowthStock : UICurrencyElementBase
{
    public override SceneObject Layout() => new(nameof(UIGrowthStock), Place.Left(74, 32))
    {
        this,
        Look.Slot(),
        Look.Icon(Place.Left(34, 34).Offset(-4, 0)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(28, 0, 8, 3), color: Look.LightText).As(out textAmount),
    };

    protected override string TextOf(int amount) => UtilNumber.ToString(amount, amount < 10_000 ? 1 : 0);
}
