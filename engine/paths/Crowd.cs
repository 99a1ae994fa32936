namespace Engine;

/// <summary>
/// Lets agents pass each other: one goes round whoever stands in its way, and takes its share of keeping clear of the rest.
/// </summary>
sealed class Crowd
{
    const int Tries = 12;
    /// <summary>The horizon toward whoever an agent walks up to.</summary>
    const float Close = 0.1f;

    /// <summary>A member as it was when the step began.</summary>
    struct Figure
    {
        public Vector2 Position, Velocity;
        public float Speed, Radius;
        public bool Yields;
        /// <summary>On its way somewhere.</summary>
        public bool Heads;
    }

    /// <summary>Velocities in front of it are safe: the normal points there.</summary>
    readonly record struct Border(Vector2 Point, Vector2 Normal);

    readonly List<Avoidance> members = [];
    readonly List<(float Distance, int Index)> near = [];
    readonly List<Border> borders = [];
    Figure[] figures = [];

    public void Add(Avoidance member) => members.Add(member);
    public void Remove(Avoidance member) => members.Remove(member);

    public void Look()
    {
        if (figures.Length < members.Count) figures = new Figure[members.Count * 2];
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            var toWorld = member.Transform.ToWorld;
            member.Index = i;
            figures[i] = new Figure { Position = toWorld.Translation };
            if (member.Agent is not { } agent) continue;
            figures[i].Radius = agent.Radius * new Vector2(toWorld.M11, toWorld.M12).Length();
            figures[i].Velocity = agent.Velocity;
            figures[i].Speed = agent.Velocity.Length();
            figures[i].Yields = agent.Walks && !member.IsLocked;
            figures[i].Heads = agent.Walks && agent.Heads;
        }
    }

    /// <summary>The velocity nearest to the wanted one with which the member gets past the others.</summary>
    public Vector2 Steer(Avoidance member, PathAgent agent, Vector2 wanted, float seconds)
    {
        ref readonly var self = ref figures[member.Index];
        member.Notice(self.Position, wanted.Length(), seconds);
        if (!self.Yields || member.Squeezes) return wanted;
        Gather(member, agent.MaxSpeed);
        if (near.Count == 0) return wanted;

        wanted = GoRound(self, wanted, member, agent);
        borders.Clear();
        foreach (var (_, index) in near)
        {
            ref readonly var other = ref figures[index];
            borders.Add(Between(self, other, IsAim(other, agent) ? Close : member.Horizon));
        }
        return Allowed(wanted, agent.MaxSpeed);
    }

    /// <summary>Moves those apart who got into each other, as fast as they can walk.</summary>
    public void Part(float seconds)
    {
        for (var i = 0; i < members.Count; i++) figures[i].Position = members[i].Transform.Position.XY();
        for (var i = 0; i < members.Count; i++)
        {
            if (!figures[i].Yields || members[i].Squeezes) continue;
            var away = Vector2.Zero;
            for (var j = 0; j < members.Count; j++)
            {
                if (i == j || figures[j].Radius <= 0) continue;
                var apart = figures[i].Position - figures[j].Position;
                var radius = figures[i].Radius + figures[j].Radius;
                var squared = apart.LengthSquared();
                if (squared >= radius * radius) continue;
                var distance = MathF.Sqrt(squared);
                // Exactly on one spot, the first to have joined goes left.
                var direction = distance > 1e-4f ? apart / distance : new Vector2(i < j ? -1 : 1, 0);
                away += direction * ((radius - distance) * (figures[j].Yields ? 0.5f : 1));
            }
            if (away != Vector2.Zero) members[i].Agent!.Push(away, seconds);
        }
    }

    void Gather(Avoidance member, float speed)
    {
        near.Clear();
        ref readonly var self = ref figures[member.Index];
        for (var i = 0; i < members.Count; i++)
        {
            ref readonly var other = ref figures[i];
            if (i == member.Index || other.Radius <= 0) continue;
            var reach = self.Radius + other.Radius + (speed + other.Speed) * member.Horizon;
            var distance = Vector2.DistanceSquared(self.Position, other.Position);
            if (distance > reach * reach) continue;
            if (near.Count == member.MaxNeighbours)
            {
                if (near.Count == 0 || near[^1].Distance <= distance) continue;
                near.RemoveAt(near.Count - 1);
            }
            var at = near.Count;
            while (at > 0 && near[at - 1].Distance > distance) at--;
            near.Insert(at, (distance, i));
        }
    }

    /// <summary>Whoever stands on the destination is what the agent walks to, not what it walks round.</summary>
    static bool IsAim(in Figure other, PathAgent agent) =>
        Vector2.DistanceSquared(other.Position, agent.End) < other.Radius * other.Radius;

    /// <summary>Turns the way past those who stand on it or come along it, on one side until it is free again.</summary>
    Vector2 GoRound(in Figure self, Vector2 wanted, Avoidance member, PathAgent agent)
    {
        var speed = wanted.Length();
        if (speed < 1e-4f) return wanted;
        var straight = wanted / speed;
        if (!IsBlocked(self, straight, speed, agent, out _))
        {
            member.Side = 0;
            return wanted;
        }
        if (member.Side == 0)
        {
            var left = Vector2.Dot(straight, Past(self, straight, speed, agent, 1));
            var right = Vector2.Dot(straight, Past(self, straight, speed, agent, -1));
            member.Side = left > right + 1e-3f ? 1 : -1;
        }
        return Past(self, straight, speed, agent, member.Side) * speed;
    }

    /// <summary>The first free direction, turning to the left for 1 and to the right for -1. It can lead back out of a jam.</summary>
    Vector2 Past(in Figure self, Vector2 straight, float speed, PathAgent agent, int side)
    {
        var direction = straight;
        for (var turns = 0; turns < Tries && IsBlocked(self, direction, speed, agent, out var blocker); turns++)
            direction = Touching(blocker.Position - self.Position, self.Radius + blocker.Radius, side);
        return direction;
    }

    bool IsBlocked(in Figure self, Vector2 direction, float speed, PathAgent agent, out Figure blocker)
    {
        blocker = default;
        var nearest = Vector2.Distance(self.Position, agent.NextCorner);
        var blocked = false;
        foreach (var (_, index) in near)
        {
            ref readonly var other = ref figures[index];
            var to = other.Position - self.Position;
            var ahead = Vector2.Dot(to, direction);
            if (ahead <= 0 || ahead >= nearest || MathF.Abs(Cross(direction, to)) >= (self.Radius + other.Radius) * 0.95f) continue;
            if (other.Heads && Vector2.Dot(other.Velocity, direction) > speed * -0.2f || IsAim(other, agent)) continue;
            (nearest, blocker, blocked) = (ahead, other, true);
        }
        return blocked;
    }

    /// <summary>The direction that just touches a circle on that side.</summary>
    static Vector2 Touching(Vector2 to, float radius, int side)
    {
        var distance = to.Length();
        if (distance <= 1e-4f) return Vector2.UnitX;
        var sin = Math.Min(1, radius / distance);
        var cos = MathF.Sqrt(1 - sin * sin);
        to /= distance;
        return to * cos + new Vector2(-to.Y, to.X) * (sin * side);
    }

    /// <summary>Keeps the two from meeting within the time: of all relative velocities that would bring them together, the
    /// border is drawn at the nearest one that does not.</summary>
    static Border Between(in Figure self, in Figure other, float horizon)
    {
        var to = other.Position - self.Position;
        var toward = self.Velocity - other.Velocity;
        var radius = self.Radius + other.Radius;
        var distance = to.Length();
        var forward = distance > 1e-4f ? to / distance : Vector2.UnitX;
        // Those who got into each other must not go deeper.
        if (distance <= radius) return Share(self, other, -forward, Vector2.Dot(toward, forward));

        // In relative velocities, what leads to a clash is a cone with a round tip: the circle of the other, seen so far ahead.
        var beyondTip = toward - to / horizon;
        var along = Vector2.Dot(beyondTip, to);
        if (along < 0 && along * along > radius * radius * beyondTip.LengthSquared())
        {
            var length = beyondTip.Length();
            return Share(self, other, beyondTip / length, radius / horizon - length);
        }
        var sin = radius / distance;
        var sideways = new Vector2(-forward.Y, forward.X) * MathF.Sqrt(1 - sin * sin);
        var normal = (Cross(to, beyondTip) > 0 ? sideways : -sideways) - forward * sin;
        return Share(self, other, normal, -Vector2.Dot(toward, normal));
    }

    static Border Share(in Figure self, in Figure other, Vector2 normal, float missing) =>
        new(self.Velocity + normal * (missing * (other.Yields ? 0.5f : 1)), normal);

    /// <summary>Leaves the deepest breach first, again and again. Where no velocity is safe, it ends between the borders.</summary>
    Vector2 Allowed(Vector2 velocity, float maxSpeed)
    {
        for (var i = 0; i < Tries; i++)
        {
            var deepest = 1e-3f;
            var normal = Vector2.Zero;
            foreach (var border in borders)
            {
                var depth = Vector2.Dot(border.Point - velocity, border.Normal);
                if (depth > deepest) (deepest, normal) = (depth, border.Normal);
            }
            if (normal == Vector2.Zero) break;
            velocity += normal * deepest;
            if (velocity.LengthSquared() > maxSpeed * maxSpeed) velocity = Vector2.Normalize(velocity) * maxSpeed;
        }
        return velocity;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
