/*
 * Names the styles for writing a BigNum; None leads to its plain ToString.
 */
namespace Vantor;

public enum BigFormat
{
    None = 0,
    Stat = 1,
    Currency = 2,
    CombatPower = 3,
}
