/*
 * Keeps a version as a row of numbers and compares two of them from the left. Texts convert
 * implicitly, so a version can be compared with a text directly. Equals and the operators rest on
 * CompareTo, and GetHashCode takes in the same numbers, so equal versions have equal hashes; a
 * change to one has to keep the other in step.
 */
using System.Globalization;

/// <summary>A version such as 1.4.12, compared number by number.</summary>
public readonly struct VersionCode : IComparable, IComparable<VersionCode>, IEquatable<VersionCode>
{
    /// <summary>
    /// Null in a default value, which runs no constructor; Parts makes it an empty row, so read
    /// that instead.
    /// </summary>
    readonly int[] m_versions;

    /// <summary>What is no number between the dots counts as 0.</summary>
    public VersionCode(string version) =>
        m_versions = string.IsNullOrEmpty(version) ? [] : Array.ConvertAll(version.Split('.'), Parse);

    /// <summary>
    /// Stores three numbers even when given one: VersionCode(1) is 1.0.0 and greater than "1".
    /// </summary>
    public VersionCode(int major, int minor = 0, int build = 0) => m_versions = [major, minor, build];

    public static implicit operator VersionCode(string version) => new(version);

    /// <summary>
    /// Needs at least one number, Minor two and Build three; a shorter version throws an
    /// IndexOutOfRangeException, so check Length first.
    /// </summary>
    public int Major => Parts[0];
    public int Minor => Parts[1];
    public int Build => Parts[2];
    public int Length => Parts.Length;

    int[] Parts => m_versions ?? [];

    /// <summary>Where all common numbers are equal, the longer version is the greater.</summary>
    public int CompareTo(VersionCode other)
    {
        var (own, others) = (Parts, other.Parts);
        // Compares numbers, not letters: 1.10 is greater than 1.9.
        for (var i = 0; i < own.Length && i < others.Length; i++)
            if (own[i] != others[i]) return own[i] < others[i] ? -1 : 1;
        // Makes 1.4 smaller than 1.4.0, and an empty version smaller than any with numbers.
        return own.Length.CompareTo(others.Length);
    }

    public int CompareTo(string s) => CompareTo(new VersionCode(s));
    public int CompareTo(object obj) => obj is VersionCode other ? CompareTo(other) : 0;

    public bool Equals(VersionCode other) => CompareTo(other) == 0;
    public override bool Equals(object obj) => obj is VersionCode other && Equals(other);

    public override int GetHashCode()
    {
        var hash = new HashCode();
        foreach (var part in Parts) hash.Add(part);
        return hash.ToHashCode();
    }

    /// <summary>
    /// Writes the numbers as parsed, not the text given: "1.x.03" comes back as "1.0.3".
    /// </summary>
    public override string ToString() => string.Join('.', Parts);

    public static bool operator ==(VersionCode a, VersionCode b) => a.CompareTo(b) == 0;
    public static bool operator !=(VersionCode a, VersionCode b) => a.CompareTo(b) != 0;
    public static bool operator <(VersionCode a, VersionCode b) => a.CompareTo(b) < 0;
    public static bool operator >(VersionCode a, VersionCode b) => a.CompareTo(b) > 0;
    public static bool operator <=(VersionCode a, VersionCode b) => a.CompareTo(b) <= 0;
    public static bool operator >=(VersionCode a, VersionCode b) => a.CompareTo(b) >= 0;

    /// <summary>
    /// Allows blanks around the number and a sign, so "-3" gives -3. "12b", an empty part or a
    /// number too large for an int gives 0.
    /// </summary>
    public static int Parse(string s) => int.TryParse(s, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
