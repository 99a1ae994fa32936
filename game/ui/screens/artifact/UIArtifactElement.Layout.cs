public partial class UIArtifactElement : IWidget
{
    public SceneObject Layout() => new(nameof(UIArtifactElement), Place.TopLeft(104, 108).AboutMiddle)
    {
        this,
        Look.Well(),
        new ButtonEx { Clicked = OnClickItem },
        new SceneObject("Select", Place.Fill.Inset(-8)) { new Image { Sprite = Look.Art("Strip"), TakesPointer = false }.As(out imageSelect) }.SwitchedOff(),
        Look.Element(Place.Fill, out setter).ShownBy(out toggler),
        new SceneObject("Sell", Place.Fill)
        {
            Look.SoldOut(Place.Fill),
            Look.Outlined(Place.BottomStrip(30), size: 20).As(out textPrice),
        }.ShownBy(out togglerSell),
        Look.Badge().As(out objRedDot),
    };
}
