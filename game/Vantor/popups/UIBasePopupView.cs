namespace Vantor.UI;

public abstract class UIBasePopupView : Component;

/// <summary>The widgets of a popup, copied from a template each time that it opens.</summary>
public abstract class UIBasePopupView<T> : UIBasePopupView where T : UIBasePopupModel
{
    public T Model;

    public virtual void OnEnter(T model) => Model = model;

    public virtual void OnExit() { }

    public virtual void OnRefresh() { }

    public virtual void OnEnterComplete() { }

    /// <summary>For the close button: a second click finds nothing left to call.</summary>
    public virtual void OnCloseClick()
    {
        // Taken out first, because closing can hand the parameters to the next popup.
        var callback = Model.BaseParam?.onCloseCallback;
        if (callback == null) return;
        Model.BaseParam.onCloseCallback = null;
        callback();
    }
}
