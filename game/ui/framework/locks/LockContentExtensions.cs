public static class LockContentExtensions
{
    /// <summary>Hears from now on when its content opens, and at once how things stand. Before there is a player, nothing.</summary>
    public static void Follow(this ILockContent content)
    {
        if (CanFollow(content)) UnlockManager.Instance.Add(content.Key, content);
    }

    public static void Unfollow(this ILockContent content)
    {
        if (CanFollow(content)) UnlockManager.Instance.Remove(content);
    }

    static bool CanFollow(ILockContent content) => !string.IsNullOrEmpty(content.Key) && DataManager.UserData is not null && UnlockManager.IsValid();
}
