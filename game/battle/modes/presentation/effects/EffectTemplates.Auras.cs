/*
 * Builds the looks of lasting buffs from pictures, circling drawings and particles. Every entry
 * goes through Lasting, which turns autoKill off and fixedScale on, so an aura stays until it is
 * despawned and keeps its size when its creature is scaled. Offsets are relative to the transform
 * that the aura hangs on, and most pictures sit to one side of it. Sinking and Falling reuse Rise
 * and change only what makes the particles go down.
 */
using static EffectParts;

public static partial class EffectTemplates
{
    /// <summary>What the buff pool holds: each sits on its creature for as long as the buff lasts. Right above the head is the health bar.</summary>
    public static IEnumerable<Template> Auras =>
    [
        Lasting("Aura_Up", static () => new() { Rise("Bit_Arrow", Color.Hex("#ffb84a"), 0.2f, 4, 1, 0.9f, 0.9f) }),
        Lasting("Aura_Wind", static () => new() { Circle("Bit_Curl", Air, 3, 0.24f, 1.25f, 1.3f) }),
        Lasting("Aura_Shield", static () => Picture("Sign_Bubble", 1.05f).Breathing()),
        Lasting("Aura_Clover", static () => new() { Picture("Sign_Clover", 0.42f, -0.5f, -0.04f).Breathing(), Picture("Sign_Clover", 0.5f, 0.46f, -0.12f).Breathing(1.5f), Picture("Sign_Clover", 0.36f, 0.05f, -0.22f).Breathing(1), Rise("Spark", Leaf, 0.16f, 2) }),
        Lasting("Aura_Protect", static () => Picture("Sign_Shield", 0.5f, -0.52f, -0.2f).Breathing()),
        Lasting("Aura_Umbrella", static () => Picture("Sign_Umbrella", 0.55f, -0.52f, -0.2f).Breathing()),
        Lasting("Aura_Reflect", static () => new() { Circle("Bit_Facet", Color.Hex("#bff0ff"), 4, 0.3f, 1.3f, 0.35f) }),
        Lasting("Aura_Dawn", static () => new() { Picture("Sign_Sun", 0.5f, -0.5f, -0.05f).Breathing(), new SceneObject { Rise("Spark", Light, 0.2f, 3, 0.5f) }.At(-0.5f, 0) }),
        Lasting("Aura_Moon", static () => new() { Picture("Sign_Moon", 0.5f, -0.5f, -0.05f).Breathing(2), new SceneObject { Rise("Spark", Light, 0.2f, 2, 0.5f) }.At(-0.5f, 0) }),
        Lasting("Aura_Wet", static () => new() { Falling("Bit_Drop", White, 0.16f, 5) }),
        Lasting("Aura_Burn", static () => new() { Rise("Bit_Flame", White, 0.3f, 7, 0.8f, 0.7f, 0.6f) }),
        Lasting("Aura_Poison", static () => new() { Rise("Bit_Bubble", Venom, 0.2f, 5, 0.9f, 0.6f, 0.9f) }),
        Lasting("Aura_Stars", static () => new SceneObject { Circle("Sign_Star", White, 3, 0.26f, 0.95f, 0.7f) }.At(0, -0.12f)),
        Lasting("Aura_Sleep", static () => new() { Picture("Sign_Sleep", 0.5f, 0.55f, -0.1f).Breathing(2), new SceneObject { Rise("Bit_Z", Dream, 0.2f, 1.4f, 0.2f, 0.5f, 1.2f) }.At(0.75f, 0.1f) }),
        Lasting("Aura_Down", static () => new() { new SceneObject { Sinking("Bit_Arrow", Color.Hex("#b79ae0"), 0.2f, 4) }.At(0, 0.8f) }),
        Lasting("Aura_Root", static () => Picture("Sign_Roots", 0.85f, 0, -0.04f)),
        Lasting("Aura_Silence", static () => Picture("Sign_Hush", 0.5f, 0.55f, -0.1f).Breathing()),
        Lasting("Aura_Blind", static () => Picture("Sign_Scribble", 0.7f, 0.18f, -0.28f).Breathing(3)),
        Lasting("Aura_Feathers", static () => new SceneObject { Falling("Shot_Feather", White, 0.34f, 5) }.At(0, -0.1f)),
        Lasting("Aura_Anger", static () => Picture("Sign_Anger", 0.5f, 0.42f, -0.22f).Breathing(0.5f)),
        Lasting("Aura_Foam", static () => new() { Rise("Bit_Bubble", Color.Hex("#e6f7ff"), 0.3f, 9, 1.3f, 0.9f, 1.1f) }),
        Lasting("Aura_Confused", static () => Picture("Sign_Spiral", 0.55f, 0.5f, -0.15f).Turning(1.6f)),
    ];

    /// <summary>
    /// Rise upside down, for arrows that point and move downwards. A particle goes at most about
    /// 0.9 * 0.9 = 0.81 units, which is why Aura_Down lifts the source by 0.8: the arrows end near
    /// the height of its origin.
    /// </summary>
    static ParticleRenderer Sinking(string sprite, Color color, float size, float rate)
    {
        var part = Rise(sprite, color, size, rate, 1, 0.9f, 0.9f);
        // The 82 to 98 degrees of Rise, turned by 180.
        part.Direction = (262, 278);
        // Direction does not turn the drawing, so the arrow has to be turned over as well.
        part.Turn = 180;
        return part;
    }

    /// <summary>
    /// Lets gravity do the work: particles start upwards at no more than 0.1, as Rise aims them,
    /// and are soon pulled down. One that lives the full 0.6 seconds ends about 0.1 * 0.6 - 3.5 *
    /// 0.36 / 2 = -0.57 from its start. A higher speed here would make them visibly hop first.
    /// </summary>
    static ParticleRenderer Falling(string sprite, Color color, float size, float rate)
    {
        var part = Rise(sprite, color, size, rate, 0.8f, 0.1f, 0.6f);
        part.Gravity = new Vector2(0, -3.5f);
        return part;
    }
}
