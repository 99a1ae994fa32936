namespace Vantor;

/// <summary>A drawing that flies to an object. How it does so say the steps beside it.</summary>
public class SequenceObjectEx : Component, ISeqObjectEx
{
    protected SpriteRenderer render;

    SequencerEx sequencer;
    Vector3 startPos;
    Transform endTarget;

    public virtual SpriteRenderer GetRender() => render;
    public virtual Transform GetTransform() => Transform;
    public virtual Vector3 GetStartPos() => startPos;
    public virtual Transform GetEndTarget() => endTarget;
    public virtual Vector3 GetCurPos() => Transform.Position;

    public virtual void Play(Vector3 startPos, Transform endTarget, Action<SequenceObjectEx> onComplete = null)
    {
        (this.startPos, this.endTarget) = (startPos, endTarget);
        Transform.Position = startPos;
        Rewind();
        sequencer.SetCompleteEvent(onComplete);
        sequencer.Play(0);
    }

    /// <summary>As large and visible as it was built.</summary>
    public virtual void Rewind()
    {
        Transform.LocalScale = Vector3.One;
        render.SetAlpha(1);
    }

    public virtual void End() => sequencer.End();

    protected override void WhenCreated()
    {
        render = InChildren<SpriteRenderer>(inactive: true);
        sequencer = Get<SequencerEx>();
    }
}
