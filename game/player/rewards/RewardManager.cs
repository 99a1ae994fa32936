using Vantor;

/// <summary>
/// Whatever the player gets passes here: <c>RewardManager.Instance.ClearRewards().AddReward(reward).Unpack().Summary().Receive(reason, from).Sync()</c>.
/// The rewards that callers hand over are copied and never changed.
/// </summary>
public partial class RewardManager : Singleton<RewardManager>
{
    const int IconOrder = 400;
    const float SecondsBetweenIcons = 0.1f;

    readonly List<RewardData> m_RewardDatas = [];

    public bool HasReward() => m_RewardDatas.Count > 0;

    public RewardManager ClearRewards()
    {
        m_RewardDatas.Clear();
        return this;
    }

    public RewardManager AddReward(RewardData rewardData)
    {
        m_RewardDatas.Add(rewardData.Clone());
        return this;
    }

    public RewardManager AddReward(IReadOnlyList<RewardData> rewardDatas)
    {
        foreach (var reward in rewardDatas) AddReward(reward);
        return this;
    }

    /// <summary>Boxes and groups show what they hold.</summary>
    public RewardManager Unpack() => UnpackAll(m_RewardDatas);

    public RewardManager UnpackAll(IReadOnlyList<RewardData> rewardDatas)
    {
        foreach (var reward in rewardDatas) reward.Unpack();
        return this;
    }

    public RewardManager Merge()
    {
        var merged = Merge(m_RewardDatas);
        m_RewardDatas.Clear();
        m_RewardDatas.AddRange(merged);
        return this;
    }

    /// <summary>One reward for each item. Boxes come first and stay apart, since each holds something else.</summary>
    public List<RewardData> Merge(IReadOnlyList<RewardData> rewardDatas) =>
    [
        .. rewardDatas.Where(IsBox),
        .. rewardDatas.Where(reward => !IsBox(reward)).GroupBy(reward => reward.Key).Select(same => RewardData.Create(same.Key, same.Sum(reward => reward.Amount))),
    ];

    /// <summary>Shows the player what is coming.</summary>
    public RewardManager Summary(string title = "", string desc = "")
    {
        // A copy, since receiving empties the list while the popup is still open.
        UIPopupManager.Instance.OpenPopup<UIRewardPopup>(new UIRewardPopupParam([.. m_RewardDatas], title, desc));
        return this;
    }

    /// <summary>Icons fly to the counters of what is coming. Before it is received, which empties the list.</summary>
    /// <param name="from">Where the reward was; the mission panel when it is left out.</param>
    public RewardManager OnSequencePlay(Vector3? from = null)
    {
        if ((from ?? World.Find<UIMission>(inactive: true)?.Transform.Position) is not { } start || SequenceManager.Instance is not { } flights || World.Find<UITopBar>(inactive: true) is not { } topBar) return this;
        foreach (var reward in m_RewardDatas) flights.StartRoutine(Fly(reward, flights, start, topBar));
        return this;
    }

    /// <summary>A popup that closes takes the counters away that it brought, and the others change their places.</summary>
    static IEnumerator<Wait> Fly(RewardData reward, SequenceManager flights, Vector3 start, UITopBar topBar)
    {
        while (World.FindAll<BaseUIPopup>().Exists(static popup => popup.WasClosed)) yield return Wait.Frame;
        if (topBar.FindTransform(reward.TypeKey) is { } counter)
            flights.Play(SequenceTemplates.Currency, reward.Icon, IconOrder, reward.Amount, SecondsBetweenIcons, start, counter);
    }

    public RewardManager Sync(SyncType syncType = SyncType.Deferred)
    {
        if (syncType == SyncType.Immediately) DataSyncManager.Instance.SynchronizeImmediately();
        else DataSyncManager.Instance.Synchronize();
        return this;
    }

    static bool IsBox(RewardData reward) => reward.Type == ItemType.ArtifactBox;
}
