namespace Engine;

/// <summary>Asks what is where, and makes the physics step: bodies move, then touches are reported.</summary>
/// <remarks>
/// All queries see where things are at that moment, sensors and solid colliders alike. Layers are bits, 1 for layer 0.
/// What is found comes in the order in which the colliders were enabled, as much of it as there is room for.
/// </remarks>
public static class Physics
{
    public const int AllLayers = -1;

    static Sliding sliding = null!;
    static Touches touches = null!;

    internal static ColliderSet Colliders { get; private set; } = null!;
    internal static List<Body> Moving { get; } = [];

    static Physics() => Reset();

    /// <summary>What overlaps a circle.</summary>
    public static int Overlap(Vector2 center, float radius, Span<Collider> found, int layers = AllLayers)
    {
        Colliders.Update();
        var circle = Shape.Circle(center, radius);
        var count = 0;
        foreach (var slot in Colliders.Near(circle.Bounds))
        {
            if (count == found.Length) break;
            var other = Colliders[slot]!;
            if (IsOn(other, layers) && other.Overlaps(circle)) found[count++] = other;
        }
        return count;
    }

    /// <summary>What overlaps the collider, without itself. It need not be enabled.</summary>
    public static int Overlap(Collider collider, Span<Collider> found, int layers = AllLayers)
    {
        Colliders.Update();
        collider.Shape = collider.Measure();
        var count = 0;
        foreach (var slot in Colliders.Near(collider.Shape.Bounds))
        {
            if (count == found.Length) break;
            var other = Colliders[slot]!;
            if (IsOn(other, layers) && !ReferenceEquals(other, collider) && AreTouching(collider, other)) found[count++] = other;
        }
        return count;
    }

    /// <summary>What covers a point.</summary>
    public static int At(Vector2 point, Span<Collider> found, int layers = AllLayers) => Overlap(point, 0, found, layers);

    /// <summary>The first that a ray meets. What it starts in counts, at distance 0.</summary>
    public static bool Ray(Vector2 from, Vector2 direction, float length, out RayHit hit, int layers = AllLayers)
    {
        hit = default;
        return Ray(from, direction, length, new Span<RayHit>(ref hit), layers) > 0;
    }

    /// <summary>All that a ray meets, the nearest first.</summary>
    public static int Ray(Vector2 from, Vector2 direction, float length, Span<RayHit> found, int layers = AllLayers)
    {
        Colliders.Update();
        direction = direction.Normalized();
        var end = from + direction * length;
        var count = 0;
        foreach (var slot in Colliders.Near(Rect.Between(Vector2.Min(from, end), Vector2.Max(from, end))))
        {
            var collider = Colliders[slot]!;
            if (!IsOn(collider, layers)) continue;
            var distance = collider.Enter(from, direction, length);
            if (distance <= length) Insert(found, ref count, new RayHit(collider, from + direction * distance, distance));
        }
        return count;
    }

    internal static void Solids(int layers, List<Collider> found)
    {
        Colliders.Update();
        for (var i = 0; i < Colliders.Count; i++)
            if (Colliders[i] is { IsSolid: true } solid && IsOn(solid, layers)) found.Add(solid);
    }

    internal static bool AreTouching(Collider a, Collider b) =>
        b is TileCollider ? a is not TileCollider && b.Overlaps(a.Shape) : a.Overlaps(b.Shape);

    internal static void Step()
    {
        if (Time.Step <= 0) return;
        foreach (var body in Moving)
            if (body.Moves) body.Move(sliding);
        Moving.Clear();
        Colliders.Update();
        touches.Step();
    }

    internal static void Reset()
    {
        Moving.Clear();
        Colliders = new ColliderSet();
        sliding = new Sliding(Colliders);
        touches = new Touches(Colliders);
    }

    static bool IsOn(Collider collider, int layers) => (1 << collider.SceneObject.Layer & layers) != 0;

    static void Insert(Span<RayHit> found, ref int count, in RayHit hit)
    {
        if (count < found.Length) count++;
        else if (count == 0 || found[^1].Distance <= hit.Distance) return;
        var at = count - 1;
        for (; at > 0 && found[at - 1].Distance > hit.Distance; at--) found[at] = found[at - 1];
        found[at] = hit;
    }
}
