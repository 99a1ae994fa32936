/*
 * Tracks Table.Load, which starts only from NotInitialized, the default value.
 */
namespace KOL.Vantor.Table;

public enum TableState
{
    NotInitialized = 0,
    Initializing = 1,
    Initialized = 2,
}
