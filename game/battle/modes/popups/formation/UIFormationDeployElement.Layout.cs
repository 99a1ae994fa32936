public partial class UIFormationDeployElement : IWidget
{
    /// <summary>
    /// Fills the fields that UpdateView writes to, so it has to run before a creature is shown.
    /// UpdateView scales and mirrors the skeleton alone, which leaves the level, icon and stars
    /// readable on the right side. The 0.7 of the figure comes on top of that: a size of 0.5 from
    /// UpdateView ends as 0.35.
    /// </summary>
    public SceneObject Layout() => new("Deployed", Place.Center(124, 100))
    {
        this,
        new CanvasGroup(),
        new Image { Tint = Color.Clear },
        new ButtonSound(),
        Wave().ShownBy(out toggleCircleWave),
        new SceneObject("Figure", Place.Center(0, 0).Offset(0, 2)) { new SceneObject("Skeleton", Place.Center(0, 0)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton), new FigureTouch() } }.Scaled(0.7f),
        new SceneObject("Signs", Place.Center(92, 28).Offset(0, -20))
        {
            Look.Icon(Place.Left(28, 28)).As(out imageElementIcon),
            Look.Outlined(Place.Fill.Inset(30, 0, 0, 0), align: Align.Left, size: 19).As(out textLevel),
        },
        new SceneObject("Stars", Place.Center(110, 22).Offset(0, -39)) { Stars() },
    };

    /// <summary>Rings run over the ground: whoever stands there can be moved.</summary>
    static SceneObject Wave() => new("Wave", Place.Center(120, 60))
    {
        new Image { Sprite = Look.Art("Img_Icon_Formation_01"), Tint = Color.White.WithAlpha(0.4f), TakesPointer = false },
        new ClipPlayer { Unscaled = true, Default = new Clip("Wave") { Wrap = Wrap.Loop }.Scale((0, 0.8f), (1.4f, 1.25f)) },
    };

    /// <summary>
    /// The setter has to exist before the stars are made, because they are written straight into
    /// its setterStar field. It is then added to the same object as a component.
    /// </summary>
    SceneObject Stars()
    {
        setterCreatureElement = new UISetterCreatureElement();
        var stars = Look.Element(Place.Fill, out setterCreatureElement.setterStar);
        stars.Add(setterCreatureElement);
        return stars;
    }
}
