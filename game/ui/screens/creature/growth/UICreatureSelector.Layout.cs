public partial class UICreatureSelector : IWidget
{
    /// <summary>
    /// The button follows togglerHasData, while figure and stars are switched directly in
    /// OnRefresh; all three are gone when nobody is chosen.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureSelector), Place.Fill)
    {
        this,
        Look.Element(Place.TopStrip(360), out uiSetterCreatureInfo),
        Look.Element(Place.TopStrip(24).Offset(0, -370), out uiAscendStar),
        Look.QuietButton(Place.BottomRight(200, 62), LocalizeKey.Localize_Growth_Another, OnBtnRemoveCreature).Named("Another").ShownBy(out togglerHasData),
    };
}
