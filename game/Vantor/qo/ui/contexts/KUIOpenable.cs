namespace qo;

/// <summary>A screen C with a parameter P that answers with a result R when it closes.</summary>
public abstract class KUIOpenable<C, P, R> : KUIModule<P>, KUIOpenableInterface where C : KUIOpenable<C, P, R>, new()
{
    readonly Observable<bool> _ignoreOpenAnimation = new(false);
    readonly Observable<bool> _ignoreCloseAnimation = new(false);
    Action<R> OnClosedCallbackListener;

    public virtual KUIState State { get; set; }

    /// <summary>Of the latest close.</summary>
    public R ResultValue { get; private set; }

    public virtual bool IgnoreOpenAnimation { get => _ignoreOpenAnimation.Value; set => _ignoreOpenAnimation.Value = value; }
    public virtual bool IgnoreCloseAnimation { get => _ignoreCloseAnimation.Value; set => _ignoreCloseAnimation.Value = value; }

    /// <summary>Null, with a line in the log, when there is no place for it.</summary>
    public static C OpenUI(P param, Action<R> closeCallback)
    {
        var made = Create<C>(param);
        made.AddOnClosedCallbackListener(closeCallback);
        return made.Open() ? made : null;
    }

    public static C OpenUI(Action<R> closeCallback) => OpenUI(default, closeCallback);

    public virtual bool Open() => KUIManager.Instance.Open(this);

    /// <summary>Opens nothing and is over at once.</summary>
    public Task OpenAndWaitAsync() => Task.CompletedTask;

    public virtual void Close()
    {
        if (KUIManager.Instance.Close(this)) State = KUIState.toBeClosing;
    }

    public virtual void CloseWithoutAnimation()
    {
        IgnoreCloseAnimation = true;
        Close();
    }

    public virtual void InitWithoutParam() => Init(default);

    public virtual void InvokeOnClosed()
    {
        ResultValue = OnClosed();
        OnClosedCallbackListener?.Invoke(ResultValue);
    }

    /// <summary>The result.</summary>
    public abstract R OnClosed();

    public void AddOnClosedCallbackListener(Action<R> listener) => OnClosedCallbackListener += listener;

    public void RemoveOnClosedCallbackListener(Action<R> listener) => OnClosedCallbackListener -= listener;
}
