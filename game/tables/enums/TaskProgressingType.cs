public enum TaskProgressingType
{
    AddValue = 0,
    /// <summary>Each task counts once, whatever its value.</summary>
    OnlyOne = 1,
}
