/// <summary>Dates and spans from fractions, rounded to the millisecond, halves away from zero.</summary>
static class WholeMilliseconds
{
    static readonly double Longest = (DateTime.MaxValue - DateTime.MinValue).TotalMilliseconds;

    public static DateTime AddWholeMilliseconds(this DateTime date, double milliseconds) => date + Span(milliseconds);

    public static TimeSpan FromSeconds(double seconds) => Span(seconds * 1000);

    static TimeSpan Span(double milliseconds)
    {
        // Written as a negated comparison because NaN compares false with everything and so is
        // refused here too, like the infinities.
        if (!(Math.Abs(milliseconds) <= Longest))
            throw new ArgumentOutOfRangeException(nameof(milliseconds), milliseconds, "No calendar is that long.");
        // Rounding comes before the scaling to ticks: 1.5 gives 2 ms, -1.5 gives -2. The check
        // above keeps the product within a long.
        return new TimeSpan((long)Math.Round(milliseconds, MidpointRounding.AwayFromZero) * TimeSpan.TicksPerMillisecond);
    }
}
