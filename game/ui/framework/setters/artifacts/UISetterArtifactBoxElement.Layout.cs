public partial class UISetterArtifactBoxElement : IWidget
{
    /// <summary>
    /// The slot's "Amount" label serves for the rank range here. The star's offset lets it stick
    /// out 4 units beyond the top left corner.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterArtifactBoxElement), Place.TopLeft(104, 108))
    {
        this,
        Look.ItemSlot(Place.Fill).As("Back", out imgPanel).As("Picture", out icon).As("Amount", out textGradeRange),
        Look.Icon(Place.TopLeft(28, 28).Offset(-4, 4), "Icon_CreStar02"),
    };
}
