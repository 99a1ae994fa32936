using SkiaSharp;

namespace Engine;

/// <summary>The font of all texts.</summary>
public static class TextFont
{
    static string[] families =
    [
        "NanumSquareRound", "NanumSquareRoundOTF", "NanumGothic", "Nanum Gothic", "Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans KR", "Noto Sans CJK KR",
    ];

    static FontFace? regular, bold;

    /// <summary>The first that is installed is taken. Set it before the first text is measured.</summary>
    public static IReadOnlyList<string> Families
    {
        get => families;
        set
        {
            families = [.. value];
            regular = bold = null;
        }
    }

    internal static FontFace Get(bool isBold) =>
        isBold ? bold ??= new FontFace(families, SKFontStyle.Bold) : regular ??= new FontFace(families, SKFontStyle.Normal);
}
