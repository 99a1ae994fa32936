namespace UI;

/// <summary>Counts a label up to a number, on scaled time.</summary>
public abstract class CountingLabel<T> : Component
{
    /// <summary>The label of its own object unless set.</summary>
    public Label displayText;
    public Curve animationCurve = Curve.EaseInOut;

    Routine running;

    /// <summary>A count that is under way ends where it is, without calling anybody.</summary>
    public void Play(T target, float duration, Action onComplete = null)
    {
        Stop();
        var count = StartRoutine(Count(target, duration, onComplete));
        if (count.IsRunning) running = count;
    }

    public void Stop()
    {
        StopRoutine(running);
        running = null;
    }

    public void Release() => Stop();

    protected virtual void Begin() { }

    /// <param name="part">Of the way from the start to the target.</param>
    protected abstract string TextAt(T target, float part);
    protected abstract string TextOf(T target);

    protected override void WhenCreated()
    {
        if (displayText == null) displayText = Get<Label>();
    }

    protected override void WhenDestroyed() => Stop();

    IEnumerator<Wait> Count(T target, float duration, Action onComplete)
    {
        Begin();
        var start = Time.Now;
        while (Time.Now < start + duration)
        {
            displayText.Text = TextAt(target, animationCurve.At((float)(Time.Now - start) / duration));
            yield return Wait.Frame;
        }
        displayText.Text = TextOf(target);
        running = null;
        onComplete?.Invoke();
    }
}
