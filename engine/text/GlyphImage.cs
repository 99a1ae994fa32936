namespace Engine;

/// <summary>Which drawing of a glyph is meant. Sizes are in pixels, shift, edge and blur in quarters of a pixel.</summary>
/// <param name="Shift">How far right of a whole pixel it stands.</param>
/// <param name="Edge">How much it is thickened all around.</param>
/// <param name="Blur">How far its edges run out.</param>
readonly record struct GlyphKey(ushort Font, ushort Glyph, ushort Size, byte Shift, byte Edge, byte Blur);

/// <summary>A drawn glyph.</summary>
/// <param name="Shape">In pixels, seen from the pen on the baseline.</param>
sealed record GlyphImage(GlyphPage Page, Rect Shape, Rect Uv);
