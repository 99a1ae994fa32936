/*
 * Finds a tab's name row and type row by the token in their first cell and merges both into one
 * KolFieldInfo per column index.
 */
namespace KOL.Vantor.Table;

public partial class DBHelper : DBHelperBase
{
    /// <summary>The columns of a tab by the two header rows, which stand above its data.</summary>
    public static Dictionary<int, KolFieldInfo> CreateFieldInfos(SerializeDictionaryInt<SerializeList<string>> rows)
    {
        var columns = new Dictionary<int, KolFieldInfo>();
        var (hasNames, hasTypes) = (false, false);
        // Rows are looked up by the numbers from 0 to Count - 1, and the search ends once both
        // header rows were read.
        for (var i = 0; i < rows.Count && !(hasNames && hasTypes); i++)
        {
            if (!rows.TryGetValue(i, out var row) || row.Count == 0 || IsIgnored(row[0])) continue;
            var isNames = row[0] == TableReference.FieldNameToken;
            var isTypes = row[0] == TableReference.FieldTypeToken;
            // A row above both header rows can do no more than mark columns to skip.
            if (isNames || isTypes) UpdateFieldInfo(row, columns, row[0]);
            else if (!hasNames && !hasTypes) UpdateFieldInfo(row, columns, TableReference.IgnoreToken);
            (hasNames, hasTypes) = (hasNames || isNames, hasTypes || isTypes);
        }
        return columns;
    }
}
