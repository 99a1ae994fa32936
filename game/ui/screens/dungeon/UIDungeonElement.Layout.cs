public partial class UIDungeonElement
{
    /// <summary>
    /// Later children lie over earlier ones: the closed cover has the insets of the picture and
    /// hides it exactly. Pictures that should not stop a press have TakesPointer off, so that it
    /// reaches the ButtonEx. "Open" has no content; it is there to give toggleUnlock an object to
    /// show, and "Locked" is hidden by the same toggle. It must therefore stand before "Locked",
    /// which reads the toggle that "Open" has just filled.
    /// </summary>
    public SceneObject Layout() => new SceneObject("", Place.Center(270, 400))
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClick },
        new SceneObject("Picture", Place.Fill.Inset(10, 10, 10, 14)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imagePanel) },
        new SceneObject("Closed", Place.Fill.Inset(10, 10, 10, 14))
        {
            new Image { Tint = Color.Hex("#6b6076"), TakesPointer = false }.As(out imageDimPanel),
            Look.Outlined(Place.Center(240, 70), size: 26).As(out textOpenDay),
        }.ShownBy(out toggleOpenDay),
        new SceneObject("Name", Place.BottomStrip(64).Inset(10, 0).Offset(0, 14))
        {
            new Image { Sprite = Look.Art("Strip"), TakesPointer = false }.As(out imageTextBack),
            Look.Outlined(Place.Fill.Inset(10, 0), size: 26).As(out textName),
        },
        Look.Icon(Place.TopLeft(46, 46).Offset(18, -18)).As(out imageTribe),
        Look.Icon(Place.BottomRight(72, 72).Offset(-16, 82)).As(out imageReward),
        new SceneObject("Time", Place.TopRight(150, 38).Offset(-16, -18)) { Look.Slot(), Look.Number(Place.Fill, color: Look.LightText).As(out textOpenTime) }.ShownBy(out toggleTime),
        new SceneObject("Open", Place.Fill).ShownBy(out toggleUnlock),
        // It covers the door, so that a press on it opens nothing.
        new SceneObject("Locked", Place.Fill) { new Image { Sprite = Look.Art("Cell"), Tint = Look.Ink.WithAlpha(0.7f) }, Look.Lock(Place.Center(72, 80)) }.HiddenBy(toggleUnlock),
    }.Tagged("Cell_Dungeon");
}
