/*
 * Adds the artifact parts overloads of Client, one for the table and one for a row, both
 * forwarding to TableExtension.
 */
using KOL.Vantor.Table;

public static partial class TableClient
{
    public static TableArtifactPartsClient Client(TableArtifactParts table) => TableExtension.GetTable<TableArtifactParts, TableArtifactPartsClient>(table);
    public static TableArtifactPartsDataClient Client(TableArtifactPartsData row) => TableExtension.GetTableData<TableArtifactPartsData, TableArtifactPartsDataClient>(row);
}
