/// <summary>Asks which creatures are where, without allocating. A creature with two colliders there is found twice.</summary>
public static class CollisionUtility
{
    /// <summary>The layers on which units are, sensors included.</summary>
    public static readonly int EntityQuery = LayerMasks.Entity;

    public static void OverlapCircleNonAlloc(Vector3 point, float radius, int layerMask, List<Creature> creatures, Predicate<Creature> match) =>
        Take(Physics.Overlap(point.XY(), radius, TempCache.Colliders, layerMask), creatures, match);

    public static void Overlap(Collider collider, List<Creature> creatures, Predicate<Creature> match) =>
        OverlapColliderNonAlloc(collider, EntityQuery, creatures, match);

    public static void OverlapColliderNonAlloc(Collider collider, int filter, List<Creature> creatures, Predicate<Creature> match) =>
        Take(Physics.Overlap(collider, TempCache.Colliders, filter), creatures, match);

    /// <summary>What hangs on a creature, as a zone that it carries along, is not the creature.</summary>
    public static bool HasCreature(Collider collider, out Creature creature) => (creature = collider.Get<Creature>()) != null;

    static void Take(int count, List<Creature> creatures, Predicate<Creature> match)
    {
        creatures.Clear();
        for (var i = 0; i < count; i++)
            if (HasCreature(TempCache.Colliders[i], out var creature) && match(creature)) creatures.Add(creature);
    }
}
