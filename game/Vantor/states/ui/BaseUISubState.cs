namespace Vantor;

/// <summary>A popup.</summary>
public abstract class BaseUISubState : UIState
{
    /// <summary>The popup below it in the same chain.</summary>
    public BaseUISubState PreState;

    /// <summary>The popup above it.</summary>
    public BaseUISubState NextState;

    public UIStateManager Owner;

    public virtual Transform OwnerView => null;

    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        Owner = Machine.Owner;
    }

    public override void OnExit()
    {
        base.OnExit();
        RemoveAllPopup();
    }

    /// <summary>Somebody wanted to close it while it refuses.</summary>
    public virtual void OnBlockClosePopup() { }

    public virtual void SetNextPopup(BaseUISubState popup) => NextState = popup;

    /// <summary>For one that stands alone in the manager; a popup of a chain is closed by its parent.</summary>
    public void Remove() => Machine.SetRemoveState(this, true);

    public void RemoveStateImmediately() => Machine.SetRemoveStateImmediately(this);
}

/// <summary>A popup with a model that it keeps, and the view of the loaded scenes that shows it.</summary>
public abstract class BaseUISubState<TModel, TView> : BaseUISubState
    where TModel : IModel, new()
    where TView : IUIBaseView<TModel>
{
    public TModel Model { get; set; }
    public TView View { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        OnEnterModel();
        OnEnterView();
    }

    public override void OnExit()
    {
        base.OnExit();
        if (View != null) View.OnExit();
        View = null;
    }

    public virtual void OnEnterModel()
    {
        if (Model is null) Model = new TModel();
    }

    public virtual void OnEnterView()
    {
        if (View == null) View = GetView();
        if (View != null) View.OnEnter(Model);
    }

    public virtual TView GetView() => World.Find<TView>();
}
