namespace Vantor;

/// <summary>Flies in a high arc.</summary>
public class SequenceJumpEx : SequenceEx
{
    /// <summary>The height of the arc lies between these two.</summary>
    public float hi = 3, lo = 4;
    /// <summary>Its top lies between these parts of the way.</summary>
    public float ls = 0.4f, rs = 0.6f;

    Vector3 center;

    public override void Play(Action<int> onEnd)
    {
        base.Play(onEnd);
        center = Vector3.Lerp(startPos, ReadDestPos(), RandomSource.Global.Range(ls, rs)) + new Vector3(0, RandomSource.Global.Range(lo, hi), 0);
    }

    protected override void DoProcess() => MoveCurve(startPos, center, ReadDestPos());
}
