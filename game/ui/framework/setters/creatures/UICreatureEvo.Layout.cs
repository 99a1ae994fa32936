public partial class UICreatureEvo : IWidget
{
    /// <summary>
    /// uiEvoStarBG gets nothing here, so in this layout Refresh skips the stars of the form before
    /// and shows those of the form itself.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureEvo), Place.Center(180, 230))
    {
        this,
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 48)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeletonBefore) }.Scaled(0.7f),
        Look.Icon(Place.Center(70, 70).Offset(0, 10), "Icon_Unknown").As(out goQuestion),
        Look.Element(Place.Bottom(80, 40), out uiEvoStarBefore),
    };
}
