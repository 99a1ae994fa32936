public partial class UIRewardPopup
{
    /// <summary>
    /// MakeRoom works with these: up to 3 rewards get the narrow panel, 6 go in a row, and from the
    /// fourth row on the list scrolls.
    /// </summary>
    const int Few = 3, InARow = 6, MostRows = 3;
    /// <summary>
    /// RowHeight is a cell of 108 and the gap of 14 below it. Inside the side padding of 36 the
    /// narrow panel has 428, enough for 3 cells (364 with gaps and margins) but not for 4 (482).
    /// The wide one has 728, and 6 cells take 718.
    /// </summary>
    const float Width = 800, WidthForFew = 500, RowHeight = 122, Margin = 12;

    /// <summary>
    /// The panel starts with no height and takes that of its column, so it grows with the text and
    /// the rewards. The hint in Rewards gets its height from MakeRoom, while Content inside may be
    /// taller and scrolls.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(Width, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(36, 104, 36, 36), Spacing = 16, Heights = Sizing.Preferred },
            Look.Header().As(out textTitle).StandsFree(),
            Look.Body(Place.TopStrip(0)).As(out textDesc),
            new SceneObject("Rewards", Place.TopStrip(0))
            {
                new LayoutHint().As(out seen),
                new ScrollView(),
                new SceneObject("Content", Place.TopStrip(0))
                {
                    new FitContent { Width = false },
                    new GridLayout { CellSize = new Vector2(104, RowHeight - 14), Spacing = new Vector2(14, 14), Padding = new Edges(Margin, Margin, Margin, Margin), Align = Align.Center },
                    Look.Elements(InARow, out uiElements),
                }.As(out rewards),
                Look.ScrollBar(Place.RightStrip(14)).As(out scrollBar),
            },
            new SceneObject("Buttons", Place.TopStrip(72))
            {
                new LayoutHint { Height = 72 },
                Look.MainButton(Place.Center(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup),
            },
        }.As(out panel),
    ];
}
