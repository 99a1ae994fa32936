public partial class UIDungeonStagePopup
{
    /// <summary>
    /// The boss panel takes 24 to 444 from the left and the list of stages begins at 458. The
    /// ground picture is 440 by 252, larger than the view of 404 by 250, so the mask cuts off what
    /// stands out. The rewards start at 264, just below the view, which ends at 258.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(null, OnClosePopup,
            Look.Outlined(Place.TopStrip(70).Inset(70, 0), size: 34).As(out textTitle),
            new SceneObject("Boss", Place.LeftStrip(420).Inset(0, 90, 0, 24).Offset(24, 0))
            {
                Look.Cell(),
                new SceneObject("View", Place.TopStrip(250).Inset(8, 0).Offset(0, -8))
                {
                    new Mask(),
                    new Image { Tint = Color.Clear, TakesPointer = false },
                    new SceneObject("Ground", Place.Center(440, 252)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out ImageBg) },
                    Look.Element(Place.Bottom(0, 0).Offset(0, 24), out skeletonGraphic),
                },
                Look.IconButton(Place.TopRight(56, 56).Offset(-16, -16), "Icon_Unknown", OnClickDungeonGuide).Named("Guide"),
                Look.Element(Place.Fill.Inset(10, 264, 10, 14), out rewardScroller),
            },
            Look.List(Place.Fill.Inset(458, 90, 24, 24), this).As(out scroller)),
    ];
}
