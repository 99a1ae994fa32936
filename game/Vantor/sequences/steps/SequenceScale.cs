/*
 * Scales the object evenly while the step runs.
 */
namespace Vantor;

public class SequenceScale : Sequence
{
    public float startScale = 0.5f;
    public float endScale = 1;

    public override void End()
    {
        base.End();
        // Full size, whatever endScale says: after an endScale of 2 it is back at 1.
        cTrf.LocalScale = Vector3.One;
    }

    protected override void DoProcess() => Scaling(startScale, endScale);
}
