/// <summary>Of numbers that can't be compared, the second one is answered.</summary>
public static class Rmath
{
    public static float Exp(float pow) => MathF.Exp(pow);

    public static float Max(float a, float b) => a > b ? a : b;
    public static long Max(long a, long b) => a > b ? a : b;

    public static float Min(float a, float b) => a < b ? a : b;
    public static long Min(long a, long b) => a < b ? a : b;
}
