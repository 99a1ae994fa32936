using System.Globalization;

namespace KOL.Base;

public partial struct BigNum
{
    // Far beyond every use, and far enough from the limits of an exponent to calculate with it.
    const int LargestExponent = 1000000000;

    /// <summary>Reads the number at the start of the text, the same in every culture. Text without one is zero.</summary>
    public static BigNum Parse(string input) => Read(input, '.', null);

    /// <summary>As Parse, with the culture's decimal point and group separators.</summary>
    public static BigNum Parse(string input, IFormatProvider provider)
    {
        NumberFormatInfo format = NumberFormatInfo.GetInstance(provider);
        char? group = format.NumberGroupSeparator.Length > 0 ? format.NumberGroupSeparator[0] : null;
        return Read(input, format.NumberDecimalSeparator[0], group);
    }

    public static bool TryParse(string input, out BigNum result) => TryParse(input, null, out result);

    /// <summary>Always true, since every text can be read.</summary>
    public static bool TryParse(string input, IFormatProvider provider, out BigNum result)
    {
        result = Parse(input, provider);
        return true;
    }

    static BigNum Read(ReadOnlySpan<char> text, char point, char? group)
    {
        text = text.TrimStart();
        bool isNegative = text.StartsWith('-');
        if (isNegative || text.StartsWith('+'))
            text = text[1..];
        text = text.TrimStart('0');

        long mantissa = 0;
        int digits = 0, exponent = 0;
        bool hasPoint = false;
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (char.IsAsciiDigit(c))
            {
                bool isKept = digits++ < MAX_MANTISSA_DIGITS;
                if (isKept)
                    mantissa = mantissa * 10 + (c - '0');
                if (isKept == hasPoint)
                    exponent += hasPoint ? -1 : 1;
            }
            else if (c is 'e' or 'E')
            {
                exponent += ReadExponent(text[(i + 1)..]);
                break;
            }
            else if (!hasPoint && (c == '.' || c == point))
                hasPoint = true;
            else if (c != group)
                break;
        }
        return new BigNum(isNegative ? -mantissa : mantissa, exponent);
    }

    static int ReadExponent(ReadOnlySpan<char> text)
    {
        bool isNegative = text.StartsWith('-');
        if (isNegative || text.StartsWith('+'))
            text = text[1..];

        long exponent = 0;
        foreach (char c in text)
        {
            if (!char.IsAsciiDigit(c))
                break;
            exponent = Math.Min(exponent * 10 + (c - '0'), LargestExponent);
        }
        return (int)(isNegative ? -exponent : exponent);
    }
}
