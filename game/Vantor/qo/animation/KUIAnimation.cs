namespace qo;

/// <summary>Lets a view and its parts appear one after the other, from the top down, and disappear from the bottom up.</summary>
/// <remarks>
/// Each part has one beside its animator, which needs the clips "Open" and "Close", started by the triggers "Opened" and
/// "Closed". The events are raised where Appear or Disappear was called, once all parts are done.
/// </remarks>
public partial class KUIAnimation : Component
{
    const string ANICLIP_NAME_OPEN = "Open";
    const string ANICLIP_NAME_CLOSE = "Close";

    public float appearAniDelay;

    /// <summary>Waits until the parent has appeared, too.</summary>
    public bool appearAfterParent;

    public float disappearAniDelay;

    /// <summary>Waits until the children have disappeared, not only until they have begun.</summary>
    public bool disappearAfterChildren;

    Animator animator;
    KUIAnimation parent;
    readonly List<KUIAnimation> children = [];
    float appearAniLength;
    float disappearAniLength;

    public event Action OnAppearAniPlayed;
    public event Action OnDisappearAniPlayed;

    public void AddChild(KUIAnimation child) => children.Add(child);

    public void Normal() => animator.Fire("Normal");
    public void Disable() => animator.Fire("Disabled");
    public void Press() => animator.Fire("Pressed");
    public void Highlight() => animator.Fire("Highlighted");

    protected override void WhenCreated()
    {
        parent = SceneObject.Parent?.InParents<KUIAnimation>(inactive: true);
        parent?.AddChild(this);
        animator = Get<Animator>();
        if (animator is null)
        {
            Log.E("[{0}] KUIAnimation needs Animator component in the same object.", SceneObject.Name);
            return;
        }
        appearAniLength = UpdateAniEventAndGetLength(animator.Clip(ANICLIP_NAME_OPEN), ClassUtil.GetMethodName(OnOpenAniEvent));
        disappearAniLength = UpdateAniEventAndGetLength(animator.Clip(ANICLIP_NAME_CLOSE), ClassUtil.GetMethodName(OnCloseAniEvent));
        // It waits in the first moment of the clip until its time has come.
        animator.Fire("Opened");
        animator.Speed = 0;
    }

    protected override void WhenDestroyed() => parent?.children.Remove(this);

    /// <summary>Makes the clip end with a call of the method. Answers its length, or -1 without a clip.</summary>
    static float UpdateAniEventAndGetLength(Clip clip, string methodName)
    {
        if (clip is null) return -1;
        var end = clip.Events.FirstOrDefault(e => e.Method == methodName);
        if (end is null) clip.Add(new ClipEvent(clip.Length, methodName));
        else if (MathF.Abs(end.Time - clip.Length) > 0.0001f) clip.Move(end, clip.Length);
        return clip.Length;
    }

    /// <summary>Scaled time in whole milliseconds.</summary>
    static Task Wait(float seconds) => Tasks.Seconds((int)(seconds * 1000) / 1000f);
}
