/// <summary>The random numbers that the rules of the game draw: rewards, battle chances, places, shuffles.</summary>
public static partial class UtilRandom
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    static R.Random s_Random;

    /// <summary>Once at the start; before that every draw fails.</summary>
    public static void Initialize() => s_Random = new R.Random(Environment.TickCount);

    /// <summary>Setting it repeats the same draws.</summary>
    public static int Seed
    {
        get => s_Random.Seed;
        set => s_Random.Seed = value;
    }

    public static int Range(int minInclusive, int maxExclusive) => s_Random.Range(minInclusive, maxExclusive);
    public static float Range(float minInclusive, float maxInclusive) => s_Random.Range(minInclusive, maxInclusive);

    public static float Value => s_Random.NextFloat();
    public static int NegativeOneOrPositiveOne => Range(0, 2) * 2 - 1;
    public static bool TrueOrFalse => Range(0, 2) == 1;

    /// <summary>Whether something of this probability happens.</summary>
    public static bool Exam(double prob) => s_Random.NextDouble() <= prob;

    /// <summary>So many different numbers, or null when the range has fewer.</summary>
    public static int[] Ranges(int count, int minInclusive, int maxExclusive)
    {
        if (maxExclusive - minInclusive < count) return null;
        var all = new int[maxExclusive - minInclusive];
        for (var i = 0; i < all.Length; i++) all[i] = minInclusive + i;
        Shuffle(all, count);
        return all[..count];
    }

    /// <summary>An index, each as likely as its weight says.</summary>
    public static int Range(IReadOnlyList<float> weights) => Range((IEnumerable<float>)weights);

    public static int Range(IEnumerable<float> weights)
    {
        var sum = 0f;
        foreach (var weight in weights) sum += weight;
        var draw = sum * s_Random.NextFloat();
        var index = 0;
        foreach (var weight in weights)
        {
            if (draw < weight) return index;
            draw -= weight;
            index++;
        }
        return index - 1;
    }

    public static int Range(IReadOnlyList<int> weights)
    {
        var total = 0;
        foreach (var weight in weights) total += weight;
        var draw = s_Random.Next(total);
        var reached = 0;
        for (var i = 0; i < weights.Count; i++)
        {
            reached += weights[i];
            if (draw < reached) return i;
        }
        return weights.Count - 1;
    }

    public static T Range<T>(IReadOnlyList<T> returns) => returns[Range(0, returns.Count)];
    public static T Range<T>(IReadOnlyList<T> returns, IReadOnlyList<float> weight) => returns[Range(weight)];

    public static void Shuffle<T>(T[] arr) => Shuffle(arr, arr.Length - 1);
    public static void Shuffle<T>(List<T> arr) => Shuffle(arr, arr.Count - 1);

    public static T[] CopyAndShuffle<T>(T[] array)
    {
        var copy = (T[])array.Clone();
        Shuffle(copy);
        return copy;
    }

    /// <summary>A text of letters and digits.</summary>
    public static string Random(int length)
    {
        var text = new char[length];
        for (var i = 0; i < length; i++) text[i] = Letters[Range(0, Letters.Length)];
        return new string(text);
    }

    /// <summary>Draws the first places one after the other out of all that are left.</summary>
    static void Shuffle<T>(IList<T> list, int places)
    {
        for (var i = 0; i < places; i++)
        {
            var j = Range(i, list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
