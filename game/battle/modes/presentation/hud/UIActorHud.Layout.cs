public partial class UIActorHud : IPooledWidget
{
    /// <summary>
    /// The row's cells are made once from this number, so it limits how many buffs can show. Five
    /// cells of 18 with four gaps of 1 take 94 units.
    /// </summary>
    const int BuffCells = 5;

    /// <summary>
    /// Initialize adds this to the distance between the creature's position and its head, so the
    /// bars stand a little clear of the head.
    /// </summary>
    static readonly Vector3 AboveHead = new(0, 0.1f, 0);

    /// <summary>
    /// Sets offset, which is what makes IsBare false: without this call Initialize, Release and
    /// AfterFrame skip all that is drawn. The two colours must be here before Initialize picks one
    /// of them for the front bar.
    /// </summary>
    public SceneObject Layout()
    {
        (colorAlly, colorFoe) = (Color.Hex("#63d94a"), Color.Hex("#ff5a4d"));
        return new SceneObject("HUD", Place.Center(78, 40).Around(0.5f, 0))
        {
            this,
            new SceneObject("Offset", Place.Fill)
            {
                (hudHolder = new UIAppliedBuffHolder()).Layout(Place.BottomStrip(18).Offset(5, 18), BuffCells, size: 18),
                Health(uiProgressHp = new UIHealthBar()),
                Energy(costHud = new UIActorHudCost()),
                Look.Icon(Place.BottomLeft(22, 22).Offset(-4, -3)).As(out imageElementIcon),
            }.As(out offset),
        };
    }

    /// <summary>
    /// The front bar goes both to the bar, as frontHealthBar, and to imageFG. It is white just
    /// until Initialize tints it with the colour of the creature's team.
    /// </summary>
    SceneObject Health(UIHealthBar bar) => new("Health", Place.BottomStrip(13).Inset(10, 0, 0, 0).Offset(0, 4))
    {
        bar,
        new ShapeRenderer { Fill = Look.Ink, Corner = 5 },
        new SceneObject("Bars", Place.Fill.Inset(2.5f))
        {
            new SceneObject("Ground", Place.Fill) { Bar(Color.Hex("#5b4350")) },
            new SceneObject("Back", Place.Fill) { Bar(Color.Hex("#fff0a8")) }.As(out bar.backHealthBar),
            new SceneObject("Front", Place.Fill) { Bar(Color.White) }.As(out bar.frontHealthBar).As(out imageFG),
            new SceneObject("Threshold", Place.Fill) { Bar(Color.Hex("#ffb225")) }.As(out bar.damageThresholdRect),
            new SceneObject("Shield", Place.Fill) { Bar(Color.Hex("#bfe9ff")) }.As(out bar.shieldBarRect),
            new SceneObject("Shine", Place.TopStrip(2.5f)) { new Image { Tint = Color.White.WithAlpha(0.35f), TakesPointer = false } },
            new SceneObject("Grid", Place.Fill) { new TickMarks(), new UIHealthBarGrid() }.As(out bar.healthBarGrid),
        },
    };

    /// <summary>
    /// The gauge has to be in cost.uiProgressCost before cost is initialized or updated, as both
    /// calls go straight to it. One image serves as the gauge's fill and as imageCost, so a tint
    /// set through the cost shows on the gauge.
    /// </summary>
    static SceneObject Energy(UIActorHudCost cost)
    {
        var gauge = cost.uiProgressCost = new UIProgress();
        return new SceneObject("Energy", Place.BottomStrip(7).Inset(14, 0, 4, 0).Offset(0, -1))
        {
            cost,
            gauge,
            new ShapeRenderer { Fill = Look.Ink, Corner = 3 },
            new SceneObject("Fill", Place.Fill.Inset(2)) { Bar(Color.Hex("#5cc8ff")) }.As(out gauge.imageFill).As(out cost.imageCost),
        };
    }

    static Image Bar(Color color) => new() { Tint = color, Fill = ImageFill.FromLeft, TakesPointer = false };
}
