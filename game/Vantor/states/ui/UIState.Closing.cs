namespace Vantor;

public abstract partial class UIState
{
    /// <summary>Closes the deepest popup on top.</summary>
    /// <param name="isActive">Whether what lies below it wakes up.</param>
    public virtual RemoveType RemovePopup(bool isActive) => RemovePopup(CurPopup, isActive);

    public RemoveType RemovePopup(BaseUISubState popup, bool isActive)
    {
        if (popup == null || PopupFSM == null) return RemoveType.Nothing;
        if (popup.IsLockClose())
        {
            popup.OnBlockClosePopup();
            return RemoveType.Block;
        }
        var inside = popup.RemovePopup(isActive);
        if (inside != RemoveType.Nothing) return inside | RemoveType.Child;

        var below = popup.PreState;
        Unlink(popup);
        PopupFSM.SetRemoveStateImmediately(popup);
        if (isActive) (below ?? this).OnActive();
        return RemoveType.Popup;
    }

    /// <summary>Closes all popups of exactly this class, at any depth. Answers how the last of them took it.</summary>
    public RemoveType RemovePopup(Type type, bool isActive)
    {
        var result = RemoveType.Nothing;
        RecursiveRemovePopup(CurPopup, type, ref result, isActive);
        return result;
    }

    /// <summary>Closes popup after popup until none is left or one refuses.</summary>
    public virtual RemoveType RemoveAllPopup()
    {
        RemoveType result;
        do result = RemovePopup(true);
        while (result.HasFlag(RemoveType.Popup));
        return result;
    }

    /// <summary>Closes this popup, if nothing on it refuses.</summary>
    public RemoveType SelfRemove(bool isActive)
    {
        var result = RemoveAllPopup();
        return result == RemoveType.Nothing && Parent != null ? Parent.RemovePopup(this as BaseUISubState, isActive) : result;
    }

    /// <summary>Inner popups first, then those below in the chain, then the popup itself.</summary>
    public void RecursiveRemovePopup(BaseUISubState popup, Type type, ref RemoveType state, bool isActive)
    {
        if (popup == null) return;
        popup.RecursiveRemovePopup(popup.CurPopup, type, ref state, isActive);
        RecursiveRemovePopup(popup.PreState, type, ref state, isActive);
        if (popup.GetType() == type) state = RemovePopup(popup, isActive);
    }

    /// <summary>Closes the popup and all above it in its chain, the top one first.</summary>
    public void RecursiveRemoveAllPopup(BaseUISubState state)
    {
        if (state == null) return;
        RecursiveRemoveAllPopup(state.NextState);
        state.SelfRemove(false);
    }

    void Unlink(BaseUISubState popup)
    {
        var (below, above) = (popup.PreState, popup.NextState);
        popup.Parent = null;
        popup.PreState = popup.NextState = null;
        below?.SetNextPopup(above);
        if (above != null) above.PreState = below;
        if (CurPopup == popup) CurPopup = below;
    }
}
