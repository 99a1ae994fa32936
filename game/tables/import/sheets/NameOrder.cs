namespace KOL.Vantor.Table;

/// <summary>Names as the invariant culture orders them, also where the machine has no culture data.</summary>
sealed class NameOrder : IComparer<string>
{
    public static readonly NameOrder Comparer = new();

    public int Compare(string a, string b)
    {
        var byLetters = string.CompareOrdinal(Folded(a), Folded(b));
        // Lower case goes first when nothing else differs.
        return byLetters != 0 ? byLetters : -string.CompareOrdinal(a, b);
    }

    static string Folded(string name) => name?.ToLowerInvariant().Replace('_', ' ');
}
