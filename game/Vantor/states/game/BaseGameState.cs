namespace Vantor;

/// <summary>A scene of the game's flow: title, lobby, battle. One runs at a time.</summary>
public abstract class BaseGameState : FiniteState<GameStateManager>
{
    /// <summary>Valid from the first request on, before the state is entered.</summary>
    public GameStateManager Owner;

    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        Owner = Machine.Owner;
    }

    public virtual bool IsCreateUnit() => false;

    public virtual void OnEvent(EventMessage msg) { }

    public void Remove() => Machine.SetRemoveState(this, true);

    public void RemoveStateImmediately() => Machine.SetRemoveStateImmediately(this);
}
