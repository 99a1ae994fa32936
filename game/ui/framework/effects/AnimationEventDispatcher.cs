/// <summary>Tells when each clip of the animator beside it begins and ends.</summary>
public class AnimationEventDispatcher : Component
{
    /// <summary>
    /// Gets the name of the clip, as does the one below. Both may stay null.
    /// </summary>
    public Action<string> onAnimationStarted;
    public Action<string> onAnimationFinished;

    public void OnAnimationStarted(string name) => onAnimationStarted?.Invoke(name);

    public void OnAnimationFinished(string name) => onAnimationFinished?.Invoke(name);

    protected override void WhenCreated()
    {
        foreach (var clip in Get<Animator>().Clips)
        {
            // The event finds its method by name and hands it the clip's name. Time 0 is the
            // clip's start, its Length the end.
            clip.Add(new ClipEvent(0, nameof(OnAnimationStarted), clip.Name));
            clip.Add(new ClipEvent(clip.Length, nameof(OnAnimationFinished), clip.Name));
        }
    }
}
