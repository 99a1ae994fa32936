/// <summary>A visual effect from a pool. Most go back by themselves.</summary>
public class EffectObject : Component
{
    public bool autoKill = true;
    /// <summary>Stays as large as it was made, whatever it hangs on.</summary>
    public bool fixedScale;
    public float lifeTime;

    Vector3 originalScale;
    float left;

    protected override void WhenCreated() => originalScale = Transform.WorldScale;

    protected override void WhenEnabled() => left = lifeTime;

    protected override void EachFrame()
    {
        if (!autoKill) return;
        left -= Time.Step;
        if (left <= 0) ObjectManager.Effect.Despawn(this);
    }

    protected override void AfterFrame()
    {
        if (!fixedScale) return;
        var scale = Transform.WorldScale;
        if (Vector3.DistanceSquared(scale, originalScale) >= 1e-10f) Transform.LocalScale *= originalScale / scale;
    }
}
