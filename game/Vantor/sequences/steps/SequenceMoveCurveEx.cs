/*
 * Moves along an arc whose bend is fixed in Play, while its end is read anew at each step and so
 * follows the target.
 */
namespace Vantor;

public class SequenceMoveCurveEx : SequenceEx
{
    public bool isRandomCurveDirection = true;
    public float curvrature = 2;

    Vector3 curvePoint;

    public override void Play(Action<int> onEnd)
    {
        base.Play(onEnd);
        curvePoint = CurvePoint(startPos, ReadDestPos(), curvrature, isRandomCurveDirection);
    }

    protected override void DoProcess() => MoveCurve(startPos, curvePoint, ReadDestPos());
}
