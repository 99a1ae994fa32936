public partial class UISetterCreatureInfo : IWidget
{
    /// <summary>
    /// Feet is the height at which the creature stands above the lower edge, Tags the room kept
    /// free above its head. KeepOnGround takes both off the height.
    /// </summary>
    const float Feet = 98, Tags = 52;

    /// <summary>The creature on its ground, below it name and kind.</summary>
    public SceneObject Layout() => new(nameof(UISetterCreatureInfo), Place.Center(300, 270))
    {
        this,
        new SceneObject("Ground", Place.Fill.Inset(0, 0, 0, 84)) { new Image { Sprite = Look.Art("Well"), TakesPointer = false } },
        Look.Element(Place.Bottom(0, 0).Offset(0, Feet), out setterSkeleton),
        new SceneObject("Rarity", Place.TopLeft(126, 36).Offset(12, -12))
        {
            new Image { NeedsSprite = true, TakesPointer = false }.As(out imageRarity),
            Look.Outlined(Place.Fill.Inset(10, 0, 10, 3), size: 20).As(out textRarity),
        },
        Kind("Tribe", 12, out imageTribe, out textTribe),
        Kind("Role", 156, out imageRoleIcon, out textRole),
        Look.Title(Place.BottomStrip(38).Offset(0, 40)).As(out textName),
        new SceneObject("Power", Place.TopRight(120, 36).Offset(-12, -12))
        {
            Look.Slot(),
            Look.Icon(Place.Left(38, 38).Offset(-8, 0), "Img_Icon_Stat_Atk"),
            Look.Number(Place.Fill.Inset(32, 2, 12, 4), color: Look.LightText).As(out textPower),
        },
    };

    /// <summary>Large creatures are shown smaller, so that no tag hides a face; small ones stay small.</summary>
    void KeepOnGround(Skeleton creature)
    {
        // At the layout's own size of 300 by 270 this leaves 280 by 120 for the creature.
        var room = SceneObject.RectTransform.Rect.Size - new Vector2(20, Feet + Tags);
        creature.FitInto(room.X, room.Y);
        // Must follow FitInto, which may also enlarge. The limit of 1 on each axis undoes that: a
        // scale of 1.6 becomes 1, while 0.7 stays.
        creature.Transform.LocalScale = Vector3.Min(creature.Transform.LocalScale, Vector3.One);
    }

    /// <summary>
    /// Stands at the bottom, left units from the edge. At 140 wide, the tribe at 12 ends at 152,
    /// just before the role at 156.
    /// </summary>
    static SceneObject Kind(string name, float left, out Image icon, out Label text) => new(name, Place.BottomLeft(140, 36).Offset(left, 0))
    {
        Look.Icon(Place.Left(34, 34)).As(out icon),
        Look.Number(Place.Fill.Inset(42, 0, 0, 0), align: Align.Left, color: Look.SoftText).As(out text),
    };
}
