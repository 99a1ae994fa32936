/// <summary>Turns the pointer into drags on the map. As long as one of these is active, the player can arrange the units.</summary>
public class FormationInputHandler : Component
{
    /// <summary>With the place in the world, as the others. Whoever arranges units hears the pointer of every active handler.</summary>
    public static event Action<Vector2> OnDragStart;
    public static event Action<Vector2> OnDragEnd;
    public static event Action<Vector2> OnDrag;

    bool isDragging;

    protected override void EachFrame()
    {
        if (Camera.Main is not { } camera) return;
        var position = camera.ScreenToWorld(Input.Pointer).XY();
        if (Input.PointerWentDown)
        {
            isDragging = true;
            OnDragStart?.Invoke(position);
        }
        else if (Input.PointerWentUp && isDragging)
        {
            isDragging = false;
            OnDragEnd?.Invoke(position);
        }
        else if (isDragging) OnDrag?.Invoke(position);
    }
}
