namespace R;

/// <summary>Random numbers from a seed that can be read back.</summary>
public class Random
{
    System.Random m_Random;
    int m_Seed;

    public Random(int seed) => Initialize(seed);

    /// <summary>Setting it starts the numbers anew.</summary>
    public int Seed
    {
        get => m_Seed;
        set => Initialize(value);
    }

    public void Initialize(int seed)
    {
        m_Seed = seed;
        m_Random = new System.Random(seed);
    }

    public int Next() => m_Random.Next();

    /// <summary>From 0 up to but without the limit.</summary>
    public int Next(int maxValue) => m_Random.Next(maxValue);
    public int Next(int minValue, int maxValue) => m_Random.Next(minValue, maxValue);
    public int Range(int minInclusive, int maxExclusive) => m_Random.Next(minInclusive, maxExclusive);

    public double NextDouble() => m_Random.NextDouble();
    public float NextFloat() => (float)m_Random.NextDouble();
    public float Range(float minInclusive, float maxInclusive) => (float)(m_Random.NextDouble() * (maxInclusive - minInclusive) + minInclusive);
}
