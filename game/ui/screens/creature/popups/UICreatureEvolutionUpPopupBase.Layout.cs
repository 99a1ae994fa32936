public abstract partial class UICreatureEvolutionUpPopupBase
{
    /// <summary>
    /// Beside is called while the figure is built, and its objects go behind the creature. An
    /// override can fill its own fields there.
    /// </summary>
    protected override SceneObject[] Layout() => GrowthResult.Layout(LocalizeKey.Localize_Growth_23, OnClosePopup,
        GrowthResult.Figure(out skeletonResult, Beside()),
        GrowthResult.Name(out textNumber, out textName),
        Look.Element(Place.Center(180, 230), out uiCurStar));

    /// <summary>What else stands around the creature.</summary>
    protected virtual IEnumerable<SceneObject> Beside() => [];
}
