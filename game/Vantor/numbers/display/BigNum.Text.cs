using System.Globalization;

namespace Vantor;

public partial struct BigNum
{
    // The longest double written out, with sign and point.
    const int LongestText = 400;

    public long GetUnitDigit() => 3L * u;
    public long GetTotalDigit() => BigNumEx.GetDigitCount(v) + GetUnitDigit();

    /// <summary>How many digits follow the decimal point of the whole number; negative when its last digits are zeros.</summary>
    public long GetDecimalPointCount()
    {
        ReadOnlySpan<char> digits = Write(v, null, stackalloc char[LongestText]);
        int point = digits.IndexOf('.');
        return point < 0 ? 0 : digits.Length - 1 - point - GetUnitDigit();
    }

    public string GetUnitStr() => GetUnitStr(u);

    /// <summary>"a" to "z", then "aa", "ab" and so on.</summary>
    public static string GetUnitStr(uint unit)
    {
        char[] words = BigNumSetting.InUse.words;
        string letters = "";
        for (; unit > 0; unit = (unit - 1) / (uint)words.Length)
            letters = words[(unit - 1) % words.Length] + letters;
        return letters;
    }

    /// <summary>A short number in full, a longer one as in 1.23a.</summary>
    public override string ToString()
    {
        BigNumSetting setting = BigNumSetting.InUse;
        return GetTotalDigit() > setting.FullStringDigit
            ? ToString(setting.PointDigit, true)
            : ((long)this).ToString("N0", CultureInfo.InvariantCulture);
    }

    public string ToString(int point, bool showUnit) => _ToString(u, v, point, showUnit);

    /// <summary>Cuts the value after so many decimals, without rounding: nobody is shown more than they have.</summary>
    public static string _ToString(uint unit, double value, int point, bool showUnit) =>
        string.Concat(Cut(value, point, stackalloc char[LongestText]), showUnit ? GetUnitStr(unit) : "");

    public string ToStringUpperDigit() => ToStringUpperDigit(BigNumSetting.InUse.PointDigit, true);

    /// <summary>One unit lower than usual: 1234.56a in place of 1.23b.</summary>
    public string ToStringUpperDigit(int point, bool showUnit)
    {
        if (GetTotalDigit() <= BigNumSetting.InUse.FullStringDigit)
            return ToString();
        return u == 0 ? ToString(point, showUnit) : _ToString(u - 1, v * UNIT_SCALE, point, showUnit);
    }

    /// <summary>All digits, without unit letters.</summary>
    public string ToStringFull()
    {
        string text = Write(v, null, stackalloc char[LongestText]).ToString();
        string digits = text.Replace(".", "");
        int point = text.IndexOf('.');
        int end = checked((int)((point < 0 ? text.Length : point) + GetUnitDigit()));
        return end < digits.Length ? digits.Insert(end, ".") : digits.PadRight(end, '0');
    }

    /// <summary>At most showDigit digits before the point, in the lowest unit that allows it.</summary>
    public string ToStringFixedInteger(int showDigit, int point, int fullStringDigit, bool showUnit)
    {
        if (BigNumEx.Approximately(v, 0, Tolerance))
            return "0";
        if (GetTotalDigit() <= Math.Max(fullStringDigit, showDigit))
            return ((long)this).ToString(CultureInfo.InvariantCulture);

        var (value, unit) = InDigits(showDigit);
        string letters = showUnit ? GetUnitStr(unit) : "";
        Span<char> buffer = stackalloc char[LongestText];
        return string.Concat(point == 0 ? Cut(value, 0, buffer) : Round(value, point, buffer), letters);
    }

    (double value, uint unit) InDigits(int showDigit)
    {
        BigNum normal = new(v, u);
        double value = normal.v;
        uint unit = normal.u;
        int digits = BigNumEx.GetDigitCount(value);
        for (; digits > showDigit; digits -= 3, unit++)
            value /= UNIT_SCALE;
        for (; digits <= showDigit - 3 && unit > 0; digits += 3, unit--)
            value *= UNIT_SCALE;
        return (value, unit);
    }

    // Fifteen digits: the last two of a double show the noise of its arithmetic, 434.99999999999994 for 435.
    static ReadOnlySpan<char> Cut(double value, int point, Span<char> buffer)
    {
        ReadOnlySpan<char> text = Write(value, "G15", buffer);
        int dot = text.IndexOf('.');
        if (dot < 0)
            return text;
        return text[..(point == 0 ? dot : Math.Min(dot + 1 + point, text.Length))];
    }

    static ReadOnlySpan<char> Round(double value, int point, Span<char> buffer)
    {
        value.TryFormat(buffer, out int length, $"F{point}", CultureInfo.InvariantCulture);
        return buffer[..length].TrimEnd('0').TrimEnd('.');
    }

    // Plain digits also where a double would be written as 1.234E-05.
    static ReadOnlySpan<char> Write(double value, string format, Span<char> buffer)
    {
        CultureInfo culture = CultureInfo.InvariantCulture;
        value.TryFormat(buffer, out int length, format, culture);
        if (buffer[..length].Contains('E'))
        {
            if (Math.Abs(value) < 1e28)
                ((decimal)value).TryFormat(buffer, out length, default, culture);
            else
                new BigInteger(value).TryFormat(buffer, out length, default, culture);
        }
        return buffer[..length];
    }
}
