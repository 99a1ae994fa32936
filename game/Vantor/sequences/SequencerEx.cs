namespace Vantor;

public class SequencerEx : StepPlayer<SequenceEx>
{
    Action<SequenceObjectEx> onComplete;

    public void SetCompleteEvent(Action<SequenceObjectEx> onComplete) => this.onComplete = onComplete;

    /// <summary>Once for each flight; what it calls may send the object off again.</summary>
    protected override void Complete()
    {
        var call = onComplete;
        onComplete = null;
        call?.Invoke(Get<SequenceObjectEx>());
    }
}
