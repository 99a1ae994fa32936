public partial class UIShopLimitedPackageElement
{
    /// <summary>
    /// With four columns, six make a row of four and a row of two.
    /// </summary>
    const int MostRewards = 6;

    /// <summary>Two fill the shelf.</summary>
    internal const float WideCard = 538;

    protected override float Width => WideCard;

    protected override SceneObject[] More()
    {
        // It stands below the rewards.
        setter.toggleLimit.SceneObject.Active = false;
        // With the reference gone, the setter can't switch the sign on again. The base Layout
        // creates the setter before it calls More.
        setter.toggleLimit = null;
        return Rewards();
    }

    SceneObject[] Rewards() =>
    [
        new SceneObject("Rewards", Place.TopRight(288, 150).Offset(-24, -24))
        {
            // Four cells of 66 and three gaps of 8 fill the width of 288 exactly.
            new GridLayout { CellSize = new Vector2(66, 68), Spacing = new Vector2(8, 10), Columns = 4 },
            Look.Elements(MostRewards, out uiRewards),
        },
        Look.Caption(Place.TopRight(288, 28).Offset(-24, -188)).As(out txtLimited),
    ];
}
