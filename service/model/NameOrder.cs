namespace KOL.Base;

/// <summary>
/// One order of names and ids for device and server: signs, digits, letters. Case counts only where nothing else differs.
/// The order of culture data is the same, but not every machine has them, and hashes depend on it.
/// </summary>
class NameOrder : IComparer<string>
{
    const string Signs = " _-,;:!?.'\"()[]{}@*/\\&#%`^+<=>|~$";

    public static NameOrder Instance { get; } = new();

    public int Compare(string a, string b)
    {
        (a, b) = (a ?? "", b ?? "");
        for (var i = 0; i < Math.Min(a.Length, b.Length); i++)
            if (PlaceOf(a[i]) - PlaceOf(b[i]) is not 0 and var difference) return difference;
        // Small letters have the higher codes and come first.
        return a.Length == b.Length ? string.CompareOrdinal(b, a) : a.Length - b.Length;
    }

    static int PlaceOf(char letter) => Signs.IndexOf(letter) is >= 0 and var sign ? sign : Signs.Length + (char.IsAsciiLetterUpper(letter) ? letter | 0x20 : letter);
}
