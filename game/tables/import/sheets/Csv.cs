using System.Text;

namespace KOL.Vantor.Table;

/// <summary>The text form of a spreadsheet's tab: cells between commas, in quotes where they hold commas, quotes or line breaks.</summary>
public static class Csv
{
    public static List<List<string>> Read(string text)
    {
        var rows = new List<List<string>>();
        var row = new List<string>();
        var at = text.Length > 0 && text[0] == '\uFEFF' ? 1 : 0;
        while (at < text.Length)
        {
            row.Add(Cell(text, ref at));
            if (at < text.Length && text[at] == ',')
            {
                at++;
                if (at < text.Length) continue;
                row.Add("");
            }
            if (at < text.Length && text[at] == '\r') at++;
            if (at < text.Length && text[at] == '\n') at++;
            rows.Add(row);
            row = [];
        }
        return rows;
    }

    /// <summary>The cell as it stands in the file.</summary>
    public static string Quote(string cell) =>
        cell.IndexOfAny([',', '"', '\n', '\r']) < 0 ? cell : "\"" + cell.Replace("\"", "\"\"") + "\"";

    static string Cell(string text, ref int at)
    {
        if (at < text.Length && text[at] == '"') return Quoted(text, ref at);
        var start = at;
        while (at < text.Length && text[at] is not (',' or '\n' or '\r')) at++;
        return text.Substring(start, at - start);
    }

    static string Quoted(string text, ref int at)
    {
        var cell = new StringBuilder();
        for (at++; at < text.Length; at++)
        {
            if (text[at] != '"') cell.Append(text[at]);
            else if (at + 1 < text.Length && text[at + 1] == '"') cell.Append(text[at++]);
            else break;
        }
        at++;
        // Whatever follows the closing quote belongs to the cell, as spreadsheets read it.
        while (at < text.Length && text[at] is not (',' or '\n' or '\r')) cell.Append(text[at++]);
        return cell.ToString();
    }
}
