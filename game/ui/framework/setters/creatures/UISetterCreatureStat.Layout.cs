public partial class UISetterCreatureStat : IWidget
{
    /// <summary>
    /// Two pairs of icon and number: each number starts 38 after its icon, at 38 for attack and at
    /// 128 + 38 = 166 for health. The icons are fixed, so Set fills in the numbers alone.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterCreatureStat), Place.Center(250, 32))
    {
        this,
        Look.Icon(Place.Left(32, 32), "Img_Icon_Stat_Atk"),
        Look.Number(Place.Left(85, 32).Offset(38, 0), align: Align.Left).As(out textAd),
        Look.Icon(Place.Left(32, 32).Offset(128, 0), "Img_Icon_Stat_Hp"),
        Look.Number(Place.Left(85, 32).Offset(166, 0), align: Align.Left).As(out textHp),
    };
}
