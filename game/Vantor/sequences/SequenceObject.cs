/*
 * Keeps the two points of a flight and starts the Sequencer of the same object, whose steps read
 * the points back through ISeqObject.
 */
namespace Vantor;

/// <summary>Flies to a point. How it does so say the steps beside it.</summary>
public class SequenceObject : Component, ISeqObject
{
    Sequencer sequencer;
    Vector3 startPos;
    Vector3 destPos;

    public virtual Transform GetTransform() => Transform;
    public virtual Vector3 GetStartPos() => startPos;
    public virtual Vector3 GetDestPos() => destPos;
    public virtual Vector3 GetCurPos() => Transform.Position;

    /// <summary>
    /// The points are stored before the sequencer starts, because the steps of order 0 read them
    /// within that call. The sequencer comes from WhenCreated, which must have run.
    /// </summary>
    public virtual void Play(Vector3 startPos, Vector3 destPos, Action<SequenceObject> onComplete = null)
    {
        (this.startPos, this.destPos) = (startPos, destPos);
        Transform.Position = startPos;
        Transform.LocalScale = Vector3.One;
        sequencer.SetCompleteEvent(onComplete);
        sequencer.Play(0);
    }

    public virtual void End() => sequencer.End();

    protected override void WhenCreated() => sequencer = Get<Sequencer>();
}
