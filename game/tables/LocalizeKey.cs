/*
 * Gives rows of the text table a name in code, so that a misspelt key fails to compile instead of
 * finding no text. Each field is spelt exactly like the key of its row in TableLocalize.
 */
namespace KOL.Vantor.Table;

/// <summary>The rows of the text table that code names.</summary>
public sealed class LocalizeKey : TableKeyBase<LocalizeKey>
{
    public static readonly TableItemKey<LocalizeKey>
        Localize_Language_Korean = new(0),
        Localize_Language_English = new(1),
        Localize_Time_Day = new(2),
        Localize_Time_Week = new(3),
        Localize_Time_Month = new(4),
        Localize_DayOfWeek_Sunday = new(5),
        Localize_DayOfWeek_Monday = new(6),
        Localize_DayOfWeek_Tuesday = new(7),
        Localize_DayOfWeek_Wednesday = new(8),
        Localize_DayOfWeek_Thursday = new(9),
        Localize_DayOfWeek_Friday = new(10),
        Localize_DayOfWeek_Saturday = new(11),
        Localize_DayOfWeek_Everyday = new(12),
        Localize_Role_1 = new(13),
        Localize_Role_2 = new(14),
        Localize_Role_3 = new(15),
        Localize_Role_4 = new(16);

    /// <summary>
    /// Field initialisers run before this body, so the keys already exist when the map is made.
    /// </summary>
    static LocalizeKey() => SetKeyMap(typeof(LocalizeKey));
}
