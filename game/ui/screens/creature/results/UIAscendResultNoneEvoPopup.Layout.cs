public partial class UIAscendResultNoneEvoPopup
{
    /// <summary>
    /// The title and a single figure are all that this popup adds to the shared layout.
    /// </summary>
    protected override SceneObject[] Layout() => Layout(LocalizeKey.Localize_Growth_22, GrowthResult.Figure(out setterCreatureSkeleton));

    /// <summary>
    /// Shared with the evolution popup, which passes another title and figure. The skill block
    /// hangs on toggleAddSkill, so it can be hidden as a whole.
    /// </summary>
    protected SceneObject[] Layout(string title, SceneObject figure) => GrowthResult.Layout(title, OnClosePopup,
        figure,
        Look.Title(Place.TopStrip(40)).As(out textName),
        new SceneObject("NewSkill", Place.TopStrip(84))
        {
            Look.Element(Place.Left(72, 72).Offset(20, 0), out uiSkillIconElement),
            Look.Number(Place.Fill.Inset(112, 0, 0, 0), align: Align.Left).As(out textAddSkill),
        }.ShownBy(out toggleAddSkill),
        GrowthResult.Stats(out gainStatSlots));
}

public partial class UIAscendResultEvoPopup
{
    /// <summary>
    /// Fills the inherited figure with the new form.
    /// </summary>
    protected override SceneObject[] Layout() => Layout(LocalizeKey.Localize_Growth_23, GrowthResult.Change(out setterBeforeSkeleton, out setterCreatureSkeleton));
}
