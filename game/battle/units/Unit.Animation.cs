// Clips play on the first track. Without a skeleton, or without such a clip, nothing changes.
public partial class Unit
{
    Skeleton skeleton;

    /// <summary>Hears the events of the clip that was last set with a callback.</summary>
    public Action<SkeletonRun, SkeletonEvent> OnAnimEvent { get; private set; }

    public Skeleton Skeleton => skeleton;

    public virtual void OnUpdateSkeleton(float deltaTime)
    {
        if (skeleton is { Clock: SkeletonClock.ByHand }) skeleton.Update(deltaTime);
    }

    /// <summary>Null, with everything left as it is, when the skeleton has no such clip.</summary>
    public SkeletonRun SetAnimationInternal(string animationName, bool loop, Action<SkeletonRun, SkeletonEvent> onAnimationEvent)
    {
        if (skeleton?.Data?.FindClip(animationName) is null) return null;
        OnAnimEvent = onAnimationEvent;
        return skeleton.Play(animationName, loop);
    }

    public SkeletonRun SetAnimation(string name, bool loop, Action<SkeletonRun, SkeletonEvent> callback) =>
        SetAnimationInternal(name, loop, callback);

    public SkeletonRun SetAnimation(string name, bool loop, float timeScale, Action<SkeletonRun, SkeletonEvent> callback)
    {
        var run = SetAnimationInternal(name, loop, callback);
        if (run is not null) run.Speed = timeScale;
        return run;
    }

    public void StopAnimation() => skeleton?.Stop();

    public void SetForceIdle() => skeleton?.Play("Idle", loop: true);

    /// <summary>Whatever plays, this clip then takes over at once.</summary>
    public void RemoveAnimationMix(string targetAnimation)
    {
        if (skeleton?.Data is not { } data) return;
        foreach (var clip in data.Clips) skeleton.SetMix(clip.Name, targetAnimation, 0);
    }

    /// <summary>In a battle the unit registry moves the skeleton on, whatever is said here.</summary>
    public void SetAnimationTimeScale(bool isUnscaledTime)
    {
        if (skeleton is { Clock: not SkeletonClock.ByHand }) skeleton.Clock = isUnscaledTime ? SkeletonClock.Unscaled : SkeletonClock.Scaled;
    }

    /// <summary>What plays and whether it loops.</summary>
    public (string Name, bool Loop) GetAnimationState() =>
        skeleton?.Playing() is { } run ? (run.Clip.Name, run.Loops) : ("", false);

    public void UpdateSkins(IReadOnlyList<string> skins)
    {
        if (skins.Count > 0) skeleton?.SetAttachments(skins);
    }
}
