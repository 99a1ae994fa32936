using SkiaSharp;

namespace Engine;

/// <summary>The font of all texts.</summary>
public static class TextFont
{
    static FontAsset asset = new(
        "NanumSquareRound", "NanumSquareRoundOTF", "NanumGothic", "Nanum Gothic", "Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans KR", "Noto Sans CJK KR");

    static FontFace? regular, bold;

    /// <summary>Set it before the first text is measured.</summary>
    public static FontAsset Asset
    {
        get => asset;
        set
        {
            asset = value;
            regular = bold = null;
        }
    }

    internal static FontFace Get(bool isBold) =>
        isBold ? bold ??= new FontFace(asset.Families, SKFontStyle.Bold) : regular ??= new FontFace(asset.Families, SKFontStyle.Normal);
}
