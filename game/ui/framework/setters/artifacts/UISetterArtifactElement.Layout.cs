public partial class UISetterArtifactElement : IWidget
{
    /// <summary>
    /// The three anchors only mark positions: Set copies the one for the artifact's shape to
    /// imageShortIcon, which is centered like them so that the offsets agree. "Owner" starts
    /// switched off, and Set and SetOwner reach it as the parent of imageEquipCreature, so that
    /// icon has to stay its direct child.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterArtifactElement), Place.TopLeft(104, 108))
    {
        this,
        Look.ItemSlot(Place.Fill).As("Back", out imageBg).As("Picture", out imageIcon),
        Anchor("Triangle", 0, -8).As(out trTrianglePos),
        Anchor("Moon", -12, -4).As(out trMoonPos),
        Anchor("Normal", 0, 2).As(out trNormalPos),
        Look.Icon(Place.Center(30, 30)).As(out imageShortIcon),
        Look.Outlined(Place.BottomStrip(28).Inset(8, 0, 9, 0).Offset(0, 12), align: Align.Right, size: 20).As(out textLv),
        Look.Element(Place.BottomStrip(24).Offset(0, -8), out starSetter),
        new SceneObject("Owner", Place.TopLeft(44, 44).Offset(-10, 10))
        {
            new Image { Sprite = Look.Art("Avatar"), TakesPointer = false },
            Look.Icon(Place.Fill.Inset(3)).As(out imageEquipCreature),
        }.SwitchedOff(),
    };

    /// <summary>
    /// Has no size and draws nothing; "Moon" with -12 and -4 lies 12 left of the center and 4 below
    /// it.
    /// </summary>
    static SceneObject Anchor(string part, float x, float y) => new(part, Place.Center(0, 0).Offset(x, y));
}
