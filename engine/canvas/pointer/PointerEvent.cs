namespace Engine;

/// <summary>A pointer at the moment in which widgets are told of it.</summary>
public readonly record struct PointerEvent
{
    /// <summary>0 is the mouse and the first finger.</summary>
    public int Id { get; init; }

    /// <summary>Pixels from the lower left corner of the picture.</summary>
    public Vector2 Position { get; init; }

    /// <summary>The same point in the space that the world and the canvas share.</summary>
    public Vector2 World { get; init; }

    /// <summary>Where it went down, in pixels.</summary>
    public Vector2 PressedAt { get; init; }

    /// <summary>The frontmost widget under it.</summary>
    public SceneObject? Over { get; init; }

    /// <summary>What it drags.</summary>
    public SceneObject? Dragged { get; init; }

    /// <summary>Notches of the wheel; up is positive.</summary>
    public float Wheel { get; init; }

    /// <summary>Where it is in the own coordinates of a rectangle.</summary>
    public Vector2 In(Transform space) => Vector2.Transform(World, space.ToLocal);
}
