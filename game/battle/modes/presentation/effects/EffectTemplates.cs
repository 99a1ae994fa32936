using static EffectParts;

/// <summary>All visual effects by name. A new one is a few lines: its name, how many seconds it lasts, and its parts.</summary>
public static partial class EffectTemplates
{
    /// <summary>What the effect pool holds. Most go back there by themselves.</summary>
    public static IEnumerable<Template> All => [.. Hits, .. Bursts, .. Signs, IceShield, Lightning];

    static Template Effect(string name, float seconds, Func<SceneObject> look) =>
        new(name, () => new SceneObject(name) { new EffectObject { lifeTime = seconds }, look() });

    /// <summary>Stays until somebody takes it back, as large as it is here and never mirrored.</summary>
    static Template Lasting(string name, Func<SceneObject> look) =>
        new(name, () => new SceneObject(name) { new EffectObject { autoKill = false, fixedScale = true }, look() });

    /// <summary>There as long as a creature has charges left.</summary>
    static Template IceShield => Lasting("Effect_Iceshield", static () => new()
    {
        Circle("Bit_Facet", Frost, 4, 0.36f, 1.5f),
        Rise("Bit_Snow", White, 0.16f, 4),
    });

    static Template Lightning => new("Effect_ChainLightning", static () => new SceneObject
    {
        new LightningEffect { division = 5, randomX = 0.2f, randomY = 0.3f },
        new LineRenderer { StartWidth = 0.2f, EndWidth = 0.16f, StartColor = Volt, EndColor = Color.Hex("#fffbe0"), Round = true, SortingLayer = "Effect" },
    });
}
