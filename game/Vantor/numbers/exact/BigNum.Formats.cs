/*
 * Formats a number by a letter and an optional precision. ToString reads both and picks the
 * method; fixed-point, currency and percent text share Fix, which rounds and splits the number,
 * while scientific text takes its digits directly. An empty format or an unknown letter gives the
 * general text of ToString(provider).
 */
using System.Globalization;

namespace KOL.Base;

public partial struct BigNum
{
    public readonly string ToString(string format) => ToString(format, null);

    /// <summary>Formats C, E, F and P with an optional precision, as in "F2".</summary>
    public readonly string ToString(string format, IFormatProvider provider)
    {
        if (string.IsNullOrEmpty(format))
            return ToString(provider);
        NumberFormatInfo numberFormat = NumberFormatInfo.GetInstance(provider);
        // "F" alone, "Fx" and "F-1" have no usable precision and take the default of their letter.
        bool hasPrecision = int.TryParse(format.AsSpan(1), CultureInfo.InvariantCulture, out int precision) && precision >= 0;
        return char.ToUpperInvariant(format[0]) switch
        {
            'C' => ToCurrencyString(hasPrecision ? precision : 2, numberFormat),
            'E' => ToScientificString(hasPrecision ? precision : 6, numberFormat),
            'F' => ToFixedPointString(hasPrecision ? precision : 2, numberFormat),
            'P' => ToPercentString(hasPrecision ? precision : 2, numberFormat),
            _ => ToString(provider),
        };
    }

    public readonly string ToFixedPointString(int precision, NumberFormatInfo numberFormat)
    {
        var (sign, number) = Fix(precision, numberFormat, numberFormat.NumberDecimalSeparator);
        return sign + number;
    }

    /// <summary>
    /// The precision counts decimals of the percentage: 0.1234 with precision 1 is 12.34, written
    /// as 12.3%.
    /// </summary>
    public readonly string ToPercentString(int precision, NumberFormatInfo numberFormat) =>
        (this * Hundred).ToFixedPointString(precision, numberFormat) + numberFormat.PercentSymbol;

    public readonly string ToCurrencyString(int precision, NumberFormatInfo numberFormat)
    {
        var (sign, number) = Fix(precision, numberFormat, numberFormat.CurrencyDecimalSeparator);
        string symbol = numberFormat.CurrencySymbol;
        // The switch binds tighter than the plus, so the sign stands before symbol and number, as
        // in -$1.50. The culture's negative currency pattern isn't consulted.
        return sign + numberFormat.CurrencyPositivePattern switch
        {
            0 => symbol + number,
            1 => number + symbol,
            2 => $"{symbol} {number}",
            _ => $"{number} {symbol}",
        };
    }

    /// <summary>Rounds to one decimal more than the precision, then cuts the digits.</summary>
    public readonly string ToScientificString(int precision, NumberFormatInfo numberFormat)
    {
        string point = numberFormat.NumberDecimalSeparator;
        if (IsZero())
            return $"0{point}{new string('0', precision)}E+00";

        BigNum rounded = Round(this, precision + 1);
        // Length counts the digits before the point, so one less is the power of the first digit:
        // 1234 has length 4 and becomes 1.23E+03 at precision 2.
        int exponent = (rounded.IsZero() ? this : rounded).Length - 1;
        // The padding makes sure that the slice below finds enough digits: 5 at precision 2
        // becomes 500, then 5.00E+00.
        string digits = rounded.Digits.PadRight(precision + 1, '0');
        string sign = IsNegative() ? numberFormat.NegativeSign : "";
        return $"{sign}{digits[0]}{point}{digits[1..(precision + 1)]}E{(exponent < 0 ? '-' : '+')}{Math.Abs(exponent):D2}";
    }

    readonly (string sign, string number) Fix(int precision, NumberFormatInfo numberFormat, string point)
    {
        BigNum rounded = Round(this, precision);
        var (whole, decimals) = rounded.Split();
        // Taken from the rounded number, so that -0.001 at precision 2 is 0.00 without a minus.
        string sign = rounded.IsNegative() ? numberFormat.NegativeSign : "";
        // Rounding removes trailing zeros, so they are put back: 1.5 at precision 2 has decimals
        // "5", padded to "50".
        return (sign, precision > 0 ? whole + point + decimals.PadRight(precision, '0') : whole);
    }
}
