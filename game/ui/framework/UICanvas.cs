namespace UI;

/// <summary>What all widgets share.</summary>
public static class UICanvas
{
    static Material grayScaled;

    /// <summary>Leaves the greys of a picture.</summary>
    public static Material matGrayScaledSprite => grayScaled ??= Assets.Load<Material>("GrayscaledSprite");
}
