using SkiaSharp;

namespace Engine;

/// <summary>The font of all texts.</summary>
public static class TextFont
{
    static FontAsset asset = new(
        "NanumSquareRound", "NanumSquareRoundOTF", "NanumGothic", "Nanum Gothic", "Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans KR", "Noto Sans CJK KR");

    static Lazy<FontFace> regular = Face(SKFontStyle.Normal), bold = Face(SKFontStyle.Bold);

    /// <summary>Set it before the first text is measured.</summary>
    public static FontAsset Asset
    {
        get => asset;
        set
        {
            asset = value;
            (regular, bold) = (Face(SKFontStyle.Normal), Face(SKFontStyle.Bold));
        }
    }

    /// <summary>Opens both weights. Otherwise the first texts do, which takes a while; good on any thread.</summary>
    public static void Open() => _ = (regular.Value, bold.Value);

    internal static FontFace Get(bool isBold) => (isBold ? bold : regular).Value;

    static Lazy<FontFace> Face(SKFontStyle style) => new(() => new FontFace(asset.Families, style));
}
