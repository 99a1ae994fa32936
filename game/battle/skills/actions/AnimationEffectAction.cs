/*
 * Searches first, then turns spawnPosition into a list of places and spawns one AnimationEffect at
 * each. Places and targets share their index, which is how an effect finds its own target. The
 * action itself applies no skill effects here; it hands itself, the skill and the targets to the
 * spawned effect.
 */
using KOL.Vantor.Table;

/// <summary>Shows an effect whose own clip says when it hits.</summary>
public class AnimationEffectAction(Skill skill, TableSkillActionData data) : SkillAction(skill, data)
{
    readonly List<Vector3> m_SpawnPositions = [];

    /// <summary>One effect for all targets, or one for each where each has a place of its own.</summary>
    public override void Apply()
    {
        base.Apply();
        ActionTargetSearcher.Search(Skill.SearchTarget, Skill.EffectTarget, null);
        FindSpawnPositions();
        for (var i = 0; i < m_SpawnPositions.Count; i++)
        {
            var effect = ObjectManager.Skill.Spawn<AnimationEffect>(Data.animationEffect, RootManager.Root?.Effect, m_SpawnPositions[i], Vector3.One);
            // Three targets with spawnPosition Target give three places, so effect 1 gets
            // Targets[1]. Ground and Self give one place, whose effect takes the whole list, even
            // an empty one.
            if (m_SpawnPositions.Count == 1) effect.Initialize(Owner, Skill, this, ActionTargetSearcher.Targets);
            else effect.Initialize(Owner, Skill, this, ActionTargetSearcher.Targets[i]);
            if (Data.isFlipAnimationEffect) effect.Transform.LocalScale = Owner.GetSocket(UnitTransformSocket.Flip).LocalScale;
        }
    }

    void FindSpawnPositions()
    {
        m_SpawnPositions.Clear();
        switch (Data.spawnPosition)
        {
            case SpawnPosition.Ground:
                m_SpawnPositions.Add(Data.groundPosition);
                break;
            case SpawnPosition.Self:
                m_SpawnPositions.Add(SpawnSocketPosition());
                break;
            case SpawnPosition.Target:
                foreach (var target in ActionTargetSearcher.Targets)
                {
                    // Brings the socket up to date before its position is read.
                    target.UpdateSocketPosition(Data.spawnSocket);
                    m_SpawnPositions.Add(target.GetSocketPosition(Data.spawnSocket));
                }
                break;
            default:
                throw new NotImplementedException($"{Data.Key} has the unknown spawnPosition {Data.spawnPosition}.");
        }
    }
}
