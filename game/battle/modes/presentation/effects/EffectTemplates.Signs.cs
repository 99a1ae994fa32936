using static EffectParts;

public static partial class EffectTemplates
{
    /// <summary>What has happened to somebody, for better or worse.</summary>
    static IEnumerable<Template> Signs =>
    [
        Effect("Effect_Heal", 0.9f, static () => new() { Rise("Bit_Cross", Good, 0.22f, 9, 0.9f, 0.9f, 0.7f).Once(), Flash("Puff", Good.WithAlpha(0.5f), 1.5f, 0.4f) }),
        Effect("Effect_LevelUp", 1.2f, static () => new() { Ring(Gold, 2, 0.5f), Rise("Bit_Arrow", Gold, 0.3f, 14, 1, 1.8f, 0.8f).Once(), Rise("Spark", White, 0.3f, 16, 1.1f, 2.2f, 0.9f).Once() }),
        Effect("Effect_Upgrade", 1.2f, static () => new() { Flash("Puff", Light, 2.4f, 0.5f).Glowing(), Ring(White, 2.2f, 0.5f), Spray("Bit_Star", Gold, 12, 0.3f, 4, gravity: 3, seconds: 0.9f) }),
        Effect("Effect_CrePercent_Low", 1.4f, static () => Popping("Sign_Low", 1.7f, 1.4f)),
        Effect("Effect_CrePercent_Medium", 1.4f, static () => Popping("Sign_Medium", 1.7f, 1.4f)),
        Effect("Effect_Spawn", 0.7f, static () => new() { GroundRing(White.WithAlpha(0.8f), 1.5f, 0.35f), Spray("Bit_Dust", White, 9, 0.5f, 1.6f, gravity: 0, seconds: 0.55f) }),
        Effect("Effect_Summon", 1, static () => new() { GroundRing(Venom, 2, 0.45f), Rise("Spark", Dream, 0.34f, 22, 1.1f, 2, 0.7f).Once(), Spray("Bit_Dust", Dream, 8, 0.5f, 1.4f, gravity: 0, seconds: 0.6f) }),
        Effect("Effect_Exclamation", 1.2f, static () => Popping("Sign_Exclamation", 0.5f, 1.2f)),
        Effect("Effect_RareCreature", 1.6f, static () => new() { Popping("Sign_Gem", 0.5f, 1.6f), Spray("Spark", Venom, 8, 0.26f, 2, gravity: 0, seconds: 0.7f) }),
        Effect("Effect_NewCreature", 1.6f, static () => Popping("Sign_New", 0.5f, 1.6f)),
        Effect("Fx_ElementalShieldBreak", 0.7f, static () => new() { Ring(White, 2.1f, 0.35f), Spray("Bit_Facet", Frost, 12, 0.36f, 4, seconds: 0.65f) }),
        Effect("Fx_ElementalShieldHit", 0.4f, static () => new() { Flash("Sign_Bubble", Frost, 1.7f, 0.3f) }),
        Effect("Fx_ElementalShieldWeak", 0.5f, static () => new() { Flash("Sign_Bubble", Bad, 1.7f, 0.35f), Spray("Bit_Facet", Bad, 4, 0.26f) }),
        Effect("Fx_HitbackBreak", 0.6f, static () => new() { Flash("Bit_Bang", Gold, 1.9f, 0.25f), Spray("Bit_Chip", Gold, 8, 0.3f, 4) }),
        Effect("HitEffect_Common_BuffApply", 0.8f, static () => new() { GroundRing(Good, 1.5f, 0.4f), Rise("Spark", Good, 0.26f, 14, 1, 1.6f, 0.6f).Once() }),
        Effect("HitEffect_Common_DebuffApply", 0.8f, static () => new() { GroundRing(Bad, 1.5f, 0.4f), Rise("Bit_Bubble", Bad, 0.2f, 12, 1, 1.1f, 0.6f).Once() }),
        Effect("Effect_Common_SkillActivation", 0.8f, static () => new() { Flash("Puff", Gold, 2.8f, 0.4f).Behind(), Ring(Gold, 2.4f, 0.45f), Rise("Spark", White, 0.3f, 20, 1.3f, 2.4f, 0.6f).Once() }),
    ];

    /// <summary>Jumps out above somebody, stays to be seen and is gone.</summary>
    static SceneObject Popping(string sprite, float height, float seconds) => Picture(sprite, 1, 0, height).Moving(new Clip("Pop")
        .Ease(Ease.OutBack).Scale((0, 0.1f), (0.25f, 1))
        .Ease(Ease.Linear).Alpha((0, 1), (seconds - 0.25f, 1), (seconds, 0)));
}
