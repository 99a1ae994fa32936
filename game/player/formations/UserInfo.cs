/// <summary>Who owns the creatures of a battle, as far as it changes the battle.</summary>
public struct UserInfo(string uid, int level, IEnumerable<string> areaSymbols)
{
    public static readonly UserInfo Empty;

    public string uid = uid;
    /// <summary>Of the account.</summary>
    public int level = level;
    public string[] areaSymbols = [.. areaSymbols];

    public readonly bool IsEmpty => string.IsNullOrEmpty(uid);
}
