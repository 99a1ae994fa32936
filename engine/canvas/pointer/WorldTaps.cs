/*
 * Remembers the tap target under the press and sends OnTap only if the same one is found again on
 * release.
 */
namespace Engine;

/// <summary>Taps on colliders of the world. The one that stands lowest on the map, and so in front, takes them.</summary>
static class WorldTaps
{
    static SceneObject? pressed;

    public static void Press(Vector2 point) => pressed = TargetAt(point);

    public static void Release(in PointerEvent pointer)
    {
        var was = pressed;
        pressed = null;
        if (was != null && ReferenceEquals(was, TargetAt(pointer.World)))
            PointerTargets.Tell<ITapTarget>(was, pointer, static (handler, e) => handler.OnTap(e));
    }

    public static void Reset() => pressed = null;

    static SceneObject? TargetAt(Vector2 point)
    {
        var found = new Many();
        var count = Physics.At(point, found);
        SceneObject? front = null;
        // Colliders with no tap target on or above them are skipped; of targets at Y 2 and 5 the
        // one at 2 wins, and on a tie the first found stays.
        foreach (var collider in found[..count])
            if (PointerTargets.Find<ITapTarget>(collider.SceneObject) is { } target
                && (front is null || target.Transform.Position.Y < front.Transform.Position.Y)) front = target;
        return front;
    }

    [System.Runtime.CompilerServices.InlineArray(64)]
    struct Many
    {
        /// <summary>
        /// The attribute repeats this one field 64 times, so no second field may be added.
        /// </summary>
        Collider first;
    }
}
