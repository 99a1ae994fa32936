/// <summary>Draws from the engine's random numbers. Integer ranges include their upper end, except where the name ends in Ex.</summary>
public static class Rands
{
    static RandomSource Source => RandomSource.Global;

    public static void SetSeed(int seed) => Source.Seed((ulong)seed);

    public static float GetValue() => Source.Value;

    public static int Range(int min, int max) => min == max ? min : Source.Range(min, max + 1);
    public static int RangeEx(int min, int max) => Source.Range(min, max);
    public static float Range(float min, float max) => Source.Range(min, max);
    public static float Range(Vector2 range) => Source.Range(range.X, range.Y);

    /// <summary>A chance in whole percent.</summary>
    public static bool Percent(int trueWeight) => trueWeight >= Range(1, 100);
    public static bool PercentF(float trueWeight) => Range(0f, 100f) < trueWeight;

    /// <summary>Another number than the last one, if the range has any other.</summary>
    public static int UniqueRange(int min, int max, ref int lastVal) => UniqueRangeEx(min, max + 1, ref lastVal);

    public static int UniqueRangeEx(int min, int max, ref int lastVal)
    {
        if (lastVal < min || lastVal >= max || max - min < 2) return lastVal = RangeEx(min, max);
        // One number fewer: those from the last one on move up by one.
        var draw = RangeEx(min, max - 1);
        return lastVal = draw < lastVal ? draw : draw + 1;
    }

    public static int GetRandDirX() => RangeEx(0, 2) == 1 ? -1 : 1;
    public static bool GetRandBool() => RangeEx(0, 2) == 0;

    /// <summary>An index, each as likely as its weight says; -1 when all weigh nothing.</summary>
    public static int WeightedRandomIdx(IReadOnlyList<int> weights)
    {
        var sum = 0;
        foreach (var weight in weights) sum += weight;
        var draw = Range(1, sum);
        var reached = 0;
        for (var i = 0; i < weights.Count; i++)
        {
            reached += weights[i];
            if (reached >= draw) return i;
        }
        return -1;
    }

    public static T WeightedRandomItem<T>(IReadOnlyList<T> list, IReadOnlyList<int> weights) => list[WeightedRandomIdx(weights)];

    public static T PickOne<T>(T[] array) => array[RangeEx(0, array.Length)];

    /// <summary>The keys say up to which draw a value is picked.</summary>
    public static T Weighted<T>(SortedList<int, T> list)
    {
        var draw = Range(0, list.Keys[^1]);
        foreach (var (reachesTo, value) in list)
            if (reachesTo >= draw) return value;
        return default;
    }
}
