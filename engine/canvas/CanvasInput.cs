namespace Engine;

public enum PointerAction { Enter, Exit, Down, Up, Click, BeginDrag, Drag, EndDrag, Drop }

/// <summary>Turns the pointer into events of widgets. It goes on while scaled time stands still.</summary>
/// <remarks>What components can hear is in PointerHandlers.cs.</remarks>
public static class CanvasInput
{
    const float UsualDragThreshold = 10;

    static bool enabled = true;
    static float? dragThreshold;
    static SceneObject? selected;

    /// <summary>Off, no widget hears of anything; <see cref="Input"/> still has pointer and keys.</summary>
    public static bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (!value) LetGo();
        }
    }

    /// <summary>A drag begins once the pointer has moved so many pixels; by default, 10 canvas units.</summary>
    public static float DragThreshold
    {
        get => dragThreshold ?? UsualDragThreshold * Screen.Height / Canvas.ReferenceSize.Y;
        set => dragThreshold = value;
    }

    /// <summary>The frontmost widget under the pointer, or null.</summary>
    public static SceneObject? Over { get; private set; }

    /// <summary>The one object that was chosen last, such as the text input that is written in.</summary>
    public static SceneObject? Selected
    {
        get => selected != null && selected!.ActiveInHierarchy ? selected : null;
        set
        {
            if (ReferenceEquals(selected, value)) return;
            var before = selected;
            selected = value;
            var pointer = Pointer();
            PointerTargets.Tell<ISelectTarget>(before, pointer, static (handler, e) => handler.OnDeselect(e));
            if (ReferenceEquals(selected, value)) PointerTargets.Tell<ISelectTarget>(value, pointer, static (handler, e) => handler.OnSelected(e));
        }
    }

    /// <summary>Whether the keys belong to a text input.</summary>
    public static bool IsWriting => DebugGui.IsWriting || Selected?.Get<TextInput>() is not null;

    /// <summary>All widgets under the pointer, from front to back, whether they hear of it or not.</summary>
    public static void ListUnderPointer(List<Graphic> into) => PointerTargets.List(WorldOf(Input.Pointer), into);

    /// <summary>Presses, releases and clicks the object or what it is part of, as a tap does.</summary>
    public static void Click(SceneObject target, int pointerId = 0)
    {
        Send(PointerAction.Down, target, pointerId);
        Send(PointerAction.Up, target, pointerId);
        Send(PointerAction.Click, target, pointerId);
    }

    /// <summary>Sends a single event to the object or, where it has no ear for it, to what it is part of.</summary>
    public static void Send(PointerAction action, SceneObject target, int pointerId = 0, SceneObject? dragged = null)
    {
        var open = PointerTargets.Open(target);
        var pointer = Pointer() with { Id = pointerId, Over = target, Dragged = dragged };
        switch (action)
        {
            case PointerAction.Enter: Send<IPointerHover>(open, pointer, static (handler, e) => handler.OnPointerEnter(e)); break;
            case PointerAction.Exit: Send<IPointerHover>(open, pointer, static (handler, e) => handler.OnPointerExit(e)); break;
            case PointerAction.Down: Send<IPointerPress>(open, pointer, static (handler, e) => handler.OnPointerDown(e)); break;
            case PointerAction.Up: Send<IPointerPress>(open, pointer, static (handler, e) => handler.OnPointerUp(e)); break;
            case PointerAction.Click: Send<IPointerClick>(open, pointer, static (handler, e) => handler.OnPointerClick(e)); break;
            case PointerAction.BeginDrag: Send<IDragStart>(open, pointer, static (handler, e) => handler.OnBeginDrag(e)); break;
            case PointerAction.Drag: Send<IDraggable>(open, pointer, static (handler, e) => handler.OnDrag(e)); break;
            case PointerAction.EndDrag: Send<IDraggable>(open, pointer, static (handler, e) => handler.OnEndDrag(e)); break;
            case PointerAction.Drop: Send<IDropTarget>(open, pointer, static (handler, e) => handler.OnDrop(e)); break;
        }
    }

    internal static void Step()
    {
        ControlLooks.Step();
        if (!enabled || !Input.HasPointer) return;
        Over = DebugGui.TakesPointer ? null : PointerTargets.Front(WorldOf(Input.Pointer));
        var pointer = Pointer();
        var open = PointerTargets.Open(Over);

        Hover.Move(open, pointer);
        if (Input.PointerWentDown)
        {
            Selected = PointerTargets.Find<ISelectTarget>(open);
            Grip.Press(open, pointer);
            if (!DebugGui.TakesPointer) WorldTaps.Press(pointer.World);
        }
        Grip.Move(pointer);
        if (Input.PointerWentUp)
        {
            Grip.Release(open, pointer);
            if (!Grip.HasMoved) WorldTaps.Release(pointer);
        }
        if (Input.Wheel != 0) PointerTargets.Turn(open, pointer);
    }

    internal static void Reset()
    {
        enabled = true;
        dragThreshold = null;
        selected = Over = null;
        Hover.Reset();
        Grip.Reset();
        WorldTaps.Reset();
        ControlLooks.Reset();
    }

    static void LetGo()
    {
        var pointer = Pointer() with { Over = null };
        Over = null;
        Grip.Release(null, pointer);
        Hover.Move(null, pointer);
    }

    static void Send<T>(SceneObject? from, in PointerEvent pointer, Action<T, PointerEvent> call) where T : class =>
        PointerTargets.Tell(PointerTargets.Find<T>(from), pointer, call);

    static PointerEvent Pointer() => new()
    {
        Position = Input.Pointer,
        World = WorldOf(Input.Pointer),
        PressedAt = Grip.PressedAt,
        Over = Over,
        Dragged = Grip.Dragged,
        Wheel = Input.Wheel,
    };

    static Vector2 WorldOf(Vector2 pixel) => Camera.Main is { } camera
        ? camera.ScreenToWorld(pixel).XY()
        : (pixel / Screen.Size - new Vector2(0.5f)) * Canvas.ReferenceSize;
}
