namespace Engine;

/// <summary>A box or a circle in the world: a box has no radius, a circle no half size.</summary>
/// <param name="Axis">The direction of the box's own x, of length 1.</param>
readonly record struct Shape(Vector2 Center, Vector2 Axis, Vector2 Half, float Radius)
{
    public static Shape Circle(Vector2 center, float radius) => new(center, Vector2.UnitX, Vector2.Zero, radius);

    /// <summary>A rectangle of the matrix's own space. A skewed one counts as the rectangle along its x axis.</summary>
    public static Shape Box(in Rect own, in Matrix3x2 toWorld)
    {
        var right = new Vector2(toWorld.M11, toWorld.M12);
        var width = right.Length();
        var height = new Vector2(toWorld.M21, toWorld.M22).Length();
        var axis = width > 1e-5f ? right / width : Vector2.UnitX;
        return new Shape(Vector2.Transform(own.Center, toWorld), axis, own.Size * 0.5f * new Vector2(width, height), 0);
    }

    public Rect Bounds
    {
        get
        {
            var along = Vector2.Abs(Axis);
            var reach = new Vector2(along.X * Half.X + along.Y * Half.Y, along.Y * Half.X + along.X * Half.Y) + new Vector2(Radius);
            return new Rect(Center - reach, reach * 2);
        }
    }

    /// <summary>How far it may move without jumping over anything that its middle keeps clear of.</summary>
    public float Reach => Radius + Math.Min(Half.X, Half.Y);

    public Shape At(Vector2 center) => this with { Center = center };

    public bool Contains(Vector2 point) => Overlaps(Circle(point, 0));

    /// <summary>Shapes that touch overlap too.</summary>
    public bool Overlaps(in Shape other)
    {
        if (IsRound) return (other.IsRound ? Vector2.DistanceSquared(Center, other.Center) : other.DistanceSquared(Center)) <= Squared(Radius + other.Radius);
        if (other.IsRound) return DistanceSquared(other.Center) <= Squared(Radius + other.Radius);
        return LeastOverlap(other, out _, out var depth) && depth >= 0;
    }

    /// <summary>The shortest move that takes this shape out of the other; false when they don't overlap.</summary>
    public bool WayOutOf(in Shape other, out Vector2 way, out float depth)
    {
        if (IsRound) return other.FreeRound(Center, Radius, out way, out depth);
        if (!other.IsRound) return LeastOverlap(other, out way, out depth) && depth > 0;
        var inside = FreeRound(other.Center, other.Radius, out way, out depth);
        way = -way;
        return inside;
    }

    /// <summary>Where a ray enters, as a distance along it: 0 when it starts inside, NaN when it misses.</summary>
    public float Enter(Vector2 from, Vector2 direction)
    {
        if (IsRound) return EnterCircle(from, direction);
        var start = ToOwn(from - Center);
        var along = ToOwn(direction);
        float enter = 0, leave = float.PositiveInfinity;
        return Cut(start.X, along.X, Half.X, ref enter, ref leave) && Cut(start.Y, along.Y, Half.Y, ref enter, ref leave) ? enter : float.NaN;
    }

    bool IsRound => Half == Vector2.Zero;

    Vector2 ToOwn(Vector2 v) => new(v.X * Axis.X + v.Y * Axis.Y, v.Y * Axis.X - v.X * Axis.Y);

    Vector2 ToWorld(Vector2 v) => new(v.X * Axis.X - v.Y * Axis.Y, v.X * Axis.Y + v.Y * Axis.X);

    /// <summary>From a point to the box, or to the middle of the circle.</summary>
    float DistanceSquared(Vector2 point) => Vector2.Max(Vector2.Abs(ToOwn(point - Center)) - Half, Vector2.Zero).LengthSquared();

    bool FreeRound(Vector2 point, float radius, out Vector2 way, out float depth)
    {
        var own = ToOwn(point - Center);
        var beyond = own - Vector2.Clamp(own, -Half, Half);
        var distance = beyond.Length();
        depth = radius + Radius - distance;
        if (distance > 1e-6f)
        {
            way = ToWorld(beyond / distance) * depth;
            return depth > 0;
        }
        // The middle is inside: out through the nearest side.
        var left = Half - Vector2.Abs(own);
        var sideways = left.X < left.Y;
        depth += sideways ? left.X : left.Y;
        way = ToWorld(sideways ? new Vector2(own.X < 0 ? -depth : depth, 0) : new Vector2(0, own.Y < 0 ? -depth : depth));
        return depth > 0;
    }

    /// <summary>Between two boxes: along the side on which they overlap least. False when some side parts them.</summary>
    bool LeastOverlap(in Shape other, out Vector2 way, out float depth)
    {
        way = default;
        depth = float.PositiveInfinity;
        var apart = Center - other.Center;
        return Least(Axis, this, other, apart, ref way, ref depth)
            && Least(new Vector2(-Axis.Y, Axis.X), this, other, apart, ref way, ref depth)
            && Least(other.Axis, this, other, apart, ref way, ref depth)
            && Least(new Vector2(-other.Axis.Y, other.Axis.X), this, other, apart, ref way, ref depth);
    }

    static bool Least(Vector2 side, in Shape a, in Shape b, Vector2 apart, ref Vector2 way, ref float depth)
    {
        var distance = Vector2.Dot(apart, side);
        var overlap = a.ReachAlong(side) + b.ReachAlong(side) - MathF.Abs(distance);
        if (overlap < 0) return false;
        if (overlap >= depth) return true;
        depth = overlap;
        way = side * (distance < 0 ? -overlap : overlap);
        return true;
    }

    float ReachAlong(Vector2 side)
    {
        var own = Vector2.Abs(ToOwn(side));
        return own.X * Half.X + own.Y * Half.Y;
    }

    float EnterCircle(Vector2 from, Vector2 direction)
    {
        var to = Center - from;
        if (to.LengthSquared() <= Radius * Radius) return 0;
        var nearest = Vector2.Dot(to, direction);
        var miss = to.LengthSquared() - nearest * nearest;
        return nearest < 0 || miss > Radius * Radius ? float.NaN : nearest - MathF.Sqrt(Radius * Radius - miss);
    }

    static bool Cut(float start, float along, float half, ref float enter, ref float leave)
    {
        if (along == 0) return MathF.Abs(start) <= half;
        var a = (-half - start) / along;
        var b = (half - start) / along;
        enter = Math.Max(enter, Math.Min(a, b));
        leave = Math.Min(leave, Math.Max(a, b));
        return enter <= leave;
    }

    static float Squared(float x) => x * x;
}
