/// <summary>
/// Selects a folder in IOHelper, where both values lead to the same one.
/// </summary>
public enum ePathType
{
    ResourceSprite = 0,
    ResourceFont = 1,
}
