/// <summary>A choice of a filter. It tells the list by a message.</summary>
public abstract class UIFilterToggler<T> : Component
{
    /// <summary>Sent on the UI channel with the value.</summary>
    public string EventName;
    [MayBeMissing] public ActiveToggler activeToggler;
    [MayBeMissing] public SceneObject objDim;
    public T param;

    public bool IsOn => activeToggler._Toggle;

    public virtual void OnBtn()
    {
        if (activeToggler != null) activeToggler.SetToggle(!activeToggler._Toggle);
        EventManager.UI.Send(EventName, param);
    }

    public virtual void SetDim(bool isDim)
    {
        if (objDim != null) objDim.Active = isDim;
    }

    public virtual void OnReset()
    {
        if (activeToggler != null) activeToggler.SetToggle(false);
    }

    public void OnToggle(bool toggle) => activeToggler.SetToggle(toggle);
}
