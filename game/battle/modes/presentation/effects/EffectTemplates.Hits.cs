/*
 * Builds the short effects for blows on a body and for shots that end. Hit lays the bits of each
 * kind over a common flare and ring, while the other entries call Effect directly and bring all
 * their parts themselves. Both ways end in an EffectObject whose lifeTime is the given number of
 * seconds, after which it returns to the effect pool. Parts that should play once need Once, which
 * Flash, Ring and Spray apply themselves but Rise does not; hence the calls after Rise.
 */
using static EffectParts;

public static partial class EffectTemplates
{
    /// <summary>Something lands on a body: a flare in the colour of what it was, and bits of it.</summary>
    static IEnumerable<Template> Hits =>
    [
        Hit("Hit_Bump", White, static () => new() { Spray("Bit_Star", Gold, 4, 0.26f) }),
        Hit("Hit_Leaf", Leaf, static () => new() { Spray("Shot_Leaf", White, 4, 0.28f, gravity: 4) }),
        Hit("Hit_Feathers", White, static () => new() { Spray("Shot_Feather", White, 6, 0.34f, 2.2f, gravity: 2, seconds: 0.6f) }),
        Hit("Hit_Fire", Fire, static () => new() { Rise("Bit_Flame", White, 0.55f, 0, 0.6f, 1.2f, 0.45f).Once(), Spray("Spark", Gold, 8, 0.24f, 4) }),
        Hit("Hit_Water", Aqua, static () => new() { Spray("Bit_Drop", White, 8, 0.26f, 3.6f) }),
        Hit("Hit_Wind", Air, static () => new() { Spray("Bit_Curl", White, 4, 0.34f, 2.4f, gravity: 0) }),
        Hit("Hit_Rock", Dust, static () => new() { Spray("Bit_Chip", White, 6, 0.24f, 3.6f), Spray("Bit_Dust", Dust, 4, 0.36f, 1.2f, gravity: 0) }),
        Hit("Hit_Poison", Venom, static () => new() { Spray("Bit_Bubble", Venom, 6, 0.3f, 1.8f, gravity: -2, seconds: 0.55f) }),
        Hit("Hit_Ice", Frost, static () => new() { Spray("Bit_Snow", White, 6, 0.3f, 2.6f, gravity: 2) }),
        Hit("Hit_Spark", Volt, static () => new() { Spray("Bit_Zap", Volt, 4, 0.38f, 2.6f, gravity: 0, seconds: 0.3f), Spray("Spark", White, 6, 0.28f, 4.5f, gravity: 0, seconds: 0.35f) }),
        Hit("Hit_Dream", Dream, static () => new() { Rise("Bit_Star", Color.Hex("#fff1b3"), 0.24f, 10, 0.9f, 1.1f, 0.7f).Once() }),
        Hit("Hit_Light", Light, static () => new() { Flash("Puff", Light, 2.1f, 0.35f).Glowing(), Ring(White, 1.9f, 0.4f), Spray("Spark", Light, 8, 0.3f, 2.6f, gravity: 0) }),
        Effect("Hit_Puff", 0.6f, static () => new() { Spray("Bit_Dust", White, 12, 0.75f, 1.4f, gravity: 0, seconds: 0.55f) }),
        Effect("Hit_Harden", 0.7f, static () => new()
        {
            Picture("Sign_Stone", 1.1f, -0.42f, -0.42f).Moving(Closing(-0.75f, -0.42f)),
            Picture("Sign_Stone", 1.1f, 0.42f, -0.42f).Moving(Closing(0.75f, 0.42f)),
            Picture("Sign_Stone", 1.3f, 0, -0.5f).Moving(Closing(0, 0)),
            Spray("Bit_Dust", Dust, 5, 0.34f, 1.2f, gravity: 0),
        }),
    ];

    /// <summary>What is left where a shot ends.</summary>
    static IEnumerable<Template> Bursts =>
    [
        Effect("Burst_Drop", 0.5f, static () => new() { Ring(Aqua, 0.9f, 0.35f), Spray("Bit_Drop", White, 6, 0.22f, 3) }),
        Effect("Burst_Ice", 0.55f, static () => new() { Flash("Puff", Color.Hex("#ffb3d2"), 1, 0.3f), Spray("Bit_Blob", Color.Hex("#ffa9cb"), 7, 0.24f, 2.8f) }),
        Effect("Burst_Ember", 0.6f, static () => new() { Ring(Fire, 1.3f, 0.35f), Rise("Bit_Flame", White, 0.4f, 0, 0.8f, 1, 0.5f).Once(), Spray("Bit_Chip", Color.Hex("#fff3dc"), 5, 0.22f, 3) }),
        Effect("Burst_Star", 0.7f, static () => new() { Flash("Puff", Light, 1.6f, 0.3f).Glowing(), Ring(Gold, 1.7f, 0.4f), Spray("Bit_Star", Gold, 9, 0.28f, 4, seconds: 0.6f) }),
        Effect("Burst_Rock", 0.8f, static () => new() { Ring(Dust, 2, 0.4f), Spray("Bit_Chip", White, 12, 0.42f, 5, seconds: 0.7f), Spray("Bit_Dust", Dust, 8, 0.7f, 2, gravity: 0, seconds: 0.7f) }),
    ];

    /// <summary>
    /// The white flash is smaller and ends after 0.14 seconds, before the coloured one at 0.2 and
    /// the ring at 0.26, so the flare goes from white to its colour and then leaves the bits alone.
    /// The turn of 14 keeps the two flashes from lining up. The bits are made inside the factory,
    /// so that each object gets parts of its own.
    /// </summary>
    static Template Hit(string name, Color color, Func<SceneObject> bits) => Effect(name, 0.6f, () => new()
    {
        Flash("Bit_Bang", color, 1.3f, 0.2f, turn: 14),
        Flash("Bit_Bang", White, 0.75f, 0.14f),
        Ring(color, 1.4f, 0.26f),
        bits(),
    });

    /// <summary>
    /// Brings a stone up from y -0.75 to -0.42 in 0.16 seconds, a little past its place and back
    /// because of OutBack. Closing(-0.75f, -0.42f) also moves it 0.33 to the right, and Closing(0,
    /// 0) lifts it straight up. The clip sets the position, so its last key and not the one given
    /// to Picture decides where the stone rests. It has faded by 0.65 seconds, just before
    /// Hit_Harden ends at 0.7.
    /// </summary>
    static Clip Closing(float fromX, float toX) => new Clip("Close").Ease(Ease.OutBack).Position((0, fromX, -0.75f), (0.16f, toX, -0.42f)).Alpha((0, 1), (0.45f, 1), (0.65f, 0));
}
