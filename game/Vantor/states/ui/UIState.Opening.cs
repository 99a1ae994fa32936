/*
 * Opens popups on a state: on top of its chain, at an index in it, or by going back to one that is
 * open. The Close variants remove something first, and the Single ones try ReuseTop first. New
 * popups come from PopupFSM through InnerAddPopup or InnerInsertPopup, which then set PreState,
 * NextState and Parent. These links and the machine's CurrentStates describe the same chain, so a
 * change to one must be matched in the other.
 */
namespace Vantor;

// Each answers the popup that is open now, or null when the request was refused. Nothing opens on a state that is not active.
public abstract partial class UIState
{
    public BaseUISubState AddPopup(Type type, IEventParam nextParams = null) => IsActive ? InnerAddPopup(type, nextParams) : null;

    /// <summary>A popup of the class that is on top already only gets the new parameters.</summary>
    public BaseUISubState AddSinglePopup(Type type, IEventParam nextParams = null) =>
        IsActive ? ReuseTop(type, nextParams) ?? InnerAddPopup(type, nextParams) : null;

    /// <summary>In place of the top popup.</summary>
    public BaseUISubState CloseAddPopup(Type type, IEventParam nextParams = null) =>
        IsActive && RemovePopup(false) != RemoveType.Block ? AddPopup(type, nextParams) : null;

    /// <summary>In place of all popups of a class.</summary>
    public BaseUISubState CloseAddPopup(Type closeType, Type openType, IEventParam nextParams = null) =>
        IsActive && RemovePopup(closeType, false) != RemoveType.Block ? AddPopup(openType, nextParams) : null;

    public BaseUISubState InsertPopup(int index, Type type, IEventParam nextParams = null) =>
        IsActive ? InnerInsertPopup(index, type, nextParams) : null;

    /// <summary>
    /// The index is neither used nor checked when the top popup is reused.
    /// </summary>
    public BaseUISubState InsertSinglePopup(int index, Type type, IEventParam nextParams = null) =>
        IsActive ? ReuseTop(type, nextParams) ?? InnerInsertPopup(index, type, nextParams) : null;

    /// <summary>
    /// The index is checked after the closing: when that leaves two popups, 2 is the highest
    /// allowed.
    /// </summary>
    public BaseUISubState CloseInsertPopup(int index, Type type, IEventParam nextParams = null) =>
        IsActive && RemovePopup(false) != RemoveType.Block ? InsertPopup(index, type, nextParams) : null;

    public BaseUISubState CloseInsertPopup(int index, Type closeType, Type openType, IEventParam nextParams = null) =>
        IsActive && RemovePopup(closeType, false) != RemoveType.Block ? InsertPopup(index, openType, nextParams) : null;

    /// <summary>Goes back to the popup of the class, wherever it is open on the screen, and opens it afresh; else opens one here.</summary>
    public BaseUISubState SetPopup(Type type, IEventParam nextParams = null)
    {
        if (!IsActive) return null;
        BaseUISubState reopened = null;
        RemoveForLooping(type, ref reopened, nextParams);
        return reopened ?? InnerAddPopup(type, nextParams);
    }

    /// <summary>
    /// Differs from SetPopup when the class is on top: that popup stays open instead of being
    /// closed and opened afresh.
    /// </summary>
    public BaseUISubState SetSinglePopup(Type type, IEventParam nextParams = null) =>
        IsActive ? ReuseTop(type, nextParams) ?? SetPopup(type, nextParams) : null;

    public BaseUISubState CloseSetPopup(Type type, IEventParam nextParams = null) =>
        IsActive && RemovePopup(false) != RemoveType.Block ? SetPopup(type, nextParams) : null;

    /// <summary>
    /// The closing covers this state's own tree of popups, while the search for the class to open
    /// starts at the screen.
    /// </summary>
    public BaseUISubState CloseSetPopup(Type closeType, Type openType, IEventParam nextParams = null) =>
        IsActive && RemovePopup(closeType, false) != RemoveType.Block ? SetPopup(openType, nextParams) : null;

    BaseUISubState ReuseTop(Type type, IEventParam nextParams)
    {
        // The class must match exactly, so a derived one doesn't count; an empty chain gives null
        // too.
        if (CurPopup?.GetType() != type) return null;
        CurPopup.SetOpen(nextParams);
        return CurPopup;
    }

    /// <summary>
    /// Doesn't check IsActive: the public methods have done so, and Reopen calls it on the owner of
    /// the popup it closed.
    /// </summary>
    BaseUISubState InnerAddPopup(Type type, IEventParam nextParams)
    {
        if (PopupFSM.SetNextStateImmediately(type, nextParams) is not BaseUISubState popup) return null;
        if (CurPopup != null)
        {
            popup.PreState = CurPopup;
            popup.NextState = null;
            CurPopup.SetNextPopup(popup);
            // Reaches the deepest popup on top of the old one, so nothing can be opened there
            // while it is covered.
            CurPopup.OnInactive();
        }
        CurPopup = popup;
        // Set after the machine has made the popup, since SetParams clears Parent.
        popup.Parent = this;
        return popup;
    }

    /// <summary>Between its neighbours, or below them all; the top popup stays the top one.</summary>
    BaseUISubState InnerInsertPopup(int index, Type type, IEventParam nextParams)
    {
        var popups = PopupFSM.CurrentStates;
        // Checked before the machine makes the popup, so a bad index leaves the chain as it was.
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(index, popups.Count);
        var state = PopupFSM.SetNextStateImmediately(type, nextParams);
        // Taken out from where the machine put it, so that the index counts the other popups only:
        // C at 1 in A, B gives A, C, B.
        popups.Remove(state);
        popups.Insert(index, state);
        if (state is not BaseUISubState popup) return null;
        if (CurPopup != null) LinkNeighbours(popup, index);
        popup.Parent = this;
        return popup;
    }

    void LinkNeighbours(BaseUISubState popup, int index)
    {
        var popups = PopupFSM.CurrentStates;
        if (index > 0 && popups[index - 1] is BaseUISubState below)
        {
            popup.PreState = below;
            below.SetNextPopup(popup);
        }
        if (index + 1 < popups.Count && popups[index + 1] is BaseUISubState above)
        {
            popup.SetNextPopup(above);
            above.PreState = popup;
        }
    }

    /// <summary>
    /// Starts at the root so that popups in other branches are found as well. Under a root that is
    /// no screen nothing is searched, and SetPopup opens the popup here.
    /// </summary>
    void RemoveForLooping(Type type, ref BaseUISubState result, IEventParam nextParams)
    {
        var root = this;
        while (root.Parent != null) root = root.Parent;
        if (root is BaseUIState) Reopen(root.CurPopup, type, ref result, nextParams);
    }

    /// <summary>Looks through a chain from its top, popups on popups first.</summary>
    static void Reopen(BaseUISubState top, Type type, ref BaseUISubState result, IEventParam nextParams)
    {
        for (BaseUISubState popup = top, below; popup != null; popup = below)
        {
            // Read ahead, because closing the popup clears its PreState; its owner is kept below
            // for the same reason.
            below = popup.PreState;
            Reopen(popup.CurPopup, type, ref result, nextParams);
            var owner = popup.Parent;
            if (popup.GetType() == type)
            {
                // Closes from the top down to this popup. In a screen's chain A, B, C, asking for
                // A closes C, B and A, then opens a new A.
                owner.RecursiveRemoveAllPopup(popup);
                result = owner.InnerAddPopup(type, nextParams);
            }
            else if (result != null && owner is BaseUIState)
            {
                // The class was found inside this popup, so those covering it on the screen are
                // closed, but it stays itself.
                owner.RecursiveRemoveAllPopup(popup.NextState);
            }
            // A screen's chain ends the search at the first find. An inner chain is searched to
            // its bottom, so there the lowest match is the one reopened last.
            if (result != null && owner is BaseUIState) return;
        }
    }
}
