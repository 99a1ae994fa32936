using KOL.Vantor.Table;

public partial class UIRewardPopup
{
    const int MostRewards = 24;
    const int Few = 3;
    const float Width = 780, WidthForFew = 500;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(Width, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(36, 104, 36, 36), Spacing = 24, Heights = Sizing.Preferred },
            Look.Header().As(out textTitle).StandsFree(),
            Look.Body(Place.TopStrip(0)).As(out textDesc),
            new SceneObject("Rewards", Place.TopStrip(0))
            {
                new GridLayout { CellSize = new Vector2(104, 108), Spacing = new Vector2(14, 14), Align = Align.Center },
                Look.Elements(MostRewards, out uiElements),
            },
            new SceneObject("Buttons", Place.TopStrip(72))
            {
                new LayoutHint { Height = 72 },
                Look.MainButton(Place.Center(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup),
            },
        }.As(out panel),
    ];
}
