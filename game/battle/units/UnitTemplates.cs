/// <summary>How units are built: a path agent on the unit itself; shadow, figure and sockets below it.</summary>
public static class UnitTemplates
{
    // Of the room that a figure takes on the ground; tails and wings reach over it.
    const float LeastRadius = 0.5f;
    const float MostRadius = 1;
    const float RadiusOfWidth = 0.36f;

    /// <summary>Of the body: what ends there still touches the circle around the feet.</summary>
    const float Middle = 0.55f;

    static readonly Color shadow = Color.Hex("#3b2a3a").WithAlpha(0.25f);

    /// <summary>All forms of all creatures, and the tamer whom clothes make somebody else.</summary>
    public static IEnumerable<Template> All =>
    [
        .. Table.CreatureEvo.Values.DistinctBy(static form => form.prefab).Select(static form => new Template(form.prefab, () => Creature(ResourceManager.Get<SkeletonData>("skeletons/" + form.spine)))),
        new Template("Tamer_Base", static () => Tamer(ResourceManager.TamerDefault)),
    ];

    public static SceneObject Creature(SkeletonData figure) => Build(new Creature(), figure);

    public static SceneObject Tamer(SkeletonData figure) => Build(new Tamer(), figure);

    static SceneObject Build(Unit unit, SkeletonData figure)
    {
        var skeleton = new Skeleton { Data = figure, SortingLayer = "Object" };
        var shape = new SceneObject("Figure") { skeleton };
        var box = skeleton.Figure;
        var height = figure is null ? Middle * 2 : box.Top;
        var radius = Math.Clamp(box.Width * RadiusOfWidth, LeastRadius, MostRadius);
        unit.goShadow = new SceneObject("Shadow") { new ShapeRenderer { Size = new Vector2(radius * 2, radius * 0.5f), Fill = shadow, SortingLayer = "Ground" } };
        return new SceneObject(unit.GetType().Name)
        {
            unit,
            new PathAgent { Radius = radius },
            new Avoidance(),
            new UnitLocalAvoidance(),
            new SortingGroup { SortingLayer = "Object" },
            new CircleCollider { Radius = radius },
            unit.goShadow,
            Socket(UnitTransformSocket.Foot, 0),
            new SceneObject("Flip")
            {
                new UnitTransformSocketConnector { Socket = UnitTransformSocket.Flip },
                shape,
                Socket(UnitTransformSocket.Head, height),
                Socket(UnitTransformSocket.Body, Middle),
                Socket(UnitTransformSocket.Skill1, Middle),
                Socket(UnitTransformSocket.Skill2, Middle),
                Socket(UnitTransformSocket.Attack, Middle),
            },
        };
    }

    static SceneObject Socket(UnitTransformSocket socket, float height)
    {
        var place = new SceneObject(socket.ToString()) { new UnitTransformSocketConnector { Socket = socket } };
        place.Transform.LocalPosition = new Vector3(0, height, 0);
        return place;
    }
}
