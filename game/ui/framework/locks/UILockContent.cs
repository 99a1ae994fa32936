/// <summary>One look for what is closed and one for what is open. It follows the player from its creation to its end.</summary>
public class UILockContent : Component, ILockContent
{
    [UnlockKey] public string m_Key;
    [MayBeMissing] public SceneObject m_UnlockObject;
    [MayBeMissing] public SceneObject m_LockObject;

    public string Key { get => m_Key; set => m_Key = value; }

    public bool IsUnlock => UnlockManager.IsUnlock(m_Key);

    public void SetUnlock(bool unlock)
    {
        if (m_UnlockObject != null) m_UnlockObject.Active = unlock;
        if (m_LockObject != null) m_LockObject.Active = !unlock;
    }

    public void OnLockContentsClick() { }

    protected override void WhenCreated() => this.Follow();

    protected override void WhenDestroyed() => this.Unfollow();
}
