/*
 * The search gives only the starting point; from there FindNext picks each creature to strike,
 * nearest first. Each hop marks the creature in m_Flags, draws a lightning from the previous
 * place, applies the effects and waits. The chain ends after ten hops or as soon as nobody
 * suitable is in reach.
 */
using KOL.Vantor.Table;

/// <summary>A lightning that jumps from creature to creature, to each only once and never through walls.</summary>
public class HitChainAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    const int MostHops = 10;
    const float Reach = 5;
    const float HopSeconds = 0.1f;
    const float LightningSeconds = 0.3f;

    readonly List<Creature> m_Targets = [];
    readonly HashSet<Creature> m_Flags = [];

    public override void Apply()
    {
        // Emptied for each use, so that creatures struck by the last one can be struck again.
        m_Targets.Clear();
        m_Flags.Clear();
        base.Apply();
    }

    public override IEnumerator<Wait> ApplyAsync()
    {
        Owner.UpdateSocketPosition(UnitTransformSocket.Attack);
        ActionTargetSearcher.Search(Skill.SearchTarget, Skill.EffectTarget, null);
        var from = Owner.GetSocket(UnitTransformSocket.Attack);
        var current = ActionTargetSearcher.GetUniqueTarget();
        for (var hop = 0; hop < MostHops; hop++)
        {
            // On the first hop the searched target is not yet flagged and lies at distance 0 from
            // itself, so it wins if it passes the same tests as the others.
            current = FindNext(current);
            if (Unit.IsInvalid(current)) yield break;
            m_Flags.Add(current);
            Show(from, current.Transform);
            from = current.Transform;
            // The hop number goes along with the effects: 0 for the first creature struck, at most
            // 9.
            Skill.ApplyEffects(Owner, current, this, Owner, hop);
            // Counts frames instead of waiting once, because the attack socket, where the first
            // lightning begins, has to be kept up to date meanwhile.
            for (var left = HopSeconds; left > 0; left -= App.DeltaTime)
            {
                Owner.UpdateSocketPosition(UnitTransformSocket.Attack);
                yield return Wait.Frame;
            }
        }
    }

    static void Show(Transform from, Transform to)
    {
        var lightning = ObjectManager.Effect.Spawn<LightningEffect>("Effect_ChainLightning", RootManager.Root?.Effect);
        lightning.Initialize(from, to);
        ObjectManager.Effect.Despawn(lightning, LightningSeconds / App.TimeScale);
    }

    Creature FindNext(Creature from)
    {
        if (from == null) return null;
        // Fills m_Targets with those within 5 units that pass IsAim; flags and walls are checked
        // below.
        CollisionUtility.OverlapCircleNonAlloc(from.Position, Reach, LayerMasks.Entity, m_Targets, IsAim);
        Creature nearest = null;
        foreach (var candidate in m_Targets)
            if (!m_Flags.Contains(candidate) && IsInSight(from, candidate) && (nearest == null || from.SqrDistance(candidate) < from.SqrDistance(nearest))) nearest = candidate;
        return nearest;
    }

    bool IsAim(Creature creature) =>
        creature.IsTargetable(Owner)
        && (creature != Owner || ActionTargetSearcher.TargetData.PrimaryTargetGroup.Has(PrimaryTargetGroup.ALLY))
        && TeamSystem.IsTarget(this, Owner, creature);

    static bool IsInSight(Creature from, Creature to)
    {
        var way = (to.Position - from.Position).XY();
        return !Physics.Ray(from.Position.XY(), way, way.Length(), out _, LayerMasks.Wall);
    }
}
