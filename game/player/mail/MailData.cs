using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A reward that waits for the player. Its key is the row of its kind.</summary>
public class MailData(string key) : BaseData<string>(key)
{
    public DateTime createdAt;
    public RewardData rewardData;

    [JsonIgnore] public TableMailData TableMailData => Table.Mail.GetData(Key);
    [JsonIgnore] public DateTime expireTime => createdAt.AddSeconds(TableMailData.validityPeriod);

    /// <param name="from">Where the player sees the present.</param>
    public void OnClaim(Vector3? from = null) => RewardManager.Instance.ClearRewards().AddReward(rewardData).Unpack().Summary().OnSequencePlay(from).Receive(RSN.Mail, "").Sync(SyncType.Immediately);

    public bool IsExpired() => GetLeftExpireTime() <= TimeSpan.Zero;

    /// <summary>Negative afterwards.</summary>
    public TimeSpan GetLeftExpireTime() => expireTime - FixedDateTime.UtcNow;
}
