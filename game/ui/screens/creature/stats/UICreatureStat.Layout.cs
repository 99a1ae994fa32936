public partial class UICreatureStat : IWidget
{
    /// <summary>
    /// Two pairs of icon and number in one row, health starting at 150. Nothing is assigned to
    /// textCp, which may be missing.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureStat), Place.Center(300, 34))
    {
        this,
        Look.Icon(Place.Left(32, 32), "Img_Icon_Stat_Atk"),
        Look.Number(Place.Left(106, 34).Offset(38, 0), align: Align.Left).As(out textAd),
        Look.Icon(Place.Left(32, 32).Offset(150, 0), "Img_Icon_Stat_Hp"),
        Look.Number(Place.Left(116, 34).Offset(188, 0), align: Align.Left).As(out textHp),
    };
}
