/*
 * Tells three kinds of tab apart; an unset value is Normal.
 */
namespace KOL.Vantor.Table;

public enum KolTabType
{
    Normal = 0,
    Define = 1,
    Enum = 2,
}
