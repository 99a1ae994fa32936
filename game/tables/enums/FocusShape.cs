/// <summary>The shape of the tutorial's spotlight.</summary>
public enum FocusShape
{
    /// <summary>That of the picture in it.</summary>
    Inherit = 0,
    Rect = 1,
    RoundRect = 2,
}
