/*
 * Reads a BigNum from text, scientific notation or JSON, and writes it to JSON or a dictionary.
 * FromString splits the text where the unit letters start and gives the halves to ParseValue and
 * ParseUnit, which fall back to 0; FromScientific throws on text it can't read. The letters come
 * from the setting in use, so text must be read with the letters it was written with.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace Vantor;

public partial struct BigNum
{
    /// <summary>Reads "12.5c": a number, then unit letters. What can't be read counts as 0.</summary>
    public static BigNum FromString(string bigNumStr)
    {
        if (string.IsNullOrEmpty(bigNumStr))
            return default;
        // Whatever sorts up to '9' goes to the number, which includes sign, point and comma.
        int letters = 0;
        while (letters < bigNumStr.Length && bigNumStr[letters] <= '9')
            letters++;
        return FromString(bigNumStr[..letters], bigNumStr[letters..]);
    }

    public static BigNum FromString(string valueStr, string unitStr) => new(ParseValue(valueStr), ParseUnit(unitStr));

    public static BigNum FromScientific(string bigNumStr) =>
        Util.TryParseScientific(bigNumStr, out double significand, out int exponent)
            ? FromScientific(significand, exponent)
            : throw new ArgumentException(bigNumStr);

    public static BigNum FromScientific(double s, int e)
    {
        if (BigNumEx.Approximately(s, 0, Tolerance))
            return new BigNum(0.0);
        // The exponent is split into units of three digits and a remainder: 1.5e7 is 15 at unit 2.
        // A negative one stays in the value, as units start at 0.
        return e < 0 ? new BigNum(s * Math.Pow(10, e)) : new BigNum(s * Math.Pow(10, e % 3), (uint)(e / 3));
    }

    public static double ParseValue(string valueStr) =>
        double.TryParse(valueStr, CultureInfo.InvariantCulture, out double value) ? value : 0;

    /// <summary>The unit that the letters name, 0 when one of them is no unit letter.</summary>
    public static uint ParseUnit(string unitStr)
    {
        BigNumSetting setting = BigNumSetting.InUse;
        ulong unit = 0;
        foreach (char letter in unitStr ?? "")
        {
            int index = setting.GetIndex(letter);
            // One unknown letter discards the whole unit and leaves the bare value; case counts
            // too.
            if (index < 0)
                return 0;
            // Letters count from 1, so that a and aa differ. With 26 letters, ab is 1, then 1 × 26
            // + 1 + 1 = 28, which GetUnitStr turns back into ab.
            unit = Math.Min(unit * (ulong)setting.words.Length + (ulong)index + 1, uint.MaxValue);
        }
        return (uint)unit;
    }

    public string ToJson() => JsonConvert.SerializeObject(this);
    /// <summary>
    /// Json.NET fills the two marked fields directly, without Normalize, so the text must hold a
    /// normalized pair.
    /// </summary>
    public static BigNum FromJson(string json) => JsonConvert.DeserializeObject<BigNum>(json);
    public Dictionary<string, object> ToDictionary() => new() { ["u"] = u, ["v"] = v };
}
