/*
 * Binds a step to the ISeqObject beside it: Play reads transform, start and destination once, so
 * both points stay fixed while the step runs.
 */
namespace Vantor;

/// <summary>A step on the way to a point.</summary>
public abstract class Sequence : SequenceStep
{
    public bool unscaledTime;

    ISeqObject seqObject;

    protected override bool IsUnscaled => unscaledTime;

    public override void Play(Action<int> onEnd)
    {
        seqObject ??= Get<ISeqObject>();
        cTrf = seqObject.GetTransform();
        // Only order 0 begins at the start of the flight; later ones go on from where the object
        // is.
        startPos = order == 0 ? seqObject.GetStartPos() : seqObject.GetCurPos();
        destPos = seqObject.GetDestPos();
        base.Play(onEnd);
    }
}
