namespace Vantor;

/// <summary>A screen or a popup. Each has a chain of popups on it, and these have their own, so that they form a tree.</summary>
public abstract partial class UIState : FiniteState<UIStateManager>
{
    /// <summary>The state in whose chain this popup is; null for a screen and for what is closed.</summary>
    public UIState Parent { get; set; }

    /// <summary>The top of the own chain.</summary>
    public BaseUISubState CurPopup { get; set; }

    public MultiFiniteStateMachine<UIStateManager> PopupFSM;

    /// <summary>Off below another popup of the chain: nothing opens on it then.</summary>
    public bool IsActive { get; set; }

    /// <summary>Every entry begins without popups.</summary>
    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        CurPopup = null;
        Parent = null;
        IsActive = true;
        PopupFSM = new MultiFiniteStateMachine<UIStateManager>(Machine.Owner);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        PopupFSM?.Update();
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        PopupFSM?.UpdateLate();
    }

    /// <summary>An open popup is asked for once more, with new parameters.</summary>
    public virtual void SetOpen(IEventParam nextParams) { }

    public virtual void OnActive()
    {
        if (CurPopup != null) CurPopup.OnActive();
        else IsActive = true;
    }

    public virtual void OnInactive()
    {
        if (CurPopup != null) CurPopup.OnInactive();
        else IsActive = false;
    }

    /// <summary>Whether it refuses to be closed.</summary>
    public virtual bool IsLockClose() => false;

    /// <summary>The popups hear it first, the latest before the others.</summary>
    public virtual void OnEvent(EventMessage msg)
    {
        if (PopupFSM == null) return;
        var popups = PopupFSM.CurrentStates;
        for (var i = popups.Count - 1; i >= 0; i--)
            if (i < popups.Count) (popups[i] as BaseUISubState)?.OnEvent(msg);
    }

    public bool IsEmptyPopup() => CurPopup == null;

    /// <summary>Whether such a popup is open or on its way, and not leaving.</summary>
    public bool IsCurrentPopupState(Type type) => PopupFSM?.GetCurrState(type) != null;

    public BaseUISubState FindSubPopup(Type type) => PopupFSM?.GetCurrState(type) as BaseUISubState;

    /// <summary>Among the popups beside this one.</summary>
    public BaseUISubState FindPopup(Type type) => Parent?.FindSubPopup(type);
}
