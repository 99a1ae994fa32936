namespace Engine;

/// <summary>Keeps the sum of all sounds within what a device can play: when it gets too loud, everything is softer for a moment.</summary>
/// <remarks>Without it the tops of the waves are cut off, and many hits at once crackle. Times are counted in samples of one side, usually 48000 in a second.</remarks>
public sealed class Limiter
{
    /// <summary>What a device can play is 1. The rest is for what is not softened in time.</summary>
    const float Loudest = 0.95f;

    /// <summary>The sound waits for so long, so that it is softer before its peak comes.</summary>
    const int Ahead = 256;

    const float Softens = 5f / Ahead, Recovers = 1 - 1f / 10000;

    readonly float[] waiting = new float[Ahead * 2];
    int at;
    float peak = Loudest, volume = 1;

    /// <param name="samples">Left and right by turns.</param>
    public void Pass(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i += 2)
        {
            var (left, right) = (samples[i], samples[i + 1]);
            peak = MathF.Max(MathF.Max(Loudest, peak * Recovers), MathF.Max(MathF.Abs(left), MathF.Abs(right)));
            volume += (Loudest / peak - volume) * Softens;
            (samples[i], samples[i + 1]) = (waiting[at] * volume, waiting[at + 1] * volume);
            (waiting[at], waiting[at + 1]) = (left, right);
            at = (at + 2) % waiting.Length;
        }
    }
}
