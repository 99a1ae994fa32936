public partial class UICreatureGrowthAscendPreiview : IWidget
{
    const float BesideArrow = 95, UsualSize = 0.6f, MostWidth = 160, MostHeight = 120;

    /// <summary>
    /// OnRefresh gives the figures their final places. The arrow and the next figure hang on
    /// activeToggler, so they come and go together.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureGrowthAscendPreiview), Place.TopStrip(150))
    {
        this,
        Look.Well(),
        Look.Element(Place.Bottom(0, 0), out curSkeletonSetter),
        new SceneObject("Next", Place.Fill)
        {
            UICreatureGrowthNavPanelAscend.Arrow(34),
            Look.Element(Place.Bottom(0, 0), out nextSkeletonSetter),
        }.ShownBy(out activeToggler),
    };
}
