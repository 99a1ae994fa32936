/// <summary>A figure can be touched wherever it is seen.</summary>
public class FigureTouch : NonGraphic
{
    Skeleton Skeleton => field ??= SceneObject.Get<Skeleton>();

    public override bool Covers(Vector2 point) => Skeleton.Covers(point);
}
