public partial class UINewCreatureGetPopup
{
    /// <summary>
    /// The stage reaches from 96 to 396 below the top of the panel, so the figure, whose origin is
    /// at 378, stands 18 above its lower edge. The duplicate icon goes into two fields, as an image
    /// and as an object, and Refresh switches the object.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(540, 590).Offset(0, -10).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_Claimed),
            new SceneObject("Stage", Place.Top(440, 300).Offset(0, -96)) { Look.Well() }.As(out imageBackground),
            Frame("Common", Color.Hex("#c9b89a")).As(out goCommon),
            Frame("Rare", Look.Accent).As(out goRare),
            new SceneObject("Figure", Place.Top(0, 0).Offset(0, -378)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
            Look.Icon(Place.Top(64, 64).Offset(190, -110), "Quest_Book").As(out imageDuplicationIcon).As(out goDuplication),
            Look.Number(Place.TopStrip(34).Offset(0, -406)).As(out textGrade),
            Look.Title(Place.TopStrip(44).Offset(0, -438)).As(out textName),
            Look.MainButton(Place.Bottom(220, 66).Offset(0, 24), LocalizeKey.Localize_Common_Confirm, OnClosePopup),
        },
    ];

    /// <summary>
    /// Has the size and place of the stage, so the frame that Refresh leaves on outlines it, and
    /// the clear fill lets the stage show through.
    /// </summary>
    static SceneObject Frame(string name, Color color) => new(name, Place.Top(440, 300).Offset(0, -96)) { new ShapeRenderer { Corner = 22, Fill = Color.Clear, Outline = color, OutlineWidth = 7 } };
}
