/*
 * Holds one ray result; Distance is 0 when the ray starts inside.
 */
namespace Engine;

public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);
