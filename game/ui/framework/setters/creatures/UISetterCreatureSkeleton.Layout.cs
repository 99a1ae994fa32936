public partial class UISetterCreatureSkeleton : IWidget
{
    /// <summary>It stands on its place.</summary>
    public SceneObject Layout() => new(nameof(UISetterCreatureSkeleton), Place.Bottom(0, 0))
    {
        this,
        new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton),
    };
}
