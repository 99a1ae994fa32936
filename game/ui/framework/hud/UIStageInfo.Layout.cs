public partial class UIStageInfo : IWidget
{
    /// <summary>
    /// The 106 from the top leaves room for the tamer's card, which ends at 10 + 84 = 94: a gap of
    /// 12 where both hang from the same edge.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStageInfo), Place.TopLeft(290, 64).Offset(16, -106))
    {
        this,
        Look.Slot(),
        Look.Caption(Place.TopStrip(28).Inset(20, 0, 110, 0).Offset(0, -5), align: Align.Left, color: Look.LightText).As(out textRegionName),
        Look.Number(Place.BottomStrip(32).Inset(20, 0).Offset(0, 4), align: Align.Left, color: Look.LightText).As(out textStageName),
        Look.Caption(Place.TopRight(100, 28).Offset(-18, -5), align: Align.Right, color: Look.Accent).As(out textStageLevel),
    };
}
