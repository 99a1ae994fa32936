namespace KOL.Base;

/// <summary>The only chance in commands. Device and server draw the same numbers from the same seed, so every step here is exact.</summary>
public partial class KolRandom
{
    const ulong POSITIVE_MASK = long.MaxValue;

    public ulong Seed { get; set; }

    /// <summary>How many numbers were drawn.</summary>
    public int GenerateCount { get; set; }

    /// <param name="offset">So many numbers of the seed are used up already.</param>
    public KolRandom(long seed, int offset = 0)
    {
        Seed = Math.Max((ulong)seed, 1);
        for (var i = 0; i < offset; i++) Seed = GenerateSeed(Seed);
    }

    public static ulong GenerateSeed(ulong seed)
    {
        seed = Math.Max(seed, 1);
        seed ^= seed << 13;
        seed ^= seed >> 7;
        return seed ^ seed << 17;
    }

    /// <summary>A seed that nobody knew before.</summary>
    public static long GenerateNewRandomSeed() => System.Random.Shared.NextInt64();

    public ulong GetRandomNum()
    {
        GenerateCount++;
        return Seed = GenerateSeed(Seed);
    }

    public long Random() => (long)GetRandomNum();

    /// <summary>From 0 to 1.</summary>
    public BigNum GetRandomBigNum() => new(Fraction());

    public bool RandomBool(double trueProbability) => trueProbability > 0 && (trueProbability >= 1 || Fraction() < trueProbability);

    double Fraction() => Math.ScaleB((long)(GetRandomNum() & POSITIVE_MASK), -63);
}
