using Vantor;

/// <summary>Plays the default clip once, on scaled or unscaled time, and tells when it has ended.</summary>
public partial class AnimationPlayer : Component
{
    const float FramesPerSecond = 60;

    /// <summary>Its default clip is played.</summary>
    public ClipPlayer animation;
    public bool PlayAutomatically;
    public bool StopAutomatically = true;
    /// <summary>Goes on while the game is paused.</summary>
    public bool IsUnscaledTimeMode;
    public bool IsLoop;
    /// <summary>Starts where a clip would be that had run since the start of the program.</summary>
    public bool UseGlobalFrame;

    /// <summary>Seconds into the clip.</summary>
    public float time;
    public Action endCallback;
    /// <summary>The speed; each play begins with 1.</summary>
    public float TimeScale = 1;

    public void OnPlay(Action callback)
    {
        endCallback = callback;
        time = 0;
        TimeScale = 1;
        if (animation == null || animation.Default is null) return;
        Scheduler.StopOf(SceneObject);
        Enter();
    }

    public void OnPlayActive(Action callback)
    {
        SceneObject.Active = true;
        OnPlay(callback);
    }

    public void OnStop()
    {
        Scheduler.StopOf(SceneObject);
        if (animation != null) animation.Stop();
    }

    /// <param name="complete">Also tells that the play has ended.</param>
    public void OnStop(bool complete)
    {
        OnStop();
        if (complete) CallAnim_End();
    }

    public void OnStopInactive()
    {
        OnStop();
        SceneObject.Active = false;
    }

    /// <summary>Goes on from the time that was reached.</summary>
    public void OnContinuePlay()
    {
        if (animation.State.Length >= time) Enter();
    }

    /// <summary>The end of a play: tells of it once, and begins anew when it loops.</summary>
    public void CallAnim_End()
    {
        Scheduler.StopOf(SceneObject);
        endCallback?.Invoke();
        endCallback = null;
        if (IsLoop) OnPlay(null);
    }

    public void SetClip(string name)
    {
        if (animation.Find(name) is { } clip) animation.Default = clip;
    }

    public bool IsPlaying() => animation.IsPlaying;
    public bool IsPlaying(string clipName) => IsClip(clipName) && IsPlaying();
    public bool IsClip(string clipName) => animation.Default?.Name == clipName;

    public float GetAnimationFrame() => time * FramesPerSecond;
    public float GetAnimationTimeMax() => animation.Default.Length;

    /// <summary>Shows the pose of a frame, of which there are 60 in a second, and stays there.</summary>
    public void SetAnimationFrame(float frame) => SetAnimationTime(frame / FramesPerSecond);
    public void SetAnimationFrameMax() => SetAnimationFrame(GetAnimationTimeMax() * FramesPerSecond);
    public void SetClampAnimationTime(float t) => SetAnimationTime(t % GetAnimationTimeMax());

    public void SetAnimationTime(float time)
    {
        this.time = time;
        animation.State.Time = time;
        animation.Play();
        animation.Sample();
        animation.Stop();
    }

    /// <summary>For the events of clips.</summary>
    public void RaiseEvent(string msg) => UIStateManager.Send(msg);

    protected override void WhenEnabled()
    {
        if (PlayAutomatically) OnPlay(null);
    }

    protected override void WhenDisabled()
    {
        if (StopAutomatically) OnStop();
    }
}
