/*
 * Searches what is drawn for the widgets under a point, and climbs through parents to objects with
 * running handlers. Front, List and IsOpen read the drawing list from its end, where the frontmost
 * stands, and share IsHit as their test. Tell then delivers an event to the components of one
 * object. Nothing is kept between calls; the lists are rented.
 */
namespace Engine;

/// <summary>Finds what lies under a point and who hears of it.</summary>
static class PointerTargets
{
    /// <summary>The frontmost widget, or null.</summary>
    public static SceneObject? Front(Vector2 point)
    {
        using var lease = Buffers<Renderer>.Rent(out var drawn);
        Picture.List(drawn);
        for (var i = drawn.Count - 1; i >= 0; i--)
            if (drawn[i] is Graphic graphic && IsHit(graphic, point)) return graphic.SceneObject;
        return null;
    }

    /// <summary>All widgets from front to back.</summary>
    public static void List(Vector2 point, List<Graphic> found)
    {
        using var lease = Buffers<Renderer>.Rent(out var drawn);
        Picture.List(drawn);
        for (var i = drawn.Count - 1; i >= 0; i--)
            if (drawn[i] is Graphic graphic && IsHit(graphic, point)) found.Add(graphic);
    }

    /// <summary>Whether widgets in front of it leave some of it to the pointer.</summary>
    public static bool IsOpen(Graphic graphic)
    {
        if (!ReferenceEquals(Open(graphic.SceneObject), graphic.SceneObject)) return false;
        Span<Vector2> free = stackalloc Vector2[9];
        for (var i = 0; i < free.Length; i++)
        {
            // Nine samples in a grid at 0.1, 0.5 and 0.9 of each side: i = 5 gives column 2 and
            // row 1, so (0.9, 0.5).
            var part = new Vector2(0.1f + i % 3 * 0.4f, 0.1f + i / 3 * 0.4f);
            free[i] = Vector2.Transform(graphic.Area.Min + graphic.Area.Size * part, graphic.Transform.ToWorld);
        }
        using var lease = Buffers<Renderer>.Rent(out var drawn);
        Picture.List(drawn);
        for (var i = drawn.Count - 1; i >= 0 && !free.IsEmpty; i--)
        {
            if (ReferenceEquals(drawn[i], graphic)) return true;
            // Graphics of the object itself or below it don't count as covering it.
            if (drawn[i] is not Graphic inFront || Hover.IsIn(graphic.SceneObject, inFront.SceneObject)) continue;
            for (var point = free.Length - 1; point >= 0; point--)
            {
                if (!IsHit(inFront, free[point])) continue;
                // The last free point takes the covered one's place and the span shrinks; counting
                // down, that point has been tested already.
                free[point] = free[^1];
                free = free[..^1];
            }
        }
        // Either all nine points are covered, or the graphic isn't among what is drawn.
        return false;
    }

    /// <summary>Where to look for handlers: above the outermost group that refuses input.</summary>
    public static SceneObject? Open(SceneObject? hit)
    {
        var open = hit;
        // Climbs to the root without stopping, so of two nested groups that refuse, the outer one
        // decides; the result is null if that one has no parent.
        for (var at = hit; at is not null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { Running: true, TakesInput: false }) open = at.Parent;
        return open;
    }

    public static SceneObject? Find<T>(SceneObject? from) where T : class
    {
        for (var at = from; at is not null; at = at.Parent)
            if (Handles<T>(at)) return at;
        return null;
    }

    public static bool Handles<T>(SceneObject o) where T : class
    {
        foreach (var component in o.ComponentList)
            if (component.Running && component is T) return true;
        return false;
    }

    /// <summary>An error in one handler is logged and stops nobody else.</summary>
    public static void Tell<T>(SceneObject? o, in PointerEvent what, Action<T, PointerEvent> call) where T : class
    {
        if (o == null) return;
        using var lease = Buffers<Component>.Rent(out var components);
        // A copy, since a handler may add or remove components; Running is asked just before each
        // call, as an earlier handler may have changed it.
        components.AddRange(o!.ComponentList);
        foreach (var component in components)
        {
            if (!component.Running || component is not T handler) continue;
            try
            {
                call(handler, what);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, component.ToString());
            }
        }
    }

    public static void Turn(SceneObject? from, in PointerEvent pointer)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            // The component that Get returns decides, but OnWheel then goes to each running wheel
            // target of the object.
            if (at.Get<IWheelTarget>() is not Component { Running: true } target || !((IWheelTarget)target).TakesWheel(pointer)) continue;
            Tell<IWheelTarget>(at, pointer, static (handler, e) => handler.OnWheel(e));
            return;
        }
    }

    static bool IsHit(Graphic graphic, Vector2 point)
    {
        if (!graphic.TakesPointer || graphic.Mask is { } mask && !mask.Area.Contains(point)) return false;
        // One group on the way out that doesn't block is enough to let the point through.
        for (var group = graphic.Group; group is not null; group = group.Outer)
            if (!group.BlocksPointer) return false;
        return graphic.Covers(point);
    }
}
