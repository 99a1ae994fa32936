/*
 * Follows one pointer through Press, Move and Release and turns it into grips, presses, drags,
 * drops and clicks. Press notes who may take part, Move opens the drag once the pointer is far
 * enough away, and Release settles what is still open. The state is static, so there is one grip
 * at a time, and handlers are reached through PointerTargets.
 */
namespace Engine;

/// <summary>What the pointer holds between going down and coming up.</summary>
static class Grip
{
    static SceneObject? hit, pressed, clickable, dragged;
    /// <summary>
    /// Release leaves dragTold as it is, so HasMoved still answers for the last grip until the next
    /// Press.
    /// </summary>
    static bool isDown, dragTold;
    static Vector2 pressedAt, last;

    /// <summary>It has moved too far for a tap.</summary>
    public static bool HasMoved => dragTold;

    /// <summary>
    /// While the dragged object is inactive it hears neither OnDrag nor OnEndDrag.
    /// </summary>
    public static SceneObject? Dragged => dragged != null && dragged!.ActiveInHierarchy ? dragged : null;
    public static Vector2 PressedAt => pressedAt;

    public static void Press(SceneObject? open, in PointerEvent pointer)
    {
        // A grip that is still open ends first, so its holder gets OnPointerUp; null rules out a
        // drop or a click.
        Release(null, pointer);
        isDown = true;
        dragTold = false;
        hit = open;
        pressedAt = last = pointer.Position;
        pressed = PointerTargets.Find<IPointerPress>(open);
        clickable = PointerTargets.Find<IPointerClick>(open);
        for (var at = open; at is not null; at = at.Parent)
            PointerTargets.Tell<IDraggable>(at, pointer, static (handler, e) => handler.OnGrip(e));
        PointerTargets.Tell<IPointerPress>(pressed, pointer, static (handler, e) => handler.OnPointerDown(e));
    }

    /// <summary>The release will be no click.</summary>
    public static void DropClick() => clickable = null;

    public static void Move(in PointerEvent pointer)
    {
        if (!isDown || pointer.Position == last) return;
        last = pointer.Position;
        if (!dragTold)
        {
            if (Vector2.Distance(pointer.Position, pressedAt) < CanvasInput.DragThreshold) return;
            dragTold = true;
            BeginDrag(pointer);
        }
        PointerTargets.Tell<IDraggable>(Dragged, pointer with { Dragged = Dragged }, static (handler, e) => handler.OnDrag(e));
    }

    /// <param name="open">What lies under the pointer; null where nothing may be clicked or dropped.</param>
    public static void Release(SceneObject? open, in PointerEvent pointer)
    {
        if (!isDown) return;
        isDown = false;
        var (was, held, clicks) = (Dragged, pressed, clickable);
        // Emptied before anyone is told, so a handler that calls back into Grip finds nothing
        // held.
        hit = pressed = clickable = dragged = null;
        var what = pointer with { Dragged = was };

        PointerTargets.Tell<IPointerPress>(held, what, static (handler, e) => handler.OnPointerUp(e));
        if (was != null)
        {
            PointerTargets.Tell<IDropTarget>(PointerTargets.Find<IDropTarget>(open), what, static (handler, e) => handler.OnDrop(e));
            PointerTargets.Tell<IDraggable>(was, what, static (handler, e) => handler.OnEndDrag(e));
        }
        else if (clicks != null && ReferenceEquals(clicks, PointerTargets.Find<IPointerClick>(open)))
        {
            PointerTargets.Tell<IPointerClick>(clicks, what, static (handler, e) => handler.OnPointerClick(e));
        }
    }

    /// <summary>
    /// Forgets the grip silently: nobody gets OnPointerUp or OnEndDrag.
    /// </summary>
    public static void Reset()
    {
        hit = pressed = clickable = dragged = null;
        isDown = false;
    }

    static void BeginDrag(in PointerEvent pointer)
    {
        for (var at = hit; at is not null && dragged is null; at = at.Parent)
        {
            var drags = PointerTargets.Handles<IDraggable>(at);
            // A draggable that refuses is passed over without OnBeginDrag, and the climb goes on
            // to its parent.
            if (drags && !Takes(at, pointer)) continue;
            if (drags) dragged = at;
            // Plain IDragStart objects below the taker hear this with Dragged still null.
            PointerTargets.Tell<IDragStart>(at, pointer with { Dragged = dragged }, static (handler, e) => handler.OnBeginDrag(e));
        }
        if (dragged is null || ReferenceEquals(dragged, pressed)) return;
        // From here on the press belongs to the drag, as when a list is scrolled by one of its buttons.
        var held = pressed;
        // Cleared first, so that Release doesn't send a second OnPointerUp.
        pressed = null;
        PointerTargets.Tell<IPointerPress>(held, pointer with { Dragged = dragged }, static (handler, e) => handler.OnPointerUp(e));
    }

    static bool Takes(SceneObject o, in PointerEvent pointer)
    {
        // One running draggable that refuses speaks for the whole object.
        foreach (var component in o.ComponentList)
            if (component is { Running: true } and IDraggable draggable && !draggable.TakesDrag(pointer)) return false;
        return true;
    }
}
