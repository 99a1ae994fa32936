/// <summary>
/// Places a dialogue at one of three heights, bottom by default.
/// </summary>
public enum DialoguePosition
{
    Bottom = 0,
    Mid = 1,
    Top = 2,
}
