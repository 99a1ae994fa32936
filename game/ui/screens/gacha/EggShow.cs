/// <summary>The nest with an egg that cracks. Light shines through before one sees who is in it: its colour tells how rare they are.</summary>
static class EggShow
{
    /// <summary>
    /// The height also places the egg: its pivot lies at a tenth of the height, so that it rocks
    /// about a point near its base. Moving it down by 0.4 * 250 = 100 makes up for that pivot and
    /// keeps the middle of the egg in the middle of the nest area.
    /// </summary>
    const float EggWidth = 230, EggHeight = 250;

    /// <summary>
    /// The caller gets two animators: eggAnim moves the whole nest while it waits or changes,
    /// animator plays the hatching inside it. The pages share the second one.
    /// </summary>
    public static SceneObject Layout(Place place, out Image egg, out UISetterCreatureSkeleton creature, out Animator eggAnim, out Animator animator) => new("EggShow", place)
    {
        new SceneObject("Ground", Place.Fill) { new Image { Sprite = Look.Art("Well"), Tint = Color.Hex("#8d7396"), TakesPointer = false } },
        Rocks(out egg, out creature, out eggAnim, out animator),
    };

    /// <summary>
    /// The animators sit on nested objects, "Rocks" and "Hatch", so that the idle rocking and the
    /// hatching never write to the same transform. Clips find their targets by name below "Hatch",
    /// such as "Egg/Crack"; renaming a child here means renaming it in Cracks and Opens too.
    /// </summary>
    static SceneObject Rocks(out Image egg, out UISetterCreatureSkeleton creature, out Animator eggAnim, out Animator animator) => new("Rocks", Place.Fill)
    {
        new Animator
        {
            // Begins and ends at 0 degrees, so the loop has no jump.
            new AnimatorState("Idle", new Clip("Idle") { Wrap = Wrap.Loop }.Ease(Ease.InOutSine).Rotation((0, 0), (0.9f, 2), (1.8f, 0), (2.7f, -2), (3.6f, 0))),
            new AnimatorState("Change", new Clip("Change").Ease(Ease.OutBack).Scale((0, 0.7f), (0.3f, 1))) { StateChange.To("Idle").AtEnd() },
        }.As(out eggAnim),
        new SceneObject("Hatch", Place.Fill)
        {
            new Animator
            {
                // These three names have to equal the GachaAnimKey of the pages. The names of the
                // Opens states come from ResultOf, which the page also asks.
                Cracks("UIGacha_EggGreen", 1.5f),
                Cracks("UIGacha_EggBlue", 1.9f),
                Cracks("UIGacha_EggYellow", 2.4f),
                Opens(Rarity.Common, 0.9f),
                Opens(Rarity.Uncommon, 1),
                Opens(Rarity.Rare, 1.2f),
                Opens(Rarity.Epic, 1.5f),
                Opens(Rarity.Legendary, 1.9f),
            }.As(out animator),
            Shine("Light", "Rays", 460),
            new SceneObject("Nest", Place.Center(380, 130).Offset(0, -118)) { new Image { Sprite = Look.Art("Nest"), TakesPointer = false } },
            new SceneObject("Egg", Place.Center(EggWidth, EggHeight) with { Pivot = new Vector2(0.5f, 0.1f), Position = new Vector2(0, -EggHeight * 0.4f) })
            {
                new Image { NeedsSprite = true, TakesPointer = false }.As(out egg),
                Crack("Crack", "Egg_Crack", Place.Center(204, 44).Offset(0, 15)),
                Crack("CrackMore", "Egg_CrackMore", Place.Center(217, 154).Offset(0, 16)),
            },
            new SceneObject("Creature", Place.Center(0, 0).Offset(0, -96)) { Look.Element(Place.Bottom(0, 0), out creature).Scaled(1.6f) },
            Shine("Flash", "Puff", 420),
        },
    };

    /// <summary>The clip for who comes out. The rarest look like legends.</summary>
    public static string ResultOf(Rarity rarity) => rarity switch
    {
        Rarity.Common => "UIGacha_Result_Common",
        Rarity.Uncommon => "UIGacha_Result_UnCommon",
        Rarity.Rare => "UIGacha_Result_Rare",
        Rarity.Epic => "UIGacha_Result_Epic",
        _ => "UIGacha_Result_Legendary",
    };

    /// <summary>
    /// Starts switched off; the Active keys in Cracks decide when it shows.
    /// </summary>
    static SceneObject Crack(string name, string sprite, Place overEgg) => new SceneObject(name, overEgg) { new Image { Sprite = Look.Art(sprite), TakesPointer = false } }.SwitchedOff();

    /// <summary>
    /// Starts fully transparent, and only the tint keys of the clips make it visible. It takes no
    /// presses.
    /// </summary>
    static SceneObject Shine(string name, string sprite, float size) => new(name, Place.Center(size, size)) { new Image { Sprite = Look.Art(sprite), Tint = Color.White.WithAlpha(0), TakesPointer = false } };

    /// <summary>
    /// The egg shakes three times, harder each time. With 1.5 seconds, early is 0.525 and late is
    /// 1.05, and the last shake ends at 1.37. The shakes have fixed lengths, so a clip under about
    /// 1.07 seconds would end before the last one does.
    /// </summary>
    static AnimatorState Cracks(string name, float seconds)
    {
        var (early, late) = (seconds * 0.35f, seconds * 0.7f);
        // The keys at 0 also undo an earlier hatching: the creature shrinks to nothing, the egg
        // returns to full size and both cracks vanish. The small crack goes off at the moment the
        // large one comes on. The light ends at 0.7 alpha, which is where Opens picks it up.
        return new AnimatorState(name, new Clip(name, seconds)
            .Child("Creature").Scale((0, 0))
            .Child("Egg").Scale((0, 1)).Ease(Ease.InOutSine)
            .Rotation((0, 0), (0.12f, 7), (0.24f, -7), (0.36f, 0), (early, 0), (early + 0.1f, 10), (early + 0.2f, -10), (early + 0.3f, 0), (late, 0), (late + 0.08f, 13), (late + 0.16f, -13), (late + 0.24f, 11), (late + 0.32f, 0))
            .Child("Egg/Crack").Active((0, false), (early, true), (late, false))
            .Child("Egg/CrackMore").Active((0, false), (late, true))
            .Child("Light").Tint((0, Color.White.WithAlpha(0)), (early, Color.White.WithAlpha(0)), (seconds, Color.White.WithAlpha(0.7f))));
    }

    static AnimatorState Opens(Rarity rarity, float seconds)
    {
        var name = ResultOf(rarity);
        Color shine = ResourceManager.GetTextColor(rarity);
        // The moment when the egg gives way. With 0.9 seconds it is 0.495: the light has its
        // rarity colour by about 0.25, the flash peaks at 0.495, the egg is gone at 0.545 and the
        // creature is full size at 0.745. The flash thus hides the exchange. The clip has to be
        // long enough for the last 0.25 seconds after this moment.
        var opens = seconds * 0.55f;
        return new AnimatorState(name, new Clip(name, seconds)
            .Child("Light").Tint((0, Color.White.WithAlpha(0.7f)), (opens * 0.5f, shine), (seconds, shine)).Scale((0, 1), (opens, 1.35f), (seconds, 1.2f)).Rotation((0, 0), (seconds, 40))
            .Child("Egg").Ease(Ease.InOutSine).Rotation((0, 0), (opens * 0.25f, 9), (opens * 0.5f, -9), (opens * 0.75f, 9), (opens, 0)).Scale((0, 1), (opens * 0.9f, 1.12f), (opens + 0.05f, 0))
            .Child("Flash").Tint((0, Color.White.WithAlpha(0)), (opens - 0.1f, Color.White.WithAlpha(0)), (opens, Color.White), (opens + 0.25f, Color.White.WithAlpha(0))).Scale((opens - 0.1f, 0.5f), (opens + 0.25f, 1.5f))
            .Child("Creature").Ease(Ease.OutBack).Scale((0, 0), (opens, 0), (opens + 0.25f, 1)));
    }
}
