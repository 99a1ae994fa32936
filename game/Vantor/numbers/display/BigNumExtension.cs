/*
 * Writes a BigNum in the style that a BigFormat names.
 */
namespace Vantor;

public static class BigNumExtension
{
    /// <summary>
    /// 1,234,567 reads 1234.6a as Stat or Currency and 1234a as CombatPower, which writes up to six
    /// digits in full where the others stop at five.
    /// </summary>
    public static string ToString(this BigNum a, BigFormat format) => format switch
    {
        BigFormat.Stat or BigFormat.Currency => a.ToStringFixedInteger(5, 1, 5, true),
        BigFormat.CombatPower => a.ToStringFixedInteger(5, 0, 6, true),
        _ => a.ToString(),
    };
}
