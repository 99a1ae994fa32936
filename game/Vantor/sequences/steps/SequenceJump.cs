namespace Vantor;

/// <summary>Hops up and falls beside its start.</summary>
public class SequenceJump : Sequence
{
    public float jumpPowerX = 2;
    public float jumpPowerY = 4;
    /// <summary>How much higher it lands than it started.</summary>
    public float floorHeight = -1;

    Vector3 jumpCurvePoint;
    Vector3 jumpEndPos;

    public override void Play(Action<int> onEnd)
    {
        base.Play(onEnd);
        var height = RandomSource.Global.Range(jumpPowerY / 2, jumpPowerY);
        var width = RandomSource.Global.Range(-jumpPowerX, jumpPowerX);
        jumpEndPos = startPos + new Vector3(width, floorHeight, 0);
        jumpCurvePoint = startPos + new Vector3(width / 2, height, 0);
    }

    protected override void DoProcess() => MoveCurve(startPos, jumpCurvePoint, jumpEndPos);
}
