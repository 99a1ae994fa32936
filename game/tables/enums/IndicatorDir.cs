/// <summary>
/// Gives an indicator one of two directions, Up being the default.
/// </summary>
public enum IndicatorDir
{
    Up = 0,
    Down = 1,
}
