namespace Engine;

/// <summary>What the player sees: an upright view of the world around the position of its object.</summary>
public sealed class Camera : Component
{
    static Camera? main;
    float size = 3.6f;

    /// <summary>The running camera that the picture is drawn through, or null.</summary>
    public static Camera? Main => main == null || !main.IsRunning ? main = World.Find<Camera>() : main;

    public Color Background { get; set; } = Color.Black;

    /// <summary>Half the height of the view in world units.</summary>
    public float Size
    {
        get => size;
        set
        {
            if (size == value) return;
            size = value > 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "A camera sees a height above 0.");
            MarkChanged();
        }
    }

    /// <summary>The part of the world that is seen.</summary>
    public Rect View
    {
        get
        {
            var half = new Vector2(size * Screen.Aspect, size);
            return new Rect(Transform.Position.XY() - half, half * 2);
        }
    }

    /// <summary>Pixels from the lower left corner of the picture.</summary>
    public Vector2 WorldToScreen(Vector3 point)
    {
        var view = View;
        return (point.XY() - view.Min) / view.Size * Screen.Size;
    }

    public Vector3 ScreenToWorld(Vector2 pixel)
    {
        var view = View;
        return (view.Min + pixel / Screen.Size * view.Size).WithZ();
    }

    internal void MarkChanged()
    {
        if (SceneObject is null || Transform.Followers is null) return;
        foreach (var follower in Transform.Followers) follower.MarkMoved();
    }
}
