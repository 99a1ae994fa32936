/*
 * Forwards IsSet unchanged to the class of the same name in KOL.Vantor.
 */
namespace Vantor.Table;

public static class FlagExtensions
{
    public static bool IsSet(this Enum variable, Enum flag) => KOL.Vantor.FlagExtensions.IsSet(variable, flag);
}
