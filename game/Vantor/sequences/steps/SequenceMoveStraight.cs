/*
 * Moves along the line between the two points that Play has stored.
 */
namespace Vantor;

public class SequenceMoveStraight : Sequence
{
    protected override void DoProcess() => MoveStraight(startPos, destPos);
}
