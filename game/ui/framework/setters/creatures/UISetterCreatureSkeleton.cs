/*
 * Shows one form of a creature as a skeleton and plays its animations. The overloads of Set narrow
 * a creature, its key with an ascension, or the key of a form down to one row, whose spine names
 * the skeleton data to load. SetAnimation and AddAnimation then play or queue on that same
 * skeleton.
 */
using KOL.Vantor.Table;

/// <summary>A creature that moves.</summary>
public partial class UISetterCreatureSkeleton : UISetter
{
    public Skeleton skeleton;

    public void Set(TableCreatureEvoData form) => SetSkeletonData(skeleton, ResourceManager.Get<SkeletonData>(form.spine));

    public void Set(string creatureEvoKey) => Set(Table.CreatureEvo.GetData(creatureEvoKey));

    public void Set(string creatureKey, int ascendLv) => Set(Table.CreatureEvo.GetDataByAscend(creatureKey, ascendLv));

    public void Set(CreatureData creatureData)
    {
        // A creature without an ascension leaves the skeleton as it was.
        if (creatureData.Ascend is { } ascend) Set(creatureData.Key, ascend.Level);
    }

    public void SetAnimation(string animationName, bool loop) => skeleton.Play(animationName, loop);

    /// <param name="delay">Seconds after the end of what plays now.</param>
    public void AddAnimation(string animationName, bool loop, float delay) => skeleton.Queue(animationName, loop, delay);
}
