namespace KOL.Vantor;

public static class EnumExtensions
{
    /// <summary>The number of a value; only for enumerations that are stored as int.</summary>
    public static int ToInt(this Enum value) => (int)(object)value;
}
