/// <summary>Covers the screen while something is exchanged behind it.</summary>
public class UISystemCommonTransition : Component
{
    public delegate void TransitionFinishHandler();

    Animator m_Animator;

    /// <summary>The screen is covered. Each handler is called once.</summary>
    public event TransitionFinishHandler OnTransitionFinished;

    public void Begin(TransitionFinishHandler handler)
    {
        OnTransitionFinished += handler;
        if (!SceneObject.Active)
        {
            SceneObject.Active = true;
            // Left over from an End without a Begin.
            m_Animator.Set("End", false);
        }
        else if (!IsComing)
        {
            m_Animator.Play("In");
        }
    }

    /// <summary>Uncovers the screen.</summary>
    public void End() => m_Animator?.Fire("End");

    /// <summary>Called by the clip.</summary>
    public void OnTransitionInFinished()
    {
        var handlers = OnTransitionFinished;
        OnTransitionFinished = null;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Call(handler);
    }

    /// <summary>One that fails doesn't get to its End, and the screen would stay covered.</summary>
    void Call(TransitionFinishHandler handler)
    {
        try
        {
            handler();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, SceneObject.Name);
            End();
        }
    }

    /// <summary>Called by the clip.</summary>
    public void OnTransitionOutFinished() => SceneObject.Active = false;

    protected override void WhenCreated()
    {
        m_Animator = Get<Animator>();
        m_Animator.Unscaled = true;
    }

    bool IsComing => m_Animator.State.Name == "In" && m_Animator.Progress < 1;
}
