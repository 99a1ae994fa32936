/*
 * Multiplying an angle by one of these factors converts it.
 */
namespace Engine;

public static class Angles
{
    public const float ToDegrees = 57.29578f;
    public const float ToRadians = 0.017453292f;
}
