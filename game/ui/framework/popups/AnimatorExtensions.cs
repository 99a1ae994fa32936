/// <summary>Steps for routines that wait for an animator.</summary>
public static class AnimatorExtensions
{
    /// <summary>Until the state has come and its clip has been played.</summary>
    public static IEnumerator<Wait> WaitForAnimation(this Animator animator, string stateName, int layer = 0)
    {
        yield return Wait.Frame;
        var playing = animator.Layers[layer];
        while (playing.State?.Name != stateName) yield return Wait.Frame;
        while (playing.Progress < 1) yield return Wait.Frame;
    }

    /// <summary>As long as the clip of this moment is.</summary>
    public static IEnumerator<Wait> WaitForCurrentAnimation(this Animator animator, int layer = 0)
    {
        var seconds = animator.Layers[layer].Length;
        yield return animator.Unscaled ? Wait.UnscaledSeconds(seconds) : Wait.Seconds(seconds);
    }

    public static IEnumerator<Wait> PlayAndWait(this Animator animator, string trigger, string stateName, int layer = 0)
    {
        animator.Fire(trigger);
        yield return Wait.For(animator.WaitForAnimation(stateName, layer));
    }
}
