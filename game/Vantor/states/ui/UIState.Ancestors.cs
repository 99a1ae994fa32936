/*
 * Lets a popup open another one in the chain of a state above it in the tree. Ancestor climbs the
 * Parent links to that state, and the request goes on to the method of the same kind there, which
 * makes its own checks. A null answer can thus mean that no such state was reached or that it
 * refused.
 */
namespace Vantor;

// The same on a state so many levels up; 0 is this one. Null when a state on the way is not active or has no parent.
public abstract partial class UIState
{
    public BaseUISubState SetParentPopup(Type type, IEventParam nextParams = null) => RecursiveSetParentPopup(1, type, nextParams);

    public BaseUISubState RecursiveAddParentPopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.AddPopup(type, nextParams);

    public BaseUISubState RecursiveAddParentSinglePopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.AddSinglePopup(type, nextParams);

    /// <summary>
    /// The state is found before anything closes. The popup that closes may be the caller, and
    /// Unlink clears its Parent.
    /// </summary>
    public BaseUISubState RecursiveCloseAddParentPopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.CloseAddPopup(type, nextParams);

    public BaseUISubState RecursiveCloseAddParentPopup(int parentCount, Type closeType, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.CloseAddPopup(closeType, type, nextParams);

    public BaseUISubState RecursiveSetParentPopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.SetPopup(type, nextParams);

    public BaseUISubState RecursiveSetParentSinglePopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.SetSinglePopup(type, nextParams);

    public BaseUISubState RecursiveCloseSetParentPopup(int parentCount, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.CloseSetPopup(type, nextParams);

    public BaseUISubState RecursiveCloseSetParentPopup(int parentCount, Type closeType, Type type, IEventParam nextParams = null) =>
        Ancestor(parentCount)?.CloseSetPopup(closeType, type, nextParams);

    UIState Ancestor(int parentCount)
    {
        // With 2 the count falls to 1 here and to 0 at the parent, so the grandparent is returned.
        for (var state = this; state is { IsActive: true }; state = state.Parent)
            if (parentCount-- == 0) return state;
        return null;
    }
}
