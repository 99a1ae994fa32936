namespace Tests;

// How it gets to the people.
sealed partial class Robot
{
    const float Near = 2, Corner = 0.3f;

    /// <summary>So far it sees wild creatures.</summary>
    const float Sight = 12;

    /// <summary>What it tries to catch in each field; one more after each defeat.</summary>
    const int Catches = 3;

    static readonly (Key Key, Vector2 Way)[] keys = [(Key.W, Vector2.UnitY), (Key.S, -Vector2.UnitY), (Key.A, -Vector2.UnitX), (Key.D, Vector2.UnitX)];

    readonly HashSet<Key> held = [];
    readonly List<Vector3> wayToWild = [];
    CreatureFieldActor chased;
    Vector2 stoodAt;
    int stoodFor, aside;
    int catchField, tried;

    /// <summary>Along the dashed line, and talks to whoever stands at its end. Who has room in the team turns aside for wild creatures.</summary>
    void Walk(PlayerFieldActor tamer)
    {
        var at = tamer.Position.XY();
        if (catchField != User.Stage.FieldLevel) (catchField, tried) = (User.Stage.FieldLevel, 0);
        if (FindWild(at) is { } wild)
        {
            Paths.Find(tamer.Position, wild.Position, Remember);
            if (Vector2.Distance(wild.Position.XY(), at) < Near && Engage("Capture")) tried++;
            else if (wayToWild.Count > 1) Hold(Around(at, Next(wayToWild, at) - at));
            return;
        }
        var line = World.Find<PathDisplayManager>().lineRenderer.Points;
        if (line.Count == 0 || FieldActorManager.Instance.GetTargetActor() is not { } next) LetGo();
        else if (Vector2.Distance(next.Position.XY(), at) > Near || !Engage("Battle") && !Engage("Talk")) Hold(Around(at, Next(line, at) - at));
    }

    FieldActor FindWild(Vector2 at)
    {
        if (User.Creature.GetOwnCreatureCount() >= FormationData.MAX_SLOT || tried >= Catches + Losses) return null;
        var around = FieldActorManager.Instance.Actors.OfType<CreatureFieldActor>().ToList();
        // The way to it may lead out of sight for a while.
        if (!around.Contains(chased)) chased = around.Where(wild => Vector2.Distance(wild.Position.XY(), at) < Sight).MinBy(wild => Vector2.Distance(wild.Position.XY(), at));
        return chased;
    }

    void Remember(Route route)
    {
        wayToWild.Clear();
        wayToWild.AddRange(route.Points);
    }

    bool Engage(string button)
    {
        if (Buttons(null).Find(found => found.SceneObject.Name == button && found.InParents<UINpcFieldActorEngage>() is not null) is not { } engaged) return false;
        LetGo();
        return Press(engaged.InParents<UINpcFieldActorEngage>(), button);
    }

    /// <summary>The end of the dash on which it stands.</summary>
    static Vector2 Next(List<Vector3> line, Vector2 at)
    {
        var (best, next) = (float.MaxValue, line[^1].XY());
        for (var i = 1; i < line.Count; i++)
        {
            var (from, to) = (line[i - 1].XY(), line[i].XY());
            var along = Math.Clamp(Vector2.Dot(at - from, to - from) / Math.Max((to - from).LengthSquared(), 0.0001f), 0, 1);
            var distance = Vector2.Distance(at, Vector2.Lerp(from, to, along));
            if (distance > best) continue;
            (best, next) = (distance, Vector2.Distance(at, to) < Corner && i + 1 < line.Count ? line[i + 1].XY() : to);
        }
        return next;
    }

    /// <summary>Who walks on the spot tries it a step further left or right.</summary>
    Vector2 Around(Vector2 at, Vector2 way)
    {
        stoodFor = held.Count > 0 && Vector2.Distance(at, stoodAt) < 0.05f ? stoodFor + 1 : 0;
        stoodAt = at;
        if (stoodFor > 5) (stoodFor, aside) = (0, random.Next(2) == 0 ? 5 : -5);
        if (aside == 0) return way;
        var turned = aside > 0 ? new Vector2(way.Y, -way.X) : new Vector2(-way.Y, way.X);
        aside -= Math.Sign(aside);
        return turned;
    }

    void Hold(Vector2 way)
    {
        var to = way.Normalized();
        foreach (var (key, direction) in keys)
        {
            if (Vector2.Dot(to, direction) > 0.38f)
            {
                if (held.Add(key)) Input.PressKey(key);
            }
            else if (held.Remove(key)) Input.ReleaseKey(key);
        }
    }

    void LetGo()
    {
        foreach (var key in held) Input.ReleaseKey(key);
        held.Clear();
    }
}
