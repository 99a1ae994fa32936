/*
 * Binds a step to an ISeqObjectEx, whose target may move or vanish during the flight. Play fetches
 * the object's parts and resets the state, and derived steps call ReadDestPos whenever they need
 * the end point.
 */
namespace Vantor;

/// <summary>A step on the way to an object.</summary>
public abstract class SequenceEx : SequenceStep
{
    public bool ignoreTimeScale;

    protected SpriteRenderer render;

    bool lostDestPos;
    ISeqObjectEx seqObject;

    protected override bool IsUnscaled => ignoreTimeScale;

    public override void Play(Action<int> onEnd)
    {
        seqObject ??= Get<ISeqObjectEx>();
        render = seqObject.GetRender();
        cTrf = seqObject.GetTransform();
        // Starts destPos at the start, so that a target missing from the outset still leaves a
        // valid point.
        destPos = startPos = order == 0 ? seqObject.GetStartPos() : seqObject.GetCurPos();
        lostDestPos = false;
        base.Play(onEnd);
    }

    /// <summary>Where the target is now, or where it was last.</summary>
    protected Vector3 ReadDestPos()
    {
        // Stays set until the next Play: a target that appears later in the same step is ignored.
        lostDestPos |= seqObject.GetEndTarget() == null;
        if (!lostDestPos) destPos = seqObject.GetEndTarget().Position;
        return destPos;
    }

    protected virtual void Fading(float startValue, float endValue) => render.SetAlpha(Ease(startValue, endValue));

    protected virtual float Ease(float startValue, float endValue) => Easing.Ease(ease, startValue, endValue, Progress);
}
