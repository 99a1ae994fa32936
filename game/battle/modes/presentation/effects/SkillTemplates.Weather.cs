/*
 * Makes the ground pictures and particle clouds that the zones are put together from. Shades,
 * ripples and twinkling stars lie on the UpperGround layer, with the particles one sorting order
 * above the picture, while rain and strikes are drawn on the Effect layer. None of them is passed
 * through Once, so they are not limited to the start of a zone.
 */
using static EffectParts;

// What falls on a zone and runs over it.
public static partial class SkillTemplates
{
    /// <summary>Rings where drops fall.</summary>
    static ParticleRenderer Ripples(Color color, float rate, float width) => new()
    {
        Sprite = ResourceManager.GetSprite("Zone_Ripple"),
        SortingLayer = "UpperGround",
        SortingOrder = 1,
        Rate = rate,
        Life = 0.7f,
        Speed = 0,
        SourceSize = new Vector2(width, width * 0.45f),
        Size = (0.25f, 0.4f),
        SizeOverLife = [0.2f, 1],
        ColorOverLife = [color, color.WithAlpha(0)],
    };

    /// <summary>
    /// Returned as a bare renderer, so that a zone can wrap it in an object of its own and scale
    /// it, 1.9 times for the storm, without stretching the rain beside it.
    /// </summary>
    static SpriteRenderer Shade(string sprite) => new() { Sprite = ResourceManager.GetSprite(sprite), SortingLayer = "UpperGround" };

    /// <summary>
    /// Direction and Turn must stay equal, or the dashes would not lie along their path. At 256
    /// they fall 14 degrees off straight down, to the left.
    /// </summary>
    static ParticleRenderer Rain() => new()
    {
        Sprite = ResourceManager.GetSprite("Dash"),
        SortingLayer = "Effect",
        Rate = 110,
        Life = (0.25f, 0.32f),
        Speed = 13,
        Direction = 256,
        Turn = 256,
        SourceSize = new Vector2(13, 6),
        Size = (0.08f, 0.12f),
        ColorOverLife = [Air.WithAlpha(0.3f), Air, Air.WithAlpha(0)],
    };

    /// <summary>
    /// Five a second for 0.2 seconds each gives about one bolt in sight at a time.
    /// </summary>
    static ParticleRenderer Strikes() => new()
    {
        Sprite = ResourceManager.GetSprite("Bit_Zap"),
        SortingLayer = "Effect",
        Rate = 5,
        Life = 0.2f,
        Speed = 0,
        SourceSize = new Vector2(12, 6),
        Size = (0.9f, 1.5f),
        Turn = (-15, 15),
        SizeOverLife = [1, 0.9f],
        ColorOverLife = [White, Volt, Volt.WithAlpha(0)],
    };

    /// <summary>Stars that come out here and there.</summary>
    static ParticleRenderer Twinkle() => new()
    {
        Sprite = ResourceManager.GetSprite("Bit_Star"),
        SortingLayer = "UpperGround",
        SortingOrder = 1,
        Rate = 36,
        Life = (0.6f, 1.1f),
        Speed = 0,
        SourceSize = new Vector2(20, 11),
        Size = (0.14f, 0.3f),
        SizeOverLife = [0.2f, 1, 0.2f],
        ColorOverLife = [Light.WithAlpha(0), White, Light.WithAlpha(0)],
    };
}
