public partial class UICreatureIndexInfoPopupMissionState
{
    const int MostMissions = 3;
    /// <summary>
    /// Width and height of the square that RefreshSkeleton fits the figure into.
    /// </summary>
    const float FigureSize = 250;

    public override SceneObject Layout()
    {
        // The left inset of 350 clears the ground beside it, which is 300 wide and moved by 26, so
        // 24 remain between them.
        var missions = new SceneObject("Missions", Place.Fill.Inset(350, 26, 30, 26)) { new ColumnLayout { Spacing = 12 }, Look.Elements(MostMissions, out uiElements) };
        return new(nameof(UICreatureIndexInfoPopupMissionState), Place.Fill)
        {
            this,
            new SceneObject("Ground", Place.LeftStrip(300).Inset(0, 26, 0, 30).Offset(26, 0))
            {
                Look.Well(),
                Look.Element(Place.Bottom(0, 0).Offset(0, 90), out setterSkeleton),
            },
            missions,
        };
    }
}
