namespace Vantor;

/// <summary>A screen. It closes its popups when the back key or somebody else asks for it.</summary>
public abstract class BaseUIState : UIState
{
    public UIStateManager Owner;

    /// <summary>The back key closes nothing.</summary>
    public bool IsLockClosePopup;

    public override void SetParams(IEventParam stateParams)
    {
        base.SetParams(stateParams);
        Owner = Machine.Owner;
        IsLockClosePopup = false;
    }

    public override void OnExit()
    {
        base.OnExit();
        RemoveAllPopup();
    }

    public override void OnEvent(EventMessage msg)
    {
        base.OnEvent(msg);
        switch (msg.Msg)
        {
            case "ClearPopup":
                ClearPopup();
                break;
            case "ClosePopup":
                ClosePopup();
                break;
            case "SetLockClosePopup" when msg.IsInParam(0):
                IsLockClosePopup = msg.InParams.Cast<bool>().item1;
                break;
        }
    }

    /// <summary>The back key, and there is no popup that it could close.</summary>
    public virtual void OnNothingPopupToClose() { }

    void ClosePopup()
    {
        if (IsLockClosePopup) return;
        if (CurPopup == null) OnNothingPopupToClose();
        // A top popup that refuses lets its own popups be closed all the same.
        else if (CurPopup.RemovePopup(true) == RemoveType.Nothing) RemovePopup(true);
    }

    void ClearPopup()
    {
        while (CurPopup != null && !CurPopup.IsLockClose() && RemovePopup(true).HasFlag(RemoveType.Popup)) { }
    }
}
