namespace Vantor;

/// <summary>A range of whole numbers by its start and length.</summary>
[Serializable]
public struct SerializeRengeInt((int Start, int Length) range)
{
    public int start = range.Start, langth = range.Length;

    public static implicit operator SerializeRengeInt((int Start, int Length) range) => new(range);

    public static implicit operator (int Start, int Length)(SerializeRengeInt range) => (range.start, range.langth);
}
