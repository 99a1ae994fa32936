using System.Collections.Concurrent;

namespace KOL.Vantor.Table;

/// <summary>The columns of all row classes by number, for code that doesn't know the class.</summary>
public static class KolTableItemFieldInfo
{
    static readonly ConcurrentDictionary<Type, ColumnFields> columns = [];

    public static void InitColumnInfo<T, C>() where T : KolTableItem where C : struct, Enum => InitColumnInfo(typeof(T), typeof(C));

    /// <summary>The members of the enumeration are numbered like the columns and named like their properties.</summary>
    public static void InitColumnInfo(Type itemType, Type enumType) => columns[itemType] = new ColumnFields(itemType, enumType);

    public static Type GetColumnType<C>(Type type, C column) where C : struct, Enum => columns[type][EnumNumber.Of(column)].FieldType;

    /// <summary>Nothing for a column that can't be read.</summary>
    public static object GetColumnValue(Type type, KolTableItem tableItem, int column)
    {
        var field = columns[type][column];
        if (field is not null && field.DeclaringType.IsInstanceOfType(tableItem)) return field.GetValue(tableItem);
        DebugShared.LogError("XXXX");
        return null;
    }

    public static object GetColumnValue<C>(Type type, KolTableItem tableItem, C column) where C : struct, Enum =>
        columns[type][EnumNumber.Of(column)].GetValue(tableItem);
}
