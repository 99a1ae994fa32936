public partial class UIBattleBossStatus : IWidget
{
    /// <summary>
    /// Both rows are built once with these counts. Eight buff cells of 26 with seven gaps of 1 take
    /// 215 of the board's 560 units.
    /// </summary>
    const int Skills = 5, Buffs = 8;

    /// <summary>
    /// The health bar and the energy with its gauge are made before the tree, because the tree adds
    /// them as components and hangs their images on them. All the fields that SetBoss uses are
    /// filled here, so this has to run before a boss comes.
    /// </summary>
    public SceneObject Layout()
    {
        (uiHealthBar, uiBossEnergy) = (new UIHealthBar(), new UIActorHudCost { uiProgressCost = new UIProgress() });
        // Serves to build the row and its cells. The boss status fills the cells itself in
        // UpdateBuffs, so the holder is given no creature here.
        var buffs = new UIAppliedBuffHolder();
        var board = new SceneObject(nameof(UIBattleBossStatus), Place.Top(560, 130).Offset(0, -70))
        {
            this,
            Health(uiHealthBar),
            new SceneObject("Energy", Place.TopStrip(18).Inset(30, 0).Offset(0, -32))
            {
                uiBossEnergy,
                uiBossEnergy.uiProgressCost,
                new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
                new SceneObject("Fill", Place.Fill.Inset(3)) { Fill(Look.Calm) }.As(out uiBossEnergy.uiProgressCost.imageFill).As(out uiBossEnergy.imageCost),
            },
            new SceneObject("Ice", Place.TopLeft(0, 0).Offset(-40, -20)) { (uiIceshieldCount = new UIIceshieldCount()).Layout() },
            new SceneObject("Skills", Place.TopStrip(64).Offset(0, -62)) { new RowLayout { Spacing = 16, Align = Align.Center }, Look.Elements(Skills, out uiBossSkillElements) },
            buffs.Layout(Place.TopStrip(26).Offset(0, 28), Buffs, size: 26),
        };
        // The array exists once buffs.Layout has run inside the tree above, so this line cannot
        // move before it.
        uiBuffCellElements = buffs.uiElements;
        return board;
    }

    /// <summary>
    /// Back and Front are images that fill from the left, so their length can follow a share of
    /// health. Threshold and Shield have no fill mode; what is handed over for them is
    /// damageThresholdRect and shieldBarRect. No healthBarGrid is set for this bar.
    /// </summary>
    static SceneObject Health(UIHealthBar bar) => new("Health", Place.TopStrip(32))
    {
        bar,
        new Image { Sprite = Look.Art("Gauge"), TakesPointer = false },
        new SceneObject("Bars", Place.Fill.Inset(4))
        {
            new SceneObject("Back", Place.Fill) { Fill(Color.Hex("#fff0a8")).As(out bar.backHealthBar) },
            new SceneObject("Front", Place.Fill) { Fill(Look.Bad).As(out bar.frontHealthBar) },
            new SceneObject("Threshold", Place.Fill) { new Image { Tint = Look.Accent, TakesPointer = false } }.As(out bar.damageThresholdRect),
            new SceneObject("Shield", Place.Fill) { new Image { Tint = Color.Hex("#bfe9ff"), TakesPointer = false } }.As(out bar.shieldBarRect),
        },
    };

    /// <summary>
    /// Unlike the plain bars over creatures it carries a sprite, which the tint colours, so one
    /// picture serves for health and energy alike.
    /// </summary>
    static Image Fill(Color color) => new() { Sprite = Look.Art("GaugeFill"), Tint = color, Fill = ImageFill.FromLeft, TakesPointer = false };
}
