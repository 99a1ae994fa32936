/// <summary>Shows a clip in the time of a clock that all share, so that every copy is in step.</summary>
public class AnimationLoop : Component
{
    public bool unscaledTime;

    ClipPlayer m_Animation;
    Playback m_AnimationState;

    public double AnimationTime => unscaledTime ? Time.UnscaledNow : Time.Now;

    protected override void WhenCreated()
    {
        m_Animation = Get<ClipPlayer>();
        m_AnimationState = m_Animation.State;
    }

    protected override void EachFrame()
    {
        m_AnimationState.Time = (float)(AnimationTime % m_AnimationState.Length);
        m_Animation.Sample();
    }
}
