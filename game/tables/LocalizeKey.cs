namespace KOL.Vantor.Table;

/// <summary>The rows of the text table that code names.</summary>
public sealed class LocalizeKey : TableKeyBase<LocalizeKey>
{
    public static readonly TableItemKey<LocalizeKey>
        Localize_Time_Day = new(0),
        Localize_Time_Week = new(1),
        Localize_Time_Month = new(2),
        Localize_DayOfWeek_Sunday = new(3),
        Localize_DayOfWeek_Monday = new(4),
        Localize_DayOfWeek_Tuesday = new(5),
        Localize_DayOfWeek_Wednesday = new(6),
        Localize_DayOfWeek_Thursday = new(7),
        Localize_DayOfWeek_Friday = new(8),
        Localize_DayOfWeek_Saturday = new(9),
        Localize_DayOfWeek_Everyday = new(10),
        Localize_Role_1 = new(11),
        Localize_Role_2 = new(12),
        Localize_Role_3 = new(13),
        Localize_Role_4 = new(14);

    static LocalizeKey() => SetKeyMap(typeof(LocalizeKey));
}
