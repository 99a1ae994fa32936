/*
 * Carries the four channels of a Color in public fields and converts implicitly both ways, without
 * clamping or rounding.
 */
namespace Vantor;

[Serializable]
public struct SerializeColor(float pr, float pg, float pb, float pa)
{
    public float r = pr, g = pg, b = pb, a = pa;

    public static implicit operator SerializeColor(Color c) => new(c.R, c.G, c.B, c.A);

    public static implicit operator Color(SerializeColor c) => new(c.r, c.g, c.b, c.a);
}
