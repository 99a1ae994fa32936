namespace Engine;

/// <summary>Walks its object to a destination, in scaled time. It can be moved from outside at any moment and goes on from there.</summary>
public sealed class PathAgent : Component
{
    const float LooksEvery = 0.25f;

    readonly List<Vector2> corners = [];
    int next;
    Vector2 end, foundFor, stood;
    Avoidance? avoidance;
    bool hasEnd, searches;
    double looksAgainAt;

    public float MaxSpeed { get; set; } = 3;

    /// <summary>It grows with the object's scale.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>Keeps its way but stands still.</summary>
    public bool IsStopped { get; set; }

    /// <summary>It brakes over this last part of the way.</summary>
    public float SlowDownDistance { get; set; } = 0.6f;

    /// <summary>So near to a corner it turns to the next one.</summary>
    public float NextCornerDistance { get; set; } = 0.5f;

    /// <summary>What counts as having arrived.</summary>
    public float EndDistance { get; set; } = 0.2f;

    /// <summary>Stands still once it has arrived, instead of going to the exact point.</summary>
    public bool StopsWhenClose { get; set; }

    public Vector3 Position => Transform.Position;

    /// <summary>The own position until one is set. A place where nobody can walk counts as the nearest that can be reached.</summary>
    public Vector3 Destination
    {
        get => hasEnd ? end.WithZ(Position.Z) : Position;
        set
        {
            var point = value.XY();
            if (!float.IsFinite(point.X + point.Y)) throw new ArgumentException($"{this} can't walk to {value}.");
            searches |= !hasEnd || point != end;
            hasEnd = true;
            end = point;
        }
    }

    /// <summary>Along the way; without a destination infinite.</summary>
    public float RemainingDistance
    {
        get
        {
            if (!hasEnd) return float.PositiveInfinity;
            var at = Position.XY();
            if (searches || next >= corners.Count) return Vector2.Distance(at, end);
            var distance = Vector2.Distance(at, corners[next]);
            for (var i = next + 1; i < corners.Count; i++) distance += Vector2.Distance(corners[i - 1], corners[i]);
            return distance;
        }
    }

    /// <summary>At the end of its way.</summary>
    public bool HasArrived => RemainingDistance <= EndDistance;

    /// <summary>Looks for the way anew in the next step.</summary>
    public void Search() => searches = true;

    internal Vector2 Velocity { get; private set; }
    /// <summary>Wanted to move in the latest step.</summary>
    internal bool Heads { get; private set; }
    internal bool Walks => IsRunning && !IsStopped;
    internal Vector2 End => end;

    /// <summary>What it turns to now.</summary>
    internal Vector2 NextCorner => next < corners.Count ? corners[next] : Position.XY();

    protected internal override void WhenEnabled()
    {
        searches = true;
        Join(Get<Avoidance>());
        Paths.Agents.Add(this);
    }

    internal void Join(Avoidance? component)
    {
        avoidance = component;
        if (component is not null) component.Agent = this;
    }

    protected internal override void WhenDisabled()
    {
        Paths.Agents.Remove(this);
        Velocity = Vector2.Zero;
        // Back in a pool, it forgets where it was going.
        if (!SceneObject.ActiveInHierarchy) hasEnd = false;
    }

    internal void Step(Crowd crowd, float seconds)
    {
        var wanted = IsStopped ? Vector2.Zero : Plan(seconds);
        Heads = wanted != Vector2.Zero;
        if (!IsStopped && avoidance is { IsRunning: true }) wanted = crowd.Steer(avoidance, this, wanted, seconds);
        Walk(wanted, seconds);
    }

    /// <summary>The velocity that it would like best.</summary>
    Vector2 Plan(float seconds)
    {
        if (!hasEnd) return Vector2.Zero;
        var at = Position.XY();
        if (searches || Vector2.DistanceSquared(at, stood) > 1e-6f || Time.Now >= looksAgainAt) FindWay(at);
        while (next < corners.Count - 1 && Vector2.Distance(at, corners[next]) <= NextCornerDistance && Paths.IsClear(at, corners[next + 1])) next++;

        var remaining = RemainingDistance;
        if (next >= corners.Count || remaining < 1e-4f || StopsWhenClose && remaining <= EndDistance) return Vector2.Zero;
        var speed = remaining < SlowDownDistance ? MaxSpeed * MathF.Sqrt(remaining / SlowDownDistance) : MaxSpeed;
        return (corners[next] - at).Normalized() * Math.Min(speed, remaining / seconds);
    }

    /// <summary>Out of somebody's way, no faster than it walks.</summary>
    internal void Push(Vector2 by, float seconds)
    {
        var most = MaxSpeed * seconds;
        var length = by.Length();
        Move(length > most ? by * (most / length) : by);
    }

    void Walk(Vector2 velocity, float seconds)
    {
        Velocity = velocity;
        Move(velocity * seconds);
    }

    void Move(Vector2 by)
    {
        var at = Position;
        if (by != Vector2.Zero) Transform.Position = Paths.StayOnGround(at.XY(), by).WithZ(at.Z);
        stood = Position.XY();
    }

    void FindWay(Vector2 at)
    {
        searches = false;
        looksAgainAt = Time.Now + LooksEvery;
        if (Paths.IsClear(at, end))
        {
            corners.Clear();
            corners.Add(end);
        }
        else if (IsStillGood(at)) return;
        else
        {
            Paths.TryFind(at, end, corners);
            foundFor = end;
        }
        next = 0;
    }

    /// <summary>The destination moved a little, or not at all: then the old corners lead there too.</summary>
    bool IsStillGood(Vector2 at)
    {
        if (next >= corners.Count - 1 || !Paths.IsClear(at, corners[next])) return false;
        if (end == foundFor) return true;
        if (Vector2.Distance(end, foundFor) > RemainingDistance * 0.2f || !Paths.IsClear(corners[^2], end)) return false;
        corners[^1] = end;
        return true;
    }
}
