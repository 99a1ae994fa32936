/// <summary>The lock of a button at the foot of the lobby.</summary>
public class UILockContentFooterButton : Component, ILockContent
{
    public ActiveToggler toggleUnlock;
    [UnlockKey] public string m_Key;

    public string Key { get => m_Key; set => m_Key = value; }

    public bool IsUnlock => UnlockManager.IsUnlock(m_Key);

    public void SetUnlock(bool unlock) => toggleUnlock.SetToggle(unlock);

    protected override void WhenCreated() => this.Follow();

    protected override void WhenDestroyed() => this.Unfollow();
}
