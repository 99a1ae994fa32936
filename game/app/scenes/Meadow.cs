/// <summary>A sunny place where creatures pass the time: behind the title, and in the lobby as long as there is no field.</summary>
public partial class Meadow : Component
{
    public static readonly Color Sky = Color.Hex("#a8e0f5");

    static readonly Color far = Color.Hex("#a5da82"), near = Color.Hex("#86cb62"), ground = Color.Hex("#72bb50"), shadow = Color.Hex("#3b2a3a").WithAlpha(0.25f);

    /// <summary>The skeletons of the creatures.</summary>
    public IReadOnlyList<string> Visitors = [];

    /// <summary>They walk about instead of standing in a row.</summary>
    public bool Stroll;

    protected override void WhenCreated()
    {
        Put(Circle(2.5f, Color.Hex("#ffe28a").WithAlpha(0.35f)), 4.6f, 2.5f);
        Put(Circle(1.9f, Color.Hex("#ffe28a")), 4.6f, 2.5f);
        for (var i = 0; i < 3; i++) Put(Cloud(from: i * 6.3f), 0, 2.1f + i % 2 * 0.7f);
        Put(Oval(17, 8, far), -4.6f, -3.2f);
        Put(Oval(20, 8, near), 5.2f, -3.8f);
        Put(Oval(44, 8, ground), 0, -4.9f);
        Grow();
        for (var i = 0; i < Visitors.Count; i++) Put(Visitor(Visitors[i]), (i + 0.5f - Visitors.Count / 2f) * 3.1f, -1.9f - i % 2 * 0.5f);
    }

    void Put(SceneObject what, float x, float y)
    {
        what.Transform.LocalPosition = new Vector3(x, y, 0);
        SceneObject.Add(what);
    }

    static SceneObject Circle(float size, Color color) => new("Circle") { new ShapeRenderer { Size = new Vector2(size), Fill = color, SortingLayer = "Ground" } };

    static SceneObject Oval(float width, float height, Color color)
    {
        var oval = Circle(width, color);
        oval.Transform.LocalScale = new Vector3(1, height / width, 1);
        return oval;
    }

    static SceneObject Cloud(float from)
    {
        var cloud = new SceneObject("Cloud") { new Drifts(from) };
        for (var i = 0; i < 3; i++)
        {
            var puff = Circle(1.1f - MathF.Abs(i - 1) * 0.35f, Color.White);
            puff.Transform.LocalPosition = new Vector3((i - 1) * 0.55f, i == 1 ? 0.1f : -0.08f, 0);
            cloud.Add(puff);
        }
        return cloud;
    }

    public static SkeletonData Figure(string visitor) => ResourceManager.Get<SkeletonData>("skeletons/" + visitor);

    SceneObject Visitor(string name)
    {
        var visitor = new SceneObject(name) { new Skeleton { Data = Figure(name), FirstClip = "Idle", SortingLayer = "Object" } };
        visitor.Add(Shadow(1.3f));
        if (Stroll) visitor.Add(new Strolls());
        return visitor;
    }

    /// <summary>For whoever stands on the meadow.</summary>
    public static SceneObject Shadow(float width)
    {
        var oval = Oval(width, width * 0.25f, shadow);
        oval.Get<ShapeRenderer>().SortingOrder = 1;
        return oval;
    }

    /// <summary>Where it is depends on the time alone, so the sky goes on from the title to the lobby.</summary>
    class Drifts(float from) : Component
    {
        const float Speed = 0.12f, Sky = 19;

        protected override void WhenCreated() => Drift();

        protected override void EachFrame() => Drift();

        void Drift() => Transform.LocalPosition = Transform.LocalPosition with { X = (float)((from + 3.5 + Time.Now * Speed) % Sky) - Sky / 2 };
    }
}
