public partial class UITutoIndicator : IWidget
{
    /// <summary>
    /// The clip moves Picture, while PointAtIt places and flips Arrow above it, so neither
    /// overwrites the other. Flipped to -1, the arrow also bobs the other way.
    /// </summary>
    public SceneObject Layout() => new SceneObject(nameof(UITutoIndicator), Place.Center(0, 0))
    {
        this,
        new Canvas { SortingLayer = "UI" }.As(out canvas),
        new SceneObject("Arrow", Place.Center(0, 0))
        {
            new ClipPlayer { Unscaled = true, Default = new Clip("Beckon") { Wrap = Wrap.Loop }.Child("Picture").Ease(Ease.InOutSine).Position((0, 0, 0), (0.4f, 0, -14), (0.8f, 0, 0)) },
            new SceneObject("Picture", Place.Center(60, 68)) { new Image { Sprite = Look.Art("GuideArrow"), KeepsShape = true, TakesPointer = false } },
        }.As(out indicator),
    }.SwitchedOff();
}
