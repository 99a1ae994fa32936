using System.Text;

/// <summary>Fills names such as {PLAYERNICKNAME}, which are known only while the game runs, into texts.</summary>
public static class LocalizeReplace
{
    readonly record struct Filter(string from, Func<string> to);

    static readonly List<Filter> s_Filter = [];
    static readonly StringBuilder s_Sb = new();

    /// <summary>Of several for one name the first counts.</summary>
    /// <param name="to">Asked anew for each text.</param>
    public static void AddFilter(string from, Func<string> to) => s_Filter.Add(new Filter(from, to));

    /// <summary>Takes the first one for the name away.</summary>
    public static bool RemoveFilter(string from)
    {
        var index = s_Filter.FindIndex(filter => filter.from == from);
        if (index >= 0) s_Filter.RemoveAt(index);
        return index >= 0;
    }

    public static string Replace(string s)
    {
        if (s_Filter.Count == 0) return s;
        s_Sb.Clear().Append(s);
        foreach (var filter in s_Filter) s_Sb.Replace(filter.from, filter.to());
        return s_Sb.ToString();
    }
}
