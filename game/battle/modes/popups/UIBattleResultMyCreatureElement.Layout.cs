public partial class UIBattleResultMyCreatureElement : IWidget
{
    /// <summary>
    /// The stat element is created before the tree, because the last entry calls Small on it. Exp,
    /// level-up and maximum share one corner, so only the first starts visible and Say later
    /// switches between them. The gauge starts empty until Refresh sets it.
    /// </summary>
    public SceneObject Layout()
    {
        uiStatElement = new UICreatureStatElement();
        return new SceneObject(nameof(UIBattleResultMyCreatureElement), Place.Left(202, 232))
        {
            this,
            Look.Cell(),
            Look.Number(Place.TopStrip(30).Inset(10, 0).Offset(0, -6)).As(out textName),
            Look.Element(Place.TopLeft(84, 84).Offset(18, -42), out uiCreatureElement),
            new SceneObject("News", Place.TopRight(88, 60).Offset(-8, -50))
            {
                new SceneObject("Exp", Place.Fill) { Look.Number(Place.Fill, color: Look.Text).As(out textExp) }.As(out goExpUp),
                Look.Outlined(Place.Fill, LocalizeKey.Localize_Common_LevelUp_Name, size: 22).SwitchedOff().As(out goLevelUp),
                Look.Outlined(Place.Fill, LocalizeKey.Localize_Multibattle_Max, size: 26).SwitchedOff().As(out goMaxLevel),
                new SceneObject("Stars", Place.Center(0, 0)) { Stars() }.SwitchedOff().As(out goLevelUpAnimation),
            },
            Look.Gauge(Place.TopStrip(20).Inset(12, 0).Offset(0, -130), Look.Accent, part: 0).As("Fill", out imageExp),
            uiStatElement.Small(Place.BottomStrip(72).Inset(12, 0).Offset(0, 9)),
        };
    }

    /// <summary>
    /// A single burst without a loop: the stars fly once per activation, and Celebrate has to
    /// switch their object off and on to show them again.
    /// </summary>
    static ParticleRenderer Stars() => new()
    {
        Sprite = Look.Art("Star"),
        Loops = false,
        Bursts = { new(0, 14) },
        Life = (0.4f, 0.8f),
        Speed = (80, 260),
        Drag = 2,
        Size = (14, 30),
        Turn = (0, 360),
        SizeOverLife = [0.4f, 1, 0],
    };
}
