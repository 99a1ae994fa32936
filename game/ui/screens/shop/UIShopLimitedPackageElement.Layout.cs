public partial class UIShopLimitedPackageElement
{
    const int MostRewards = 6;

    protected override float Width => 440;

    protected override SceneObject[] More()
    {
        // It stands below the rewards.
        setter.toggleLimit.SceneObject.Active = false;
        // Has to follow the switching off, which still goes through this reference.
        setter.toggleLimit = null;
        return Rewards();
    }

    SceneObject[] Rewards() =>
    [
        new SceneObject("Rewards", Place.TopRight(214, 150).Offset(-16, -24))
        {
            // Three columns take 3 × 66 + 2 × 8 = 214, the full width; six slots make two rows,
            // 146 of 150 high.
            new GridLayout { CellSize = new Vector2(66, 68), Spacing = new Vector2(8, 10), Columns = 3 },
            Look.Elements(MostRewards, out uiRewards),
        },
        Look.Caption(Place.TopRight(214, 28).Offset(-16, -188)).As(out txtLimited),
    ];
}
