/*
 * Remembers which level rewards the tamer has claimed. AddMissing gives each table row an entry,
 * at first setup and again at every start, and leaves existing entries alone so their claims
 * survive. Claiming only sets the mark; nothing is handed out here.
 */
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>The rewards for the tamer's levels.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserProgressReward : BaseUser
{
    [JsonProperty] internal readonly List<ProgressRewardData> m_ProgressRewardDatas = [];

    public IReadOnlyList<ProgressRewardData> ProgressRewardDatas => m_ProgressRewardDatas;

    public override void Initialize() => AddMissing();

    /// <summary>The game may have gained rewards since it was last played.</summary>
    public override void Start() => AddMissing();

    /// <summary>
    /// A reward for exactly the current level counts as claimable.
    /// </summary>
    public bool HasClaimableReward() => m_ProgressRewardDatas.Exists(reward => !reward.IsClaimed && reward.Data.level <= User.Account.Level);

    public bool IsClaimed(int level) => Find(level)?.IsClaimed ?? false;

    public void Claim(int level) => Find(level)?.Claim();

    void AddMissing()
    {
        foreach (var row in Table.TamerLevelProgressReward.Values)
            if (!m_ProgressRewardDatas.Exists(reward => reward.Key == row.Key)) m_ProgressRewardDatas.Add(new ProgressRewardData(row.Key));
    }

    /// <summary>
    /// The level comes from the table, not from the save; null when no entry has it.
    /// </summary>
    ProgressRewardData Find(int level) => m_ProgressRewardDatas.Find(reward => reward.Data.level == level);
}

public class ProgressRewardData(string key) : BaseData<string>(key)
{
    public bool IsClaimed;

    /// <summary>
    /// Looked up by key on each use, so a row has to keep its key for old claims to count.
    /// </summary>
    [JsonIgnore] public TableTamerLevelProgressRewardData Data => Table.TamerLevelProgressReward.GetData(Key);

    public void Claim() => IsClaimed = true;
}
