/// <summary>When a skill object applies the effects of its action.</summary>
public enum EffectTiming
{
    None = 0,
    /// <summary>Once to each who enters it.</summary>
    OnEnter = 1,
    /// <summary>Again and again to all who stand in it.</summary>
    OnUpdate = 2,
    /// <summary>To all who stand in it when its clip says so.</summary>
    OnAnimationHit = 3,
}
