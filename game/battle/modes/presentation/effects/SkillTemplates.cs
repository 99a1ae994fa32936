/*
 * Builds the objects that skills place on the map: shots, beams, zones and the sinking moon. Shot,
 * Beam and Zone put a SkillObject on the root and add the look as a child, so the game can move
 * the root while clips animate the picture under it. Shots and zones also get a Body and a
 * collider; beams have neither. Cast_Moon carries an AnimationEffect instead, and its clip calls
 * OnAnimationEffectApplied at 0.6 seconds, when the moon arrives and the stars are switched on.
 */
using static EffectParts;

/// <summary>What skills put on the map, under the names that the tables use.</summary>
public static partial class SkillTemplates
{
    /// <summary>An ellipse and its best box.</summary>
    const float BoxOfEllipse = 0.886f;

    /// <summary>
    /// Splash is not named here because it comes in as the last of Zones. Each read builds a new
    /// list with new templates, so keep the result where the same instances are needed.
    /// </summary>
    public static IEnumerable<Template> All => [.. Shots, .. Beams, .. Zones, Moon];

    /// <summary>Drawn to the right; the game turns and moves them.</summary>
    static IEnumerable<Template> Shots =>
    [
        Shot("Shot_Leaf", Leaf, static () => Picture("Shot_Leaf", 0.85f).Turning(0.35f)),
        Shot("Shot_Seed", Color.Hex("#d9a066"), static () => Picture("Shot_Seed", 0.9f)),
        Shot("Shot_Drop", Aqua, static () => Picture("Shot_Drop", 0.8f)),
        Shot("Shot_Feather", Air, static () => Picture("Shot_Feather", 0.85f)),
        Shot("Shot_Gust", Air, static () => Picture("Shot_Gust").Breathing(0.3f), size: 1),
        Shot("Shot_Scoop", Color.Hex("#ffb3d2"), static () => Picture("Shot_Scoop", 0.9f).Breathing(0.24f)),
        Shot("Shot_Sigh", Dream, static () => Picture("Shot_Sigh", 0.9f).Breathing(0.4f)),
        Shot("Shot_Note", Gold, static () => Picture("Shot_Note", 0.9f).Moving(new Clip("Hop") { Wrap = Wrap.ThereAndBack }.Position((0, 0, -0.1f), (0.12f, 0, 0.12f)))),
        Shot("Shot_Cloud", White, static () => Picture("Shot_Cloud", 0.85f)),
        Shot("Shot_Bolt", Volt, static () => Picture("Shot_Bolt", 0.9f).Turning(0.3f)),
        Shot("Shot_Boulder", Dust, static () => Picture("Shot_Boulder").Turning(0.9f), size: 1),
        Shot("Shot_Gulp", Color.Hex("#a5d15f"), static () => Picture("Shot_Gulp", 0.95f)),
        Shot("Shot_Egg", Fire, static () => Picture("Shot_Egg").Turning(0.7f), size: 0.8f),
        Shot("Shot_Bubble", Color.Hex("#cfeefa"), static () => Picture("Shot_Bubble", 0.9f).Breathing(0.3f)),
        Shot("Shot_Cone", Color.Hex("#a8683c"), static () => Picture("Shot_Cone", 0.9f).Turning(0.5f)),
        Shot("Shot_Star", Gold, static () => Picture("Shot_Star")),
        Shot("Shot_Crescent", Light, static () => Picture("Shot_Crescent", 0.85f).Turning(0.4f)),
        Shot("Shot_Coin", Gold, static () => Picture("Shot_Coin", 0.8f).Turning(0.4f)),
    ];

    /// <summary>From the caster to its target, drawn anew in each frame.</summary>
    static IEnumerable<Template> Beams =>
    [
        Beam("Beam_Spark", Volt, Color.Hex("#fffbe0"), 0.18f),
        Beam("Beam_Dawn", Light, Color.Hex("#ffd36b"), 0.7f, "Ray"),
    ];

    /// <summary>They lie on the ground around their middle and touch whoever stands on them. Those around their caster reach farther than they look: to whoever fights it hand to hand, above and below too.</summary>
    static IEnumerable<Template> Zones =>
    [
        Zone("Zone_Puddle", 2.4f, 1.4f, static () => new() { Picture("Zone_Puddle", layer: "UpperGround").Breathing(1.6f), Ripples(Color.Hex("#dff5ff"), 2, 1.2f) }),
        Zone("Zone_Spores", 3.8f, 3.4f, static () => new() { Picture("Zone_Haze", layer: "UpperGround").Breathing(2), Rise("Puff", Color.Hex("#c58bff"), 0.22f, 16, 3, 0.5f, 1.4f) }),
        Zone("Zone_Burrow", 3.4f, 3.2f, static () => new() { Picture("Zone_Hole", layer: "UpperGround"), Spray("Bit_Clod", White, 14, 0.34f, 5, seconds: 0.7f), Spray("Bit_Grass", White, 6, 0.34f, 4.5f, seconds: 0.7f) }),
        Zone("Zone_Storm", 14, 7, static () => new() { new SceneObject { Shade("Zone_Storm") }.At(0, 0, 1.9f), Rain(), Strikes() }),
        Zone("Zone_Night", 14, 7, static () => new() { new SceneObject { Shade("Zone_Night") }.At(0, 0, 3.4f), Twinkle(), Rise("Spark", Dream, 0.2f, 40, 20, 1.3f, 1.6f) }),
        Splash,
    ];

    /// <summary>Hits where the crown is highest.</summary>
    static Template Splash => new("Zone_Splash", static () =>
    {
        // Uses the overload that returns the object itself, because the clip player still has to
        // be added to its root. The names Look and Crown are the path by which the clip below
        // finds the picture; rename them together.
        var zone = Zone(4, 3.4f, new SceneObject("Look")
        {
            Picture("Zone_Crown", 1, 0, -0.2f).Named("Crown"),
            Ripples(White, 6, 3),
            Spray("Bit_Drop", White, 16, 0.3f, 6, seconds: 0.8f),
        });
        // Sits on the root, beside the SkillObject whose OnAnimationEvent it calls. The hit event
        // at 0.28 seconds shares its time with the key where the crown is 1.1 high, so move both
        // together. Only the crown is scaled; the box keeps its size, about 3.54 by 3.01. The
        // crown is gone at 0.62, but the clip runs to 0.9, which leaves time for drops that live
        // up to 0.8 seconds.
        zone.Add(new ClipPlayer
        {
            new Clip("Splash", 0.9f).Child("Look/Crown")
                .Ease(Ease.OutCubic).Scale((0, 0.7f, 0.1f), (0.28f, 1, 1.1f), (0.62f, 1.1f, 0.1f))
                .Alpha((0, 1), (0.4f, 1), (0.62f, 0))
                .Event(0.28f, nameof(SkillObject.OnAnimationEvent), SkillObject.Constants.kHitEvent),
        });
        return zone;
    });

    /// <summary>Sinks onto a head, and what it does begins when it gets there.</summary>
    static Template Moon => new("Cast_Moon", static () => new SceneObject
    {
        new AnimationEffect(),
        Picture("Sign_Moon", 0.7f).Named("Moon"),
        new SceneObject("Stars") { Spray("Bit_Star", Color.Hex("#fff1b3"), 9, 0.26f, 3, gravity: 2, seconds: 0.6f) }.SwitchedOff(),
        new ClipPlayer
        {
            new Clip("Sink", 1.25f)
                .Child("Moon").Ease(Ease.InQuad).Position((0, 0, 2.1f), (0.6f, 0, 0.35f)).Rotation((0, -30), (0.6f, 10))
                .Alpha((0, 0), (0.12f, 1), (0.6f, 1), (0.72f, 0))
                .Child("Stars").Active((0, false), (0.6f, true))
                .Event(0.6f, nameof(AnimationEffect.OnAnimationEffectApplied)),
        },
    });

    /// <summary>
    /// The size sets the collider and the trail but not the picture, which has its own scale in
    /// look. The default 0.5 gives a radius of 0.3 and a trail 0.275 wide; the boulder's 1 gives
    /// 0.6 and 0.55. Change both sizes when a shot should grow. The trail is a separate child, so
    /// it does not spin with a turning picture.
    /// </summary>
    static Template Shot(string name, Color trail, Func<SceneObject> look, float size = 0.5f) => new(name, () => new SceneObject
    {
        new SkillObject(),
        new Body(),
        new CircleCollider { Radius = size * 0.6f },
        new SceneObject("Trail") { new TrailRenderer { StartWidth = size * 0.55f, Lasts = 0.16f, StartColor = trail.WithAlpha(0.75f), EndColor = trail.WithAlpha(0), SortingLayer = "Effect" } },
        look(),
    });

    /// <summary>
    /// Without a sprite the line is plain with round ends, as for Beam_Spark, and GetSprite is then
    /// called with null. With one, as for Beam_Dawn, the ends are not rounded. The line narrows to
    /// 0.8 of its width, from 0.7 to 0.56 for Beam_Dawn. Its points are not set here.
    /// </summary>
    static Template Beam(string name, Color from, Color to, float width, string sprite = null) => new(name, () => new SceneObject
    {
        new SkillObject(),
        new SceneObject("Line") { new LineRenderer { StartWidth = width, EndWidth = width * 0.8f, StartColor = from, EndColor = to, Round = sprite is null, Sprite = ResourceManager.GetSprite(sprite), SortingLayer = "Effect" } },
    });

    /// <summary>
    /// The look is called inside the factory, so that every zone made gets parts of its own.
    /// </summary>
    static Template Zone(string name, float width, float height, Func<SceneObject> look) => new(name, () => Zone(width, height, look()));

    /// <summary>
    /// Width and height are those of the ellipse as it is seen. Both sides are multiplied by 0.886,
    /// which gives the box the same area as the ellipse, since 0.886 squared is about pi / 4.
    /// Zone_Puddle, 2.4 by 1.4, gets a box of about 2.13 by 1.24: its corners stick out a little
    /// and the tips of the ellipse are left uncovered. The look is not scaled to fit, so these
    /// numbers must be kept in step with its pictures.
    /// </summary>
    static SceneObject Zone(float width, float height, SceneObject look) => new()
    {
        new SkillObject(),
        new Body(),
        new BoxCollider { Size = new Vector2(width, height) * BoxOfEllipse },
        look,
    };
}
