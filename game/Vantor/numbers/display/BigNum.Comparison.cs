/*
 * Orders amounts by sign, then unit, then value, which works because reading v or u normalizes the
 * number first. The other comparisons build on the less-than operator, which is exact, and on
 * Equals, which allows for rounding.
 */
namespace Vantor;

public partial struct BigNum
{
    /// <summary>
    /// Applies to the value inside its unit, so at unit 1 it stands for 0.01 of the whole number.
    /// </summary>
    const double Tolerance = 0.00001;

    public static bool operator ==(BigNum a, BigNum b) => a.Equals(b);
    public static bool operator !=(BigNum a, BigNum b) => !a.Equals(b);
    public static bool operator >(BigNum a, BigNum b) => b < a;
    public static bool operator >=(BigNum a, BigNum b) => a > b || a.Equals(b);
    public static bool operator <=(BigNum a, BigNum b) => a < b || a.Equals(b);

    public static bool operator <(BigNum a, BigNum b)
    {
        if (a.v < 0 != b.v < 0)
            return a.v < 0;
        // Among negative numbers the larger unit is the smaller number: -1b is below -1a.
        if (a.u != b.u)
            return a.v < 0 ? a.u > b.u : a.u < b.u;
        return a.v < b.v;
    }

    public bool Equals(BigNum other) => BigNumEx.Approximately(v, other.v, Tolerance) && u == other.u;
    public override bool Equals(object obj) => obj is BigNum other && Equals(other);
    public override int GetHashCode() => unchecked(8993 + 23 * v.GetHashCode() + (int)u);
    public int CompareTo(BigNum other) => this < other ? -1 : this > other ? 1 : 0;
}
