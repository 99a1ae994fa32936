/*
 * Keeps the list of entered widgets in step with the object under the pointer: first exits, then
 * enters, so going from one button to another in the same panel leaves the panel entered.
 */
namespace Engine;

/// <summary>Tells widgets when the pointer comes and goes. A widget stays entered while the pointer is on its children.</summary>
static class Hover
{
    static readonly List<SceneObject> entered = [];

    public static void Move(SceneObject? open, in PointerEvent pointer)
    {
        // Backwards, so that RemoveAt doesn't shift entries still to be checked.
        for (var i = entered.Count - 1; i >= 0; i--)
        {
            var left = entered[i];
            if (left != null && IsIn(left, open)) continue;
            entered.RemoveAt(i);
            PointerTargets.Tell<IPointerHover>(left, pointer, static (handler, e) => handler.OnPointerExit(e));
        }
        for (var at = open; at is not null; at = at.Parent)
        {
            if (!PointerTargets.Handles<IPointerHover>(at) || entered.Contains(at)) continue;
            entered.Add(at);
            PointerTargets.Tell<IPointerHover>(at, pointer, static (handler, e) => handler.OnPointerEnter(e));
        }
    }

    /// <summary>
    /// No OnPointerExit is sent.
    /// </summary>
    public static void Reset() => entered.Clear();

    /// <summary>
    /// An object is in itself, and null is in nothing, so a Move to null exits everything.
    /// </summary>
    public static bool IsIn(SceneObject outer, SceneObject? o)
    {
        for (; o is not null; o = o.Parent)
            if (ReferenceEquals(o, outer)) return true;
        return false;
    }
}
