namespace Engine;

/// <summary>A repeatable stream of random numbers.</summary>
public sealed class RandomSource(ulong seed)
{
    /// <summary>What the rules of the game mean by the platform's random numbers.</summary>
    public static RandomSource Global { get; } = new((ulong)Environment.TickCount64);

    /// <summary>For looks alone, so that a prettier effect never changes what happens.</summary>
    public static RandomSource Looks { get; } = new(1);

    ulong state = seed;

    public void Seed(ulong value) => state = value;

    public ulong Next()
    {
        var z = state += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }

    /// <summary>From 0 to 1, both possible.</summary>
    public float Value => (Next() >> 40) / (float)((1 << 24) - 1);

    /// <summary>From min to max, both possible.</summary>
    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>From min up to but without max; min when there is nothing between.</summary>
    public int Range(int min, int max) => max <= min ? min : (int)(min + (long)(Next() % (ulong)((long)max - min)));

    public Vector2 InsideUnitCircle
    {
        get
        {
            var angle = Value * MathF.Tau;
            var radius = MathF.Sqrt(Value);
            return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
        }
    }

    public Vector3 InsideUnitSphere
    {
        get
        {
            while (true)
            {
                var point = new Vector3(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
                if (point.LengthSquared() <= 1) return point;
            }
        }
    }
}
