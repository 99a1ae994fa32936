public partial class UICreatureInfoMiniBasePopup
{
    /// <summary>What the popup says above the creature.</summary>
    protected virtual string Title => LocalizeKey.Localize_Common_Claimed;

    /// <summary>
    /// Fills setter and the stats, which Refresh writes to. Title and Button are asked while the
    /// tree is built, so a derived popup can change the heading and the action without repeating
    /// the rest; tableCreatureData isn't set yet at that point.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(960, 600).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(Title),
            Look.Element(Place.TopLeft(460, 402).Offset(24, -92), out setter),
            UICreatureInfoMiniPopupSetter.Stats(Place.TopRight(360, 330).Offset(-52, -96), out UICreatureTotalStats),
            Button(Place.BottomRight(240, 72).Offset(-112, 34)),
            Look.Close(OnCloseClick),
        },
    ];

    /// <summary>What can be done here.</summary>
    protected virtual SceneObject Button(Place place) => Look.MainButton(place, LocalizeKey.Localize_Common_Confirm, OnCloseClick);
}
