namespace Tests;

public class LimiterTests
{
    const int Rate = 48000, Block = 480;

    /// <summary>Three hits meet in a fight: a tone of 0.6 all the time, and two more with it for a tenth of a second.</summary>
    [Fact]
    public void ManySoundsAtOnceAreSofterInsteadOfCutOff()
    {
        var limiter = new Limiter();
        var samples = new float[Rate * 2];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = 0.6f * MathF.Sin(i / 2 * 440f / Rate * MathF.Tau) * (i / 2 is >= Rate / 2 and < Rate * 6 / 10 ? 3 : 1);
        for (var i = 0; i < samples.Length; i += Block * 2) limiter.Pass(samples.AsSpan(i, Block * 2));

        Assert.Equal(0.6f, Loudest(0.1f, 0.49f), 0.001f);
        Assert.InRange(Loudest(0.49f, 0.62f), 0.9f, 1);
        Assert.Equal(0.6f, Loudest(0.85f, 1), 0.005f);

        float Loudest(float from, float to) => samples[((int)(from * Rate) * 2)..((int)(to * Rate) * 2)].Max(MathF.Abs);
    }
}
