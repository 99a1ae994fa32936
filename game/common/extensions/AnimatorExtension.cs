/// <summary>
/// Compares the animator's parameters with an id one by one, so an animator without parameters
/// gives false.
/// </summary>
public static class AnimatorExtension
{
    /// <param name="paramHash">See <see cref="Animator.IdOf"/>.</param>
    public static bool HasParameter(this Animator animator, int paramHash)
    {
        foreach (var parameter in animator.Parameters)
            if (parameter.Id == paramHash) return true;
        return false;
    }
}
