/*
 * Moves along an arc to a fixed point.
 */
namespace Vantor;

public class SequenceMoveCurve : Sequence
{
    public bool isRandomCurveDirection = true;
    public float curvrature = 2;

    Vector3 curvePoint;

    public override void Play(Action<int> onEnd)
    {
        base.Play(onEnd);
        // Needs the points that base.Play has set. From (0, 0) to (4, 1), a curvature of 2 gives
        // (2, 2) or, turned round, (2, -2).
        curvePoint = CurvePoint(startPos, destPos, curvrature, isRandomCurveDirection);
    }

    protected override void DoProcess() => MoveCurve(startPos, curvePoint, destPos);
}
