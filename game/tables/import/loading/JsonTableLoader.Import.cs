/*
 * Turns the cells of a tab into typed rows, finding a parser for each cell by name through
 * reflection. Import takes tabs with a column for each property, ImportDefineTable those with a
 * constant in each row, and both end in SetValue. Import answers null for columns that don't fit,
 * while ImportDefineTable skips a row of the wrong length but throws on a type it can't place.
 */
using System.Reflection;

namespace KOL.Vantor.Table;

public partial class JsonTableLoader<H>
{
    /// <summary>
    /// The order marks of a constants' class come in blocks of this length: single values, then
    /// lists, then lists of lists.
    /// </summary>
    const int ListOrder = (int)BasicFieldType.EndValue;

    /// <summary>The rows of a tab, or nothing when its columns aren't those of the row class.</summary>
    public T[] Import<T>(KolSpreadSheetTab tab) where T : KolTableItem, new()
    {
        var properties = PropertiesOf<T>();
        // Holds column indexes sorted by name; the properties' order marks must follow the same
        // sorting, since the two are paired by position.
        var columns = Enumerable.Range(0, tab.FieldInfos.Count).OrderBy(i => tab.FieldInfos[i].Name, NameOrder.Comparer).ToList();
        if (!Fit(tab, properties, columns)) return null;
        return [.. tab.Items.Select(item =>
        {
            var row = new T();
            // Names the row by the first cell as the sheet has it, not by the first in sorted
            // order.
            var meta = new CellPlace(tab.Name, item.Datas[0]);
            for (var i = 0; i < properties.Count; i++) SetValue(properties[i], row, item.Datas[columns[i]], tab.FieldInfos[columns[i]], meta);
            return row;
        })];
    }

    /// <summary>The constants of a tab. A row that doesn't consist of name, type and value is told and left out.</summary>
    public T[] ImportDefineTable<T>(KolSpreadSheetTab tab) where T : KolTableItem, new()
    {
        // Two properties with the same order mark make this throw.
        var properties = PropertiesOf<T>().ToDictionary(property => property.GetCustomAttribute<DataFieldAttribute>().Order);
        // SetValue passes over a missing parser in silence, so a helper without GetString is
        // stopped before any name is read.
        if (ParserIn(typeof(H), "GetString") is null) throw new InvalidOperationException($"DBHelper({typeof(H).Name}) get string method could not be found.");
        var rows = new List<T>();
        foreach (var item in tab.Items)
            if (item.Datas.Count == 3) rows.Add(Constant<T>(properties, item.Datas, tab.Name));
            else DebugShared.LogError($"{tab.Name}.{item.Datas.FirstOrDefault()} has {item.Datas.Count} cells instead of a name, a type and a value.");
        return [.. rows];
    }

    /// <summary>Reads a cell into a property. Without a parser for its type the property stays as it is.</summary>
    public void SetValue(PropertyInfo property, object row, object cell, KolFieldInfo column, CellPlace meta)
    {
        if (ParserOf(column) is not { } parser) return;
        // The enum parser is generic and can't be invoked until it is closed over the property's
        // enum type.
        if (column.Type == BasicFieldType.Enum) parser = parser.MakeGenericMethod(DBHelperBase.GetEnumType(property.PropertyType));
        object[] arguments = [meta, cell, property.GetValue(row)];
        // Only list parsers take a fourth argument; those of two-dimensional lists get three, like
        // single values.
        if (column.IsList) arguments = [.. arguments, column.IsNullable];
        property.SetValue(row, parser.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null));
    }

    T Constant<T>(Dictionary<int, PropertyInfo> properties, List<string> cells, string tab) where T : new()
    {
        var row = new T();
        var meta = new CellPlace(tab, cells[0]);
        // Order 0 is kept for the constant's name.
        SetValue(properties[0], row, cells[0], new KolFieldInfo { Type = BasicFieldType.String }, meta);
        var type = DBHelperBase.CreateKolFieldInfo(cells[1]) ?? throw new InvalidOperationException($"Define table type string not supported. - Input Type : {cells[1]}");
        // For a type numbered 3 and a ListOrder of N, the value goes to the property marked 3, its
        // list to N + 3 and its two-dimensional list to 2N + 3.
        var order = (int)type.Type + (type.IsList ? ListOrder : type.Is2DList ? 2 * ListOrder : 0);
        if (!properties.TryGetValue(order, out var property)) throw new KeyNotFoundException($"{tab}.{cells[0]}: a constant can't have the type {cells[1]}.");
        SetValue(property, row, cells[2], type, meta);
        return row;
    }

    /// <summary>
    /// Non-public properties count too if they carry the mark. PackedWriter writes values in this
    /// same order, so moving a mark also changes the packed layout.
    /// </summary>
    internal static List<PropertyInfo> PropertiesOf<T>() =>
        [.. typeof(T).GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(property => property.IsDefined(typeof(DataFieldAttribute), false))
            .OrderBy(property => property.GetCustomAttribute<DataFieldAttribute>().Order)];

    // Columns and properties meet by their order, so a single wrong name would shift all values.
    static bool Fit(KolSpreadSheetTab tab, List<PropertyInfo> properties, List<int> columns)
    {
        var theirs = columns.Select(i => tab.FieldInfos[i].Name).ToList();
        var ours = properties.Select(property => property.Name).ToList();
        if (theirs.SequenceEqual(ours, StringComparer.OrdinalIgnoreCase)) return true;
        // When the names agree but their sequence doesn't, both lists come out empty, which points
        // to an order mark out of line.
        var unknown = theirs.Except(ours, StringComparer.OrdinalIgnoreCase);
        var missing = ours.Except(theirs, StringComparer.OrdinalIgnoreCase);
        DebugShared.LogError($"{tab.Name} doesn't fit its row class. Unknown columns: {string.Join(", ", unknown)}. Missing columns: {string.Join(", ", missing)}.");
        return false;
    }

    // Only what the parser class declares counts as a parser, whatever a sheet says.
    static MethodInfo ParserOf(KolFieldInfo column)
    {
        var type = column.IsCustom ? column.CustomTypeName.UppercaseFirst() : column.Type.ToString();
        // An Enum column asks for GetEnum, its list for GetEnumList and its two-dimensional list
        // for GetEnumTwoDList.
        var name = "Get" + type + (column.IsList ? "List" : column.Is2DList ? "TwoDList" : "");
        // A parser in H takes precedence over one of the same name in DBHelper.
        return ParserIn(typeof(H), name) ?? ParserIn(typeof(DBHelper), name);
    }

    /// <summary>
    /// The first parameter must be a CellPlace, so a static method that merely bears the name isn't
    /// taken. FlattenHierarchy adds those of base classes, and among overloads the first one found
    /// wins.
    /// </summary>
    static MethodInfo ParserIn(Type helper, string name) =>
        helper.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)
            .FirstOrDefault(method => method.Name == name && method.GetParameters() is [var meta, ..] && meta.ParameterType == typeof(CellPlace));
}
