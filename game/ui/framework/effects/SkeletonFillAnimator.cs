/// <summary>Fills a skeleton with one colour, as far as a clip or somebody else says.</summary>
public class SkeletonFillAnimator : Component
{
    /// <summary>From 0 to 1.</summary>
    public float fillPhase;
    /// <summary>That of its own object unless set.</summary>
    public Skeleton skeletonGraphic;

    Material originalMaterial;
    /// <summary>A copy, so that others with the same material stay as they are.</summary>
    Material instancedMaterial;

    public void SetFillPhase(float value)
    {
        fillPhase = Math.Clamp(value, 0, 1);
        Apply();
    }

    public float GetFillPhase() => fillPhase;

    protected override void WhenEnabled()
    {
        skeletonGraphic ??= Get<Skeleton>();
        if (skeletonGraphic == null) return;
        originalMaterial = skeletonGraphic.Material;
        skeletonGraphic.Material = instancedMaterial = originalMaterial?.Copy() ?? new Material("Fill");
        Apply();
    }

    protected override void WhenDisabled()
    {
        if (instancedMaterial is null) return;
        skeletonGraphic.Material = originalMaterial;
        instancedMaterial = null;
    }

    protected override void AfterFrame() => Apply();

    void Apply()
    {
        if (instancedMaterial is not null) instancedMaterial.FillPhase = fillPhase;
    }
}
