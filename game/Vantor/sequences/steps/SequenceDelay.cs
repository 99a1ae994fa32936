/*
 * Holds back the next order for its duration, which SequenceStep counts.
 */
namespace Vantor;

/// <summary>Only waits.</summary>
public class SequenceDelay : Sequence
{
    protected override void DoProcess() { }
}
