public partial class UICreatureIndexInfoPopupBasicState
{
    /// <summary>
    /// Building the tree fills uiSetter and uiCreatureTotalStats through the out arguments, so it
    /// must precede the first OnRefresh.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UICreatureIndexInfoPopupBasicState), Place.Fill)
    {
        this,
        Look.Element(Place.TopLeft(460, 402).Offset(24, -20), out uiSetter),
        UICreatureInfoMiniPopupSetter.Stats(Place.TopRight(360, 330).Offset(-60, -50), out uiCreatureTotalStats),
    };
}
