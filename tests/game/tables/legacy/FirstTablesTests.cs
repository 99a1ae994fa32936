/*
 * Covers the older table classes of the Vantor namespace. GeneratedBoat, Boat and Boats form a
 * minimal table, and Schema builds the input for its Import from a header and comma-separated
 * rows. The other tests check whether a row class still matches its columns, and how asset paths
 * are shortened.
 */
using Vantor;
using Vantor.Table;

namespace Tests;

public class FirstTablesTests
{
    /// <summary>
    /// The fields are named like the columns with an underscore in front. IsScriptColummEquls
    /// compares them with the sheet, so name and type have to agree.
    /// </summary>
    class GeneratedBoat : ITableData
    {
        protected string _harbour;
        protected int _speed;

        /// <summary>
        /// Values come in column order with the key first, so the indexes here must follow the
        /// header in Schema.
        /// </summary>
        public override void SetData(List<object> values) =>
            (Key, _harbour, _speed) = ((string)values[0], (string)values[1], DBHelper.GetInt(values[2], 0));
    }

    class Boat : GeneratedBoat
    {
        public int Speed => _speed;
    }

    class Boats : ITable<Boat>
    {
        protected override Dictionary<string, Boat> tableDatas { get; } = [];
    }

    static SerializeTableSchema Schema(params string[] rows)
    {
        // Row 0 holds the names and row 1 the types; the first cell of each is the mark and stands
        // in the key's column.
        var header = new SerializeDictionaryInt<SerializeList<string>> { [0] = ["DB_FIELD_NAMES", "harbour", "speed"], [1] = ["DB_FIELD_TYPES", "string", "int"] };
        var schema = new SerializeTableSchema { fieldInfos = [.. DBHelper.CreateFieldInfos(header).Values] };
        foreach (var row in rows) schema.rows.Add(new SerializeTableSheetRow { datas = [.. row.Split(',')] });
        return schema;
    }

    [Fact]
    public void TakesRowsUntilOneDoesNotFit()
    {
        var boats = new Boats();
        Assert.True(boats.Import(Schema("A,North,3", "A,South,4")));
        // The second row with key A is ignored without failing the import: the speed remains 3,
        // not 4.
        Assert.Equal(3, boats.GetData("A").Speed);

        // C has four cells for three columns, so Import returns false and D is not taken. If A
        // from the first import had stayed beside B, the count would be 2.
        Assert.False(boats.Import(Schema("B,North,1", "C,North,1,more", "D,North,1")));
        Assert.Equal(1, boats.Count);
    }

    [Fact]
    public void NoticesThatARowClassIsOutOfDate()
    {
        var columns = new Dictionary<int, FieldInfo> { [0] = new() { name = "key", type = BasicFieldType.String }, [1] = new() { name = "harbour", type = BasicFieldType.String }, [2] = new() { name = "speed", type = BasicFieldType.Int } };
        Assert.True(DBHelper.IsScriptColummEquls<Boat>(columns));
        // Changing the type alone is enough for a mismatch, as _speed is an int.
        columns[2].type = BasicFieldType.Float;
        Assert.False(DBHelper.IsScriptColummEquls<Boat>(columns));
    }

    [Theory]
    [InlineData("Art/Resources/UI/Icons/coin.png", "UI/Icons/coin")]
    [InlineData("coin.png", "coin")]
    public void AssetPathsStartBelowResources(string path, string name) => Assert.Equal(name, path.StripAssetPath());
}
