using KOL.Vantor.Table;

/// <summary>A button of the lobby that leads to a screen. It is locked until its content is open.</summary>
public partial class UIMenu : UIEntity, ILockContent
{
    [MayBeMissing] public ActiveToggler toggleUnlock;

    /// <summary>The template of the popup.</summary>
    [UIPopupName] public string popupName;

    /// <summary>What has to be open; empty for what always is.</summary>
    [UnlockKey] public string m_Key;

    public virtual string Key => m_Key;

    protected bool IsLocked => !string.IsNullOrEmpty(Key) && !UnlockManager.IsUnlock(Key);

    public virtual void SetUnlock(bool unlock)
    {
        if (toggleUnlock != null) toggleUnlock.SetToggle(unlock);
    }

    public virtual void OnMenuOpen()
    {
        if (IsLocked) UnlockManager.TellLevel(Key);
        else Open();
    }

    protected virtual void Open() => UIPopupManager.Instance.TryOpenPopup(popupName);

    protected override void WhenCreated()
    {
        this.Follow();
        if (string.IsNullOrEmpty(Key)) SetUnlock(true);
    }

    protected override void WhenDestroyed() => this.Unfollow();
}
