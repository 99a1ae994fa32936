namespace Vantor;

/// <summary>Something that goes on beside the main state, alone or with others.</summary>
public abstract class BaseGameSubState : FiniteState<GameStateManager>
{
    /// <summary>Valid from the first request on, before the state is entered.</summary>
    public GameStateManager Owner;

    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        Owner = Machine.Owner;
    }

    public virtual void OnEvent(EventMessage msg) { }

    public void Remove() => Machine.SetRemoveState(this, true);

    public void RemoveStateImmediately() => Machine.SetRemoveStateImmediately(this);
}

/// <summary>The same with a model that it keeps, and the view of the loaded scenes that shows it.</summary>
public abstract class BaseGameSubState<TModel, TView> : BaseGameSubState
    where TModel : GameModel, new()
    where TView : IMonoView<TModel>
{
    public TModel Model { get; set; }
    public TView View { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        OnEnterModel();
        if (View == null) View = World.Find<TView>();
        if (View != null) View.OnEnter(Model);
    }

    public virtual void OnEnterModel()
    {
        Model ??= new TModel();
        Model.OnEnter();
    }

    public override void OnExit()
    {
        base.OnExit();
        Model?.OnExit();
        if (View != null) View.OnExit();
        View = null;
    }
}
