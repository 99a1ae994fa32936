/*
 * Checks how the text of a sheet cell becomes a typed value. A type text is turned into a
 * KolFieldInfo, JsonTableLoader.SetValue parses the cell and sets the matching property of a Cells
 * row, and Text makes the result comparable. Other tests cover type texts that are not known and
 * exceptions from a parser.
 */
using System.Collections;
using KOL.Vantor;
using KOL.Vantor.Table;

namespace Tests;

public class CellParserTests
{
    /// <summary>A type text, a cell, and what a row then holds; lists are shown with "|" between their elements.</summary>
    [Theory]
    [InlineData("int", "1,234", "1234")]
    [InlineData("int", "2.5", "2")]
    [InlineData("int", "abc", "0")]
    [InlineData("Bool", "2", "True")]
    [InlineData("bool", "yes", "False")]
    [InlineData("float", "0.5", "0.5")]
    [InlineData("enum_RoleType", "support", "Support")]
    [InlineData("enum_RoleType", "", "None")]
    [InlineData("BigNum", "1.5e3", "1500")]
    [InlineData("ref_Item.Reward", "Reward_1", "Reward_1")]
    [InlineData("datetime", "864000000000", "864000000000")]
    [InlineData("list_string", "a,,b", "a|b")]
    [InlineData("list?_string", "a,,b", "a||b")]
    [InlineData("list_string", "", "")]
    [InlineData("list_int", "1,x,3", "1|3")]
    [InlineData("list_bool", "1,0", "True|False")]
    [InlineData("list_bool", "true,false", "True|False")]
    [InlineData("list_enum_RoleType", "Attack,nobody", "Attack|None")]
    [InlineData("vector3", "(1,2)", "<1, 2, 0>")]
    [InlineData("list_vector2", "(1,2)(3,4)", "<1, 2>|<3, 4>")]
    [InlineData("list2d_int", "(1,2)(3,4)", null)]
    public void ReadsACellAsItsType(string type, string cell, string value)
    {
        var column = DBHelperBase.CreateKolFieldInfo(type);
        // The property's name is the basic type plus a suffix for lists: "list_int" leads to
        // IntList and "list2d_int" to IntTwoDList. Single throws when Cells lacks the property, so
        // a new type needs one there.
        var property = typeof(Cells).GetProperties().Single(property => property.Name == column.Type + (column.IsList ? "List" : column.Is2DList ? "TwoDList" : ""));
        var row = new Cells();

        new JsonTableLoader<DBHelper>().SetValue(property, row, cell, column, new CellPlace("Tab", "Row"));

        // Numbers that cannot be read become 0 alone but are skipped in a list: "abc" gives 0,
        // while "1,x,3" gives 1 and 3. An unknown enum name in a list stays as None. Empty
        // elements vanish from "list_string" but are kept by "list?_string".
        Assert.Equal(value, Text(property.GetValue(row)));
    }

    [Theory]
    [InlineData("LIST_INT", "LIST_INT")]
    [InlineData("list_MyRecord", "MyRecord")]
    public void TellsUnknownTypes(string type, string custom)
    {
        var column = new KolFieldInfo();
        Assert.False(DBHelperBase.ParseFieldType(type, column));
        // The prefix is matched with its letter case, so "LIST_INT" stays whole as a custom name,
        // whereas "list_MyRecord" loses its prefix.
        Assert.Equal((custom, true), (column.CustomTypeName, column.IsCustom));
    }

    [Fact]
    public void WhatFailsInAParserIsToldAsItIs() =>
        Assert.Throws<FormatException>(() => new JsonTableLoader<Fussy>().SetValue(typeof(Cells).GetProperty("Int"), new Cells(), "12", new KolFieldInfo { Type = BasicFieldType.Int }, new CellPlace("Tab", "Row")));

    /// <summary>
    /// The string arm has to stand before the IEnumerable one, since a string is a sequence too and
    /// "abc" would become "a|b|c". The last arm formats invariantly, so 0.5 keeps its point on a
    /// machine with another culture.
    /// </summary>
    static string Text(object value) => value switch
    {
        null => null,
        string text => text,
        SerializeDateTime date => date.Ticks.ToString(),
        IEnumerable list => string.Join("|", list.Cast<object>()),
        _ => FormattableString.Invariant($"{value}"),
    };

    class Fussy
    {
        public static int GetInt(CellPlace meta, object cell, int before) => throw new FormatException();
    }

    /// <summary>
    /// The property names are looked up by the test, so they must keep to the names of the basic
    /// types.
    /// </summary>
    class Cells
    {
        public int Int { get; set; }
        public bool Bool { get; set; }
        public float Float { get; set; }
        public string String { get; set; }
        public RoleType Enum { get; set; }
        public KOL.Base.BigNum BigNum { get; set; }
        public SerializeDateTime SerializeDateTime { get; set; }
        public Vector3 Vector3 { get; set; }
        public List<string> StringList { get; set; }
        public List<int> IntList { get; set; }
        public List<bool> BoolList { get; set; }
        public List<RoleType> EnumList { get; set; }
        public List<Vector2> Vector2List { get; set; }
        public List<List<int>> IntTwoDList { get; set; }
    }
}
