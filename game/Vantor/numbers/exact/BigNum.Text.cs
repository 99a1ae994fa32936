/*
 * Writes a number as general text, in plain digits or with an exponent. ToString() takes the pair
 * as it stands and the invariant culture, while the overload with a provider normalizes first and
 * uses the provider's signs. Both choose the notation and leave the writing to Write.
 */
using System.Globalization;

namespace KOL.Base;

public partial struct BigNum : IFormattable
{
    /// <summary>The same text in every culture, with the mantissa's trailing zeros.</summary>
    public readonly override string ToString()
    {
        bool isPlain = Exponent is >= -10 and <= 10;
        return Write(this, isPlain, CultureInfo.InvariantCulture.NumberFormat);
    }

    public readonly string ToString(IFormatProvider provider)
    {
        BigNum value = Normalize(this);
        // Length, unlike the exponent, doesn't depend on trailing zeros: 12345678901 has 11 digits
        // and stays plain, 123456789012 becomes 1.23456789012E+11.
        return Write(value, value.Length is >= -9 and <= 11, NumberFormatInfo.GetInstance(provider));
    }

    static string Write(BigNum value, bool isPlain, NumberFormatInfo format)
    {
        if (value.IsZero())
            return "0";
        string sign = value.IsNegative() ? format.NegativeSign : "";
        string point = format.NumberDecimalSeparator;
        if (isPlain)
        {
            var (whole, decimals) = value.Split();
            return sign + whole + (decimals == "" ? "" : point) + decimals;
        }
        string digits = value.Digits;
        int exponent = value.Length - 1;
        return $"{sign}{digits[0]}{(digits.Length > 1 ? point : "")}{digits[1..]}E{(exponent >= 0 ? "+" : "")}{exponent.ToString(format)}";
    }

    /// <summary>
    /// Without a sign, and as ulong, so that long.MinValue has digits too.
    /// </summary>
    readonly string Digits => Magnitude(Mantissa).ToString(CultureInfo.InvariantCulture);

    // The digits before and after the decimal point.
    readonly (string whole, string decimals) Split()
    {
        string digits = Digits;
        if (Exponent >= 0)
            return (digits + new string('0', Exponent), "");
        // Leaves at least one digit before the point: 5 × 10^-2 is padded to "005" and split into
        // "0" and "05".
        digits = digits.PadLeft(1 - Exponent, '0');
        return (digits[..^-Exponent], digits[^-Exponent..]);
    }
}
