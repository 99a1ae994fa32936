/// <summary>Passes the events of a clip on to whoever listens: the clip calls OnStart and OnEnd.</summary>
public class AnimationEventProxy : Component
{
    public Action onAnimationStart;
    public Action onAnimationEnd;

    public void OnStart() => onAnimationStart?.Invoke();

    public void OnEnd() => onAnimationEnd?.Invoke();

    /// <summary>Steps for a routine. An end before they began doesn't count.</summary>
    public IEnumerator<Wait> WaitForEnd()
    {
        var ended = false;
        void Note() => ended = true;
        onAnimationEnd += Note;
        while (!ended) yield return Wait.Frame;
        onAnimationEnd -= Note;
    }
}
