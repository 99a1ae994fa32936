/// <summary>The base of all popups. The popup manager opens and closes them.</summary>
public abstract class BaseUIPopup : Component
{
    public object Param { get; set; }

    /// <summary>The back key closes it.</summary>
    public bool SupportsBackKey { get; set; } = true;

    public virtual void Initialize() { }

    public virtual void Release() { }

    public virtual void OnClosePopup() => UIPopupManager.Instance.ClosePopup(this);

    public void Close()
    {
        Release();
        World.DestroyNow(SceneObject);
    }

    /// <summary>Ends when the popup has gone.</summary>
    public Task ToTask() => Tasks.Until(() => this == null);
}
