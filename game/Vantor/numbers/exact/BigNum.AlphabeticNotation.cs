/*
 * Writes a number as its leading digits, some decimals and letters that count the digit groups
 * left out. The text method normalizes the value, splits its whole digits into a leading part and
 * full groups, and has GetCombination turn the group count into letters. Decimals are cut, not
 * rounded.
 */
namespace KOL.Base;

public partial struct BigNum
{
    /// <summary>The notation of idle games: 1.23a for 1,234, with groups of integerNum digits.</summary>
    public readonly string ToAlphabeticNotationString(int integerNum, int decimalNum, char[] alphabet)
    {
        if (integerNum is < 1 or > 9)
            throw new ArgumentOutOfRangeException(nameof(integerNum), "integerNum must be include 1 ~ 9");
        if (decimalNum is < 0 or > 9)
            throw new ArgumentOutOfRangeException(nameof(decimalNum), "decimalNum must be include 0 ~ 9");
        if (alphabet is null or [])
            throw new ArgumentOutOfRangeException(nameof(alphabet), "alphabet must be not empty.");

        BigNum value = Normalize(this);
        int wholeDigits = PlacesLeftOfDecimal(value);
        if (value.IsZero() || wholeDigits == 0)
            return "0";

        // The minus one keeps 1 to integerNum digits in front: 123456 in threes has group 5 / 3 =
        // 1 and leading 3, so 123.45a.
        int group = (wholeDigits - 1) / integerNum;
        int leading = wholeDigits - group * integerNum;
        string digits = value.Digits.PadRight(leading, '0');
        string decimals = digits[leading..Math.Min(digits.Length, leading + decimalNum)];
        string letters = group > 0 ? GetCombination(group - 1, alphabet) : "";
        return (IsNegative() ? "-" : "") + digits[..leading] + (decimals == "" ? "" : ".") + decimals + letters;
    }

    /// <summary>"a" to "z" for 0 to 25, then "aa", "ab" and so on.</summary>
    public static string GetCombination(int index, char[] alphabet)
    {
        string letters = "";
        // The minus one makes "aa" follow "z": with 26 letters, 26 gives "a", continues with 26 /
        // 26 - 1 = 0 and puts another "a" in front.
        for (; index >= 0; index = index / alphabet.Length - 1)
            letters = alphabet[index % alphabet.Length] + letters;
        return letters;
    }
}
