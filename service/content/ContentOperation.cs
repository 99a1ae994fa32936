namespace qo;

/// <summary>Something that the content system is doing.</summary>
public class ContentOperation<T>
{
    readonly Task<T> work;

    public bool IsValid { get; private set; } = true;
    public bool IsDone => work.IsCompleted;
    public bool Succeeded => work.IsCompletedSuccessfully;
    public T Result => Succeeded ? work.Result : default;
    public Exception OperationException => work.Exception?.InnerException;
    /// <summary>From 0 to 1.</summary>
    public float PercentComplete { get; private set; }

    internal ContentOperation(Func<Action<float>, Task<T>> start) => work = Run(start);

    async Task<T> Run(Func<Action<float>, Task<T>> start) => await start(part => PercentComplete = part).ConfigureAwait(false);

    /// <summary>Never fails: the operation says how it ended.</summary>
    public async Task Ended()
    {
        await Tasks.Until(() => IsDone);
        if (Succeeded) PercentComplete = 1;
    }

    public void Release() => IsValid = false;
}
