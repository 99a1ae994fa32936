/// <summary>An arrow on the edge of the screen points to whom the player has to see next, as long as they are out of sight.</summary>
public partial class UIDirectionIndicator : Component
{
    /// <summary>Whoever is inside can be seen.</summary>
    public RectTransform trackingArea;
    public RectTransform indicatorTransform;

    /// <summary>Between the arrow and the edge.</summary>
    public float edgeOffset = 20;

    public static Camera MainCamera => CameraManager.Instance?.MainCamera;

    public static Transform TargetUnit => FieldActorManager.Instance.GetTargetActor() is { } target && target != null ? target.Transform : null;

    public void UpdateIndicator()
    {
        if (indicatorTransform == null || trackingArea == null || MainCamera == null || TargetUnit is not { } target)
        {
            Hide();
            return;
        }
        var at = Vector2.Transform(target.Position.XY(), trackingArea.ToLocal);
        var area = trackingArea.Rect;
        if (area.Contains(at))
        {
            Hide();
            return;
        }
        var edge = EdgePoint(area, at, edgeOffset);
        indicatorTransform.SceneObject.Active = true;
        indicatorTransform.AnchoredPosition = edge - area.Center;
        var way = (at - edge).Normalized();
        indicatorTransform.Rotation = MathF.Atan2(way.Y, way.X) * Angles.ToDegrees;
    }

    /// <summary>Where the way from the middle to the point leaves the area.</summary>
    public static Vector2 EdgePoint(in Rect area, Vector2 to, float margin)
    {
        var direction = (to - area.Center).Normalized();
        var half = area.Size / 2 - new Vector2(margin);
        var isAboveOrBelow = MathF.Abs(direction.X) * half.Y <= MathF.Abs(direction.Y) * half.X;
        var length = isAboveOrBelow ? half.Y / MathF.Abs(direction.Y) : half.X / MathF.Abs(direction.X);
        return Vector2.Clamp(area.Center + direction * length, area.Center - half, area.Center + half);
    }

    protected override void WhenStarted() => Hide();

    protected override void AfterFrame() => UpdateIndicator();

    void Hide()
    {
        if (indicatorTransform != null) indicatorTransform.SceneObject.Active = false;
    }
}
