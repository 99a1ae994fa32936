namespace Devtools;

public partial class CheatSystem
{
    // Much of the game looks some years back or ahead.
    static readonly DateTime earliest = DateTime.UnixEpoch, latest = new(9000, 1, 1);

    void AddSeconds(string arg) => AddTime(ToInt32(arg, 0), TimeSpan.FromSeconds(1));
    void AddMinutes(string arg) => AddTime(ToInt32(arg, 0), TimeSpan.FromMinutes(1));
    void AddHours(string arg) => AddTime(ToInt32(arg, 0), TimeSpan.FromHours(1));
    void AddDays(string arg) => AddTime(ToInt32(arg, 0), TimeSpan.FromDays(1));

    /// <summary>When the player was last seen, in hours from now.</summary>
    void OfflineReward(string arg) => User.Account.lastPlayedAt = FixedDateTime.UtcNow.AddHours(ToInt32(arg, 0));

    /// <summary>Moves the game clock, within the dates that there are. The save remembers it.</summary>
    public static void AddTime(int count, TimeSpan unit)
    {
        var now = FixedDateTime.UtcNow;
        var seconds = Math.Clamp(count * unit.TotalSeconds, (earliest - now).TotalSeconds, (latest - now).TotalSeconds);
        var offset = TimeSpan.FromSeconds(seconds);
        FixedDateTime.AddOffset(offset);
        if (DataManager.UserData is null) return;
        User.Account.userOffset += offset;
        User.Save();
        NotificationBadge.NotifyAll();
    }
}
