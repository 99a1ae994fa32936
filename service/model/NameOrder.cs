namespace KOL.Base;

/// <summary>
/// One order of names and ids for device and server: signs, digits, letters. Case counts only where nothing else differs.
/// Hashes depend on it, and not every machine has culture data. Those agree for Latin letters without accents, for digits
/// and signs, and for Korean syllables. All other letters stand here by their codes: "é" behind "z", single Korean letters
/// before all syllables, and in Greek or Cyrillic all capitals before the small letters. Whoever compares with blocks that
/// were sorted by culture data keeps to names of the first kind.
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
