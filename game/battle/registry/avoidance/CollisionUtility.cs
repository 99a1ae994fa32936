/// <summary>Asks which creatures are where, without allocating.</summary>
public static class CollisionUtility
{
    static readonly Collider[] found = new Collider[256];

    public static void OverlapCircleNonAlloc(Vector3 point, float radius, int layerMask, List<Creature> creatures, Predicate<Creature> match) =>
        Take(Physics.Overlap(point.XY(), radius, found, layerMask), creatures, match);

    public static void Overlap(Collider collider, List<Creature> creatures, Predicate<Creature> match) =>
        Take(Physics.Overlap(collider, found, LayerMasks.Entity), creatures, match);

    public static bool HasCreature(Collider collider, out Creature creature) => (creature = collider.InParents<Creature>()) != null;

    static void Take(int count, List<Creature> creatures, Predicate<Creature> match)
    {
        creatures.Clear();
        for (var i = 0; i < count; i++)
            if (HasCreature(found[i], out var creature) && match(creature)) creatures.Add(creature);
    }
}
