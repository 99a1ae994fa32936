/*
 * Sorts the steps into groups by order when the object is created, then plays one group at a time.
 * Play starts a group and EachFrame drives it; each step that ends reports to OnEndSequence, which
 * starts the next group or calls Complete.
 */
namespace Vantor;

/// <summary>Plays the steps of its object and of the objects below it, order by order.</summary>
public abstract class StepPlayer<TStep> : Component where TStep : SequenceStep
{
    readonly Dictionary<int, List<TStep>> sequences = [];
    int lastIndex;

    /// <summary>-1 before the first flight.</summary>
    protected int curPlayIndex = -1;

    public void Play(int index)
    {
        // Leaves curPlayIndex as it is. With orders 0 and 2 only, the flight stops here after 0,
        // without Complete.
        if (GetSequences(index) is not { } steps) return;
        foreach (var step in steps) step.Play(OnEndSequence);
        curPlayIndex = index;
    }

    public void End() => curPlayIndex = 0;

    /// <summary>Null for an order without steps.</summary>
    public List<TStep> GetSequences(int index) => sequences.GetValueOrDefault(index);

    public void AddSequence(TStep step)
    {
        if (!sequences.TryGetValue(step.order, out var steps)) sequences[step.order] = steps = [];
        steps.Add(step);
        lastIndex = Math.Max(lastIndex, step.order);
    }

    protected abstract void Complete();

    protected override void WhenCreated()
    {
        foreach (var step in SceneObject.AllInChildren<TStep>()) AddSequence(step);
    }

    protected override void EachFrame()
    {
        if (GetSequences(curPlayIndex) is not { } steps) return;
        // When a step's end starts the next order, this loop still finishes the old list.
        foreach (var step in steps) step.Process();
    }

    void OnEndSequence(int endIndex)
    {
        // A step clears isPlaying before it reports, so the last one to end finds none still
        // playing.
        foreach (var step in GetSequences(curPlayIndex))
            if (step.isPlaying) return;
        if (endIndex == lastIndex) Complete();
        else Play(curPlayIndex + 1);
    }
}
