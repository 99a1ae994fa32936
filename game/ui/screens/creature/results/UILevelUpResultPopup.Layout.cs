public partial class UILevelUpResultPopup
{
    /// <summary>
    /// The word and the number are two titles in one row, each as wide as its text, so the pair
    /// stays centred when the number gains a digit.
    /// </summary>
    protected override SceneObject[] Layout() => GrowthResult.Layout(LocalizeKey.Localize_Common_LevelUp_Name, OnClosePopup,
        GrowthResult.Figure(out setterCreatureSkeleton),
        new SceneObject("Level", Place.TopStrip(46))
        {
            new RowLayout { Spacing = 10, Align = Align.Center, Widths = Sizing.Preferred },
            Look.Title(Place.Left(0, 46), LocalizeKey.Localize_Common_Level, color: Look.SoftText),
            Look.Title(Place.Left(0, 46)).As(out textLv),
        },
        GrowthResult.Stats(out gainStatSlots));
}
