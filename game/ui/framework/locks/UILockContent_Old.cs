/// <summary>A lock that learns from its owner what it is for.</summary>
public class UILockContent_Old : Component, ILockContent
{
    [MayBeMissing] public SceneObject m_UnlockObject;
    [MayBeMissing] public SceneObject m_LockObject;

    public string Key { get; private set; }

    /// <summary>
    /// The key is kept because Release looks at it to know whether there is anything to take back.
    /// </summary>
    public void Initialize(string key)
    {
        Key = key;
        UnlockManager.Instance.Add(key, this);
    }

    public void Release()
    {
        // Without an Initialize the key is null, and the manager isn't asked for at all.
        if (!string.IsNullOrEmpty(Key)) UnlockManager.Instance.Remove(this);
    }

    /// <summary>
    /// The two objects are opposites, and either may be missing.
    /// </summary>
    public void SetUnlock(bool unlock)
    {
        if (m_UnlockObject != null) m_UnlockObject.Active = unlock;
        if (m_LockObject != null) m_LockObject.Active = !unlock;
    }
}
