namespace qo;

public interface KUIModuleViewInterface;

/// <summary>The view of a screen; its template says in which layer it appears.</summary>
public interface KUIOpenableViewInterface
{
    byte LayerID { get; }
}

/// <summary>Shows the context that the holder on its object has.</summary>
public abstract class KUIModuleView<C> : KUIEntity, KUIModuleViewInterface where C : class
{
    C context;
    ContextHolder contextHoldler;

    /// <summary>Null until the holder has one.</summary>
    public C Context => context ??= (C)(object)contextHoldler?.Context;

    /// <summary>In pixels.</summary>
    public Vector2 CalcScreenSpacePosition(Transform uiObject) => CurrentRootCanvas.CurrentUICamera.WorldToScreen(uiObject.Position);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        contextHoldler = Get<ContextHolder>();
    }
}

/// <summary>Appears, stays until its context is closed, disappears and ends. Its context follows along in its state.</summary>
public abstract class KUIOpenableView<C> : KUIModuleView<C>, KUIOpenableViewInterface where C : class, KUIOpenableInterface
{
    [Dropdown("GetLayers()", "name", "id")] public byte layerID;

    /// <summary>Off once the view has appeared before there was a context.</summary>
    bool temporalInit = true;

    public virtual byte LayerID => layerID;

    public virtual KUILayerId[] GetLayers() => [];

    public virtual void OnAppearAniPlaying() { }
    public virtual void OnAppearAniPlayed() { }
    public virtual void OnDisappearing() { }
    public virtual void OnDisappearAniPlayed() { }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        if (animation is not null) animation.Appear();
    }

    protected override void WhenStarted()
    {
        OnAppearAniPlaying();
        if (animation is null)
        {
            FinishAppearing();
            return;
        }
        animation.OnAppearAniPlayed += FinishAppearing;
        animation.OnDisappearAniPlayed += FinishDisappearing;
    }

    protected override void EachFrame()
    {
        if (Context is not { } shown) return;
        if (!temporalInit)
        {
            temporalInit = true;
            Enable(shown);
        }
        if (shown.State != KUIState.toBeClosing) return;
        shown.State = KUIState.closing;
        OnDisappearing();
        if (animation is null) FinishDisappearing();
        else animation.Disappear();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        if (animation is null) return;
        animation.OnAppearAniPlayed -= FinishAppearing;
        animation.OnDisappearAniPlayed -= FinishDisappearing;
    }

    void FinishAppearing()
    {
        OnAppearAniPlayed();
        if (Context is null) temporalInit = false;
        else Enable(Context);
    }

    /// <summary>A screen that was closed before it had appeared goes all the same.</summary>
    static void Enable(C shown)
    {
        if (shown.State != KUIState.toBeClosing) shown.State = KUIState.enabled;
    }

    void FinishDisappearing()
    {
        OnDisappearAniPlayed();
        Context.State = KUIState.disabled;
        World.Destroy(SceneObject);
        Context.InvokeOnClosed();
    }
}
