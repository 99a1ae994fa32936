using KOL.Vantor.Table;

public partial class UIAscendResultNoneEvoPopup
{
    protected override SceneObject[] Layout() => Layout(LocalizeKey.Localize_Growth_22, GrowthResult.Figure(out setterCreatureSkeleton));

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
    /// <summary>The old form fades as the new one comes.</summary>
    protected override SceneObject[] Layout() => Layout(LocalizeKey.Localize_Growth_23, GrowthResult.Figure(out setterCreatureSkeleton,
        new SceneObject("Before", Place.Bottom(0, 0).Offset(-130, 10)) { Look.Element(Place.Bottom(0, 0), out setterBeforeSkeleton) }.Scaled(0.5f)));
}
