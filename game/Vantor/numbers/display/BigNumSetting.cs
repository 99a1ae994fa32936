namespace Vantor;

/// <summary>How big numbers are written.</summary>
public class BigNumSetting : AssetSingleton<BigNumSetting>
{
    public const string BIGNUM_SETTING = "BigNumSetting";

    /// <summary>Numbers with at most so many digits are written in full.</summary>
    public int FullStringDigit = 3;

    /// <summary>Decimals before the unit letters.</summary>
    public int PointDigit = 2;

    /// <summary>Significant digits that the live-digit cut keeps; 0 switches it off.</summary>
    public int LiveDigit = 0;

    /// <summary>The unit letters, in order.</summary>
    public char[] words = [.. "abcdefghijklmnopqrstuvwxyz"];

    static readonly BigNumSetting Defaults = new();

    /// <summary>The asset, or the defaults where it is missing: numbers can always be written.</summary>
    internal static BigNumSetting InUse => Instance ?? Defaults;

    public int GetIndex(char word) => Array.IndexOf(words, word);
}
