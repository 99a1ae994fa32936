namespace UI;

/// <summary>Any skeleton: <c>setter.Set(data).SetAnimation("Wake", false).AddAnimation("Idle", true, 0)</c>.</summary>
public class UISetterSkeleton : Component
{
    public Skeleton skeleton;

    public UISetterSkeleton Set(SkeletonData data)
    {
        // Null first: the same one begins anew too.
        skeleton.Data = null;
        skeleton.Data = data;
        return this;
    }

    public UISetterSkeleton SetAnimation(string name, bool isLoop)
    {
        skeleton.Play(name, isLoop);
        return this;
    }

    /// <param name="delay">Seconds after the end of what plays now.</param>
    public UISetterSkeleton AddAnimation(string name, bool isLoop, float delay)
    {
        skeleton.Queue(name, isLoop, delay);
        return this;
    }
}
