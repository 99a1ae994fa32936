public partial class UISetterArtifactDetail : IWidget
{
    /// <summary>
    /// The texts beside the picture start at 124, its width of 104 plus 20. Downwards, the title
    /// ends at 34, the part name at 62 and the rarity label at 104; the stats fill 124 to 300, and
    /// the two lines about the set begin at 308.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterArtifactDetail), Place.Center(400, 370))
    {
        this,
        Look.Element(Place.TopLeft(104, 108), out setterArtifactElement),
        Look.Number(Place.TopStrip(34).Inset(124, 0, 0, 0), align: Align.Left).As(out txtTitle),
        Look.Caption(Place.TopStrip(28).Inset(124, 0, 0, 0).Offset(0, -34), align: Align.Left).As(out txtPartName),
        Look.Element(Place.TopLeft(130, 36).Offset(124, -68), out setterRairtyLabel),
        Look.Element(Place.TopStrip(176).Offset(0, -124), out setterStatGroup),
        Look.Number(Place.BottomStrip(30).Offset(0, 32), align: Align.Left, color: Look.SoftText).As(out textSetRequireCount),
        Look.Body(Place.BottomStrip(32), align: Align.Left).As(out textSetEffectDesc),
    };
}
