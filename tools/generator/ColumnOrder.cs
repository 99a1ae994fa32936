namespace Generator;

/// <summary>Names as the invariant culture orders them, whatever culture data the compiler runs with.</summary>
sealed class ColumnOrder : IComparer<string>
{
    public static readonly ColumnOrder Comparer = new();

    public int Compare(string a, string b)
    {
        var byLetters = string.CompareOrdinal(Folded(a), Folded(b));
        // Lower case goes first when nothing else differs.
        return byLetters != 0 ? byLetters : -string.CompareOrdinal(a, b);
    }

    static string Folded(string name) => name.ToLowerInvariant().Replace('_', ' ');
}
