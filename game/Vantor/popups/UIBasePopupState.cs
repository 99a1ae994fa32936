namespace Vantor.UI;

/// <summary>A popup with a view from a template. Derived classes give the model its parameters in OnEnterModel.</summary>
public abstract class UIBasePopupState<TModel, TView> : BaseUISubState
    where TModel : UIBasePopupModel, new()
    where TView : UIBasePopupView<TModel>
{
    public TModel Model { get; set; }
    public TView View { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        OnEnterModel();
        Model.AddCloseCallback(UIBasePopupParam.SendClosePopup);
        OnEnterView();
    }

    public override void OnExit()
    {
        base.OnExit();
        Model?.OnExit();
        Model = null;
        if (View == null) return;
        Util.Destroy(View.SceneObject);
        View.OnExit();
        View = null;
    }

    public override bool IsLockClose() => Model?.BaseParam is { isLockClose: true };

    public virtual void OnEnterModel() => Model ??= new TModel();

    public virtual void OnEnterView()
    {
        if (View == null)
        {
            View = Util.LoadInstantiate<TView>(Model.PopupPath + Model.PopupName);
            if (View == null) return;
            View.Transform.IdentityLocal(Model.PopupRoot);
        }
        View.OnEnter(Model);
    }
}
