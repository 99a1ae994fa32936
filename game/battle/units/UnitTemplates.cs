/// <summary>How units are built: a path agent on the unit itself; shadow, figure and sockets below it.</summary>
public static class UnitTemplates
{
    const float Radius = 0.4f;
    const float Height = 1.1f;

    static readonly Color shadow = Color.Hex("#3b2a3a").WithAlpha(0.25f);

    public static SceneObject Creature(SkeletonData figure) => Build(new Creature(), figure);

    public static SceneObject Tamer(SkeletonData figure) => Build(new Tamer(), figure);

    static SceneObject Build(Unit unit, SkeletonData figure)
    {
        unit.goShadow = new SceneObject("Shadow") { new ShapeRenderer { Size = new Vector2(Radius * 2, Radius * 0.5f), Fill = shadow } };
        return new SceneObject(unit.GetType().Name)
        {
            unit,
            new PathAgent { Radius = Radius },
            new Avoidance(),
            new UnitLocalAvoidance(),
            new SortingGroup(),
            new CircleCollider { Radius = Radius },
            unit.goShadow,
            Socket(UnitTransformSocket.Foot, 0),
            new SceneObject("Flip")
            {
                new UnitTransformSocketConnector { Socket = UnitTransformSocket.Flip },
                new SceneObject("Figure") { new Skeleton { Data = figure } },
                Socket(UnitTransformSocket.Head, Height),
                Socket(UnitTransformSocket.Body, Height / 2),
                Socket(UnitTransformSocket.Skill1, Height / 2),
                Socket(UnitTransformSocket.Skill2, Height / 2),
                Socket(UnitTransformSocket.Attack, Height / 2),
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
