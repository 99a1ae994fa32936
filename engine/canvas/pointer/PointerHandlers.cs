namespace Engine;

// A component that implements one of these takes part in pointer input. An event goes to the nearest object, from the
// frontmost widget under the pointer upwards, that has a running component for it.

public interface IPointerHover
{
    void OnPointerEnter(PointerEvent eventData) { }
    void OnPointerExit(PointerEvent eventData) { }
}

public interface IPointerPress
{
    void OnPointerDown(PointerEvent eventData) { }
    /// <summary>The pointer was released, wherever it is now, or somebody else drags with it from here on.</summary>
    void OnPointerUp(PointerEvent eventData) { }
}

/// <summary>Pressed and released on the same object without a drag in between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent eventData);
}

/// <summary>Hears that a drag begins, also one that an object further up takes.</summary>
public interface IDragStart
{
    void OnBeginDrag(PointerEvent eventData);
}

public interface IDraggable : IDragStart
{
    /// <summary>The pointer went down on it or inside it, and a drag may follow.</summary>
    void OnGrip(PointerEvent eventData) { }
    /// <summary>False leaves the drag to the next one further up.</summary>
    bool TakesDrag(PointerEvent eventData) => true;
    void OnDrag(PointerEvent eventData);
    void OnEndDrag(PointerEvent eventData) { }
}

/// <summary>Something that was dragged is released over it; it is told before the end of the drag.</summary>
public interface IDropTarget
{
    void OnDrop(PointerEvent eventData);
}

public interface IWheelTarget
{
    /// <summary>False leaves the wheel to the next one further up.</summary>
    bool TakesWheel(PointerEvent eventData) => true;
    void OnWheel(PointerEvent eventData);
}

/// <summary>Becomes the one selected object when it is pressed. A press elsewhere ends that.</summary>
public interface ISelectTarget
{
    void OnSelected(PointerEvent eventData) { }
    void OnDeselect(PointerEvent eventData) { }
}

/// <summary>A tap on a collider of its object or of one below it, also where widgets cover it: <see cref="CanvasInput.ListUnderPointer"/> tells which.</summary>
public interface ITapTarget
{
    void OnTap(PointerEvent eventData);
}
