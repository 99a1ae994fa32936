namespace Tools.Sounds;

/// <summary>A tone of an instrument.</summary>
/// <param name="Fades">Seconds after which it has become quiet; a struck tone fades from the start, a held one after its end.</param>
/// <param name="Rises">Seconds until it is loud.</param>
/// <param name="Wave">The sample at a place of the wave, counted in turns, so many seconds after the start.</param>
sealed record Voice(bool IsHeld, float Rises, float Fades, Func<float, float, float> Wave)
{
    public static readonly IReadOnlyDictionary<string, Voice> All = new Dictionary<string, Voice>
    {
        ["bell"] = new(false, 0.002f, 1.4f, static (x, t) => Sine(x) + 0.35f * Sine(x * 2) * Gone(t, 0.5f) + 0.2f * Sine(x * 5.4f) * Gone(t, 0.12f)),
        ["pluck"] = new(false, 0.002f, 0.7f, static (x, t) => Sine(x) + 0.45f * Sine(x * 2) * Gone(t, 0.3f) + 0.25f * Sine(x * 3) * Gone(t, 0.15f)),
        ["wood"] = new(false, 0.001f, 0.18f, static (x, t) => Sine(x) + 0.5f * Sine(x * 4) * Gone(t, 0.05f)),
        ["tick"] = new(false, 0.001f, 0.12f, static (x, t) => Sine(x) + 0.5f * Sine(x * 4) * Gone(t, 0.04f)),
        ["bass"] = new(false, 0.005f, 1.1f, static (x, t) => Sine(x) + 0.3f * Sine(x * 2) * Gone(t, 0.4f)),
        ["flute"] = new(true, 0.05f, 0.12f, static (x, t) => Sine(x + 0.02f * Sine(t * 5)) + 0.15f * Sine(x * 2)),
        ["pad"] = new(true, 0.35f, 0.9f, static (x, t) => 0.5f * (Sine(x) + Sine(x * 1.004f)) + 0.2f * Sine(x * 2)),
        ["brass"] = new(true, 0.03f, 0.1f, static (x, t) => Sine(x) + 0.5f * Sine(x * 2) + 0.35f * Sine(x * 3) + 0.2f * Sine(x * 4)),
        ["drum"] = new(false, 0.001f, 0.3f, static (x, t) => Sine(x + 1.2f * (1 - Gone(t, 0.08f)))),
        ["air"] = new(true, 0.06f, 0.2f, static (x, t) => Noise(x)),
        ["dust"] = new(false, 0.001f, 0.12f, static (x, t) => Noise(x)),
    };

    /// <summary>How loud it is at a time.</summary>
    public float Loudness(float time, float length) =>
        MathF.Min(1, time / Rises) * (IsHeld ? Math.Clamp((length + Fades - time) / Fades, 0, 1) : Gone(time, Fades));

    public float Lasts(float length) => IsHeld ? length + Fades : Fades * 1.5f;

    static float Sine(float turns) => MathF.Sin(turns * MathF.Tau);

    static float Gone(float time, float after) => MathF.Exp(-time * 4.6f / after);

    /// <summary>Hisses at about its pitch: a line through heights that are drawn by lot, four in each turn.</summary>
    static float Noise(float turns)
    {
        var place = turns * 4;
        var whole = MathF.Floor(place);
        return float.Lerp(Height((int)whole), Height((int)whole + 1), place - whole);
    }

    static float Height(int at)
    {
        var bits = (uint)at * 2654435761u;
        bits = (bits ^ bits >> 15) * 2246822519u;
        return (bits >> 8) / 8388608f - 1;
    }
}
