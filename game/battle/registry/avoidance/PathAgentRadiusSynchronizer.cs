/// <summary>Makes the collider of an object as large as its path agent.</summary>
public class PathAgentRadiusSynchronizer : Component
{
    PathAgent pathAgent;
    CircleCollider circleCollider;

    public void SynchronizeRadius()
    {
        Find();
        if (pathAgent == null || circleCollider == null) return;
        circleCollider.Radius = pathAgent.Radius;
        circleCollider.Offset = Vector2.Zero;
    }

    protected override void WhenCreated() => Find();

    void Find()
    {
        if (pathAgent == null) pathAgent = Get<PathAgent>();
        if (circleCollider == null) circleCollider = Get<CircleCollider>();
    }
}
