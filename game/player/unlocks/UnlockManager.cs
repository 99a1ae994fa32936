using Vantor;

/// <summary>Opens parts of the game, and tells the widgets that show whether they are open.</summary>
public class UnlockManager : MonoSingleton<UnlockManager>
{
    public delegate void UnlockHandler(UnlockData unlockData);

    readonly Dictionary<string, List<ILockContent>> m_LockContents = [];

    public void Initialize() { }

    public void Release() { }

    /// <summary>Everything, for developers who ask for it.</summary>
    public static bool IsUnlock(string key) => DataManager.UserData is not null && (App.LockDisabled || User.Unlock.IsUnlock(key));

    /// <summary>For whoever presses what is still locked.</summary>
    public static void TellLevel(string key) => UIToast.Show(Localize.Format(LocalizeKey.Localize_Toast_10, Table.Unlock.GetData(key).unlockLevel));

    /// <summary>The widget is told at once how things stand.</summary>
    public void Add(string key, ILockContent lockContent)
    {
        if (!m_LockContents.TryGetValue(key, out var contents)) m_LockContents.Add(key, contents = []);
        contents.Add(lockContent);
        lockContent.SetUnlock(IsUnlock(key));
    }

    public void Remove(ILockContent lockContent) => GetLockContent(lockContent.Key)?.Remove(lockContent);

    public void RemoveAll() => m_LockContents.Clear();

    /// <summary>Null when no widget shows it.</summary>
    public List<ILockContent> GetLockContent(string key) => m_LockContents.GetValueOrDefault(key);

    public void ProcessUnlock(string key, bool unlock)
    {
        if (DataManager.UserData is null) return;
        User.Unlock.SetUnlock(key, unlock);
        EventManager.Send(EventName.Unlock.SetUnlock, key);
        foreach (var content in GetLockContent(key)?.ToArray() ?? []) content.SetUnlock(unlock);
    }

    /// <summary>Opens all that the player's level has earned since the last call.</summary>
    /// <param name="onUnlocked">Called for each of them, to announce it.</param>
    public void ProcessUnlock(UnlockHandler onUnlocked)
    {
        foreach (var content in User.Unlock.UnlockDatas.Values)
        {
            if (!content.IsDataLock() || content.IsConditionLock()) continue;
            ProcessUnlock(content.Key, true);
            onUnlocked?.Invoke(content);
        }
    }
}
