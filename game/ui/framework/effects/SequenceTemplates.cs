using Vantor;

/// <summary>The icons that fly across the picture. They lie on the canvas, but the heights of their curves are those of the world.</summary>
public static class SequenceTemplates
{
    public const string Currency = "Sequence_Currency", Key = "Sequence_Key";

    public static IEnumerable<Template> All =>
    [
        // Also while the game stands still.
        Icon(Currency, 46, static () => new SequenceMoveCurveEx { duration = 0.7f, curvrature = 1.2f, ease = EaseType.InOutQuad, ignoreTimeScale = true }),
        Icon(Key, 64, static () => new SequenceMoveCurveEx { duration = 0.5f, curvrature = 1.4f, isRandomCurveDirection = false, ease = EaseType.InOutSine }),
    ];

    static Template Icon(string name, float size, Func<SequenceEx> flight) => new(name, () => new SceneObject(name, Place.Center(size, size))
    {
        new SequenceObject(),
        new SequencerEx(),
        flight(),
        new SpriteRenderer { Size = new Vector2(size) },
    });
}
