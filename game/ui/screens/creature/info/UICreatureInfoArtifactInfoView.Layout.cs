public partial class UICreatureInfoArtifactInfoView
{
    /// <summary>Beside the list, over its filter.</summary>
    static Place BesideList => Place.Fill.Inset(UIArtifactScrollerView.ListWidth + 10, 0, 0, 0);

    /// <param name="stones">The list and its filter.</param>
    public SceneObject Layout(Place place, SceneObject stones, Action close) => new(nameof(UICreatureInfoArtifactInfoView), place)
    {
        this,
        new SceneObject("Ground", Place.Fill.Inset(-12, -10, -4, -8)) { new Image { Tint = Look.Paper } },
        new SceneObject("Hint", BesideList) { Look.Well(), Look.Body(Place.Fill.Inset(24), LocalizeKey.Localize_ArtifactEquipment_Choose, color: Look.SoftText) },
        stones,
        Look.IconButton(Place.TopLeft(56, 54), "ArrowBack", close).Named("Back"),
        new SceneObject("Dim", BesideList) { Look.Well() }.ShownBy(out dimToggler),
        Details(),
    };

    /// <summary>What is worn can't be put on.</summary>
    SceneObject Details()
    {
        // Both views start with no height and get it from the column, what is worn above what is
        // chosen. They are built in a local first, because equipArtifact doesn't exist until
        // Look.Element has set it.
        var details = new SceneObject("Details", BesideList)
        {
            new UICreatureInfoArtifactPanel(),
            new ColumnLayout { Spacing = 10, Heights = Sizing.Fill },
            Look.Element(Place.TopStrip(0), out equipArtifact).Named("Worn"),
            Look.Element(Place.TopStrip(0), out selectArtifact).Named("Chosen"),
        };
        // Once is enough: this view gets nothing but EquipSelected, and RefreshDetailPopup doesn't
        // touch the button.
        equipArtifact.objEquip.Active = false;
        return details;
    }
}
