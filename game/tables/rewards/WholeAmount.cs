/// <summary>Amounts are whole; what is behind the point is dropped.</summary>
static class WholeAmount
{
    public static int Of(float value) => float.IsPositiveInfinity(value) ? int.MinValue : (int)value;
}
