/*
 * Checks the comparison that tells whether table data has changed. Meta builds the description of
 * one sheet with one tab, and each test compares the default with a variant that differs in one
 * respect. The result names the kind of change, and ChangeDatas lists the sheets and tabs
 * concerned.
 */
using KOL.Vantor.Table;
using static KOL.Vantor.Table.MetaComparerResult.ResultType;

namespace Tests;

public class TableMetaTests
{
    /// <summary>
    /// Ends with a line break because the rows are appended directly to it.
    /// </summary>
    const string Header = "DB_FIELD_NAMES,a,b\nDB_FIELD_TYPES,string,string\n";
    const string Rows = "K1,ab,c\nK2,x,y";

    static KolEntireMeta Meta(string rows = Rows, string header = Header, string tab = "Boat", string sheet = "World")
    {
        var meta = new KolEntireMeta();
        // The Guid is new on each call, yet two metas with the same rows compare as Equal, so it
        // does not count as a change.
        meta.AddSheet(new KolSpreadSheet { Tabs = [SheetExport.Export(SheetTab.Parse(tab, header + rows))] }, sheet, sheet, Guid.NewGuid().ToString());
        return meta;
    }

    [Fact]
    public void HashesAreSha256() =>
        Assert.Equal("e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855", new HashHelper().GetHash(""));

    [Theory]
    [InlineData("K1,ab,c\nK2,x,y", Equal)]
    [InlineData("K2,x,y\nK1,ab,c", Equal)]
    [InlineData("K1,ab,d\nK2,x,y", DataChange)]
    public void TheOrderOfRowsIsNoChange(string rows, MetaComparerResult.ResultType result) =>
        Assert.Equal(result, KolTableMetaComparer.Compare(Meta(), Meta(rows)).Result);

    [Fact]
    public void SaysWhichTabChangedInWhat()
    {
        var data = KolTableMetaComparer.Compare(Meta(), Meta("K1,ab,d\nK2,x,y"));
        var change = Assert.Single(Assert.Single(data.ChangeDatas).Tabs);
        // Only a cell differs, c against d, so the data flag is set while schema and keys count as
        // unchanged.
        Assert.Equal(("Boat", false, false, true), (change.Name, change.ChangeSchema, change.ChangeKey, change.ChangeData));

        var schema = KolTableMetaComparer.Compare(Meta(), Meta(header: Header.Replace(",b", ",c")));
        Assert.True(Assert.Single(Assert.Single(schema.ChangeDatas).Tabs).ChangeSchema);

        var renamed = KolTableMetaComparer.Compare(Meta(), Meta(sheet: "Sea"));
        // Sheets are matched by name: a renamed one appears as a new sheet and a deleted one, in
        // that order.
        Assert.Equal([MetaChangeType.Create, MetaChangeType.Delete], renamed.ChangeDatas.Select(sheet => sheet.ChangeType));
    }
}
