/*
 * Moves straight to a random place around the start, scaled by spreadRange. Play picks it after
 * base.Play has set startPos; the destination of the flight isn't used.
 */
namespace Vantor;

/// <summary>Scatters a little, each time elsewhere.</summary>
public class SequenceSpread : Sequence
{
    public float spreadRange = 1.5f;

    Vector3 spreadDestPos;

    public override void Play(Action<int> onEnd)
    {
        base.Play(onEnd);
        spreadDestPos = startPos + RandomSource.Global.InsideUnitSphere * spreadRange;
    }

    protected override void DoProcess() => MoveStraight(startPos, spreadDestPos);
}
