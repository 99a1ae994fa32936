namespace Engine;

/// <summary>For components that want to know what touches a collider of their object.</summary>
/// <remarks>
/// Two colliders touch while they overlap, unless both are solid or belong to one body; neither has to move for it. Both
/// calls come from the physics step alone. An end also comes when either of them is disabled, pooled or destroyed, but an
/// object that has been activated anew since the begin hears no more of it.
/// </remarks>
public interface ITouches
{
    void TouchBegan(Collider other);
    void TouchEnded(Collider other);
}
