using Newtonsoft.Json;

/// <summary>What the market has for the player today.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserMarket : BaseUser
{
    [JsonProperty] internal readonly Dictionary<string, MarketSlot> m_Slots = [];

    /// <summary>When new goods come.</summary>
    [JsonProperty] public DateTime resetAt = DateTime.MinValue;

    /// <summary>There are new goods that the player hasn't seen.</summary>
    [JsonProperty] public bool isNotification;

    /// <summary>Places are opened in the order of their numbers.</summary>
    [JsonProperty] public int openCount = 4;

    public List<MarketSlot> Slots { get; private set; } = [];

    public override void Start()
    {
        foreach (var row in Table.MarketSlot.Values) m_Slots.TryAdd(row.Key, new MarketSlot(row.Key));
        Slots = [.. m_Slots.Values];
        foreach (var slot in Slots)
            if (RewardData.IsNullOrEmpty(slot.rewardData) || (slot.IsArtifact && slot.GetArtifact() is null)) slot.Clear();
        // An empty place would stay so until the next goods come: they come at once.
        if (Slots.Exists(static slot => slot.rewardData is null)) resetAt = DateTime.MinValue;
    }

    public List<MarketSlot> GetSlots() => Slots;

    public DateTime GetNextResetTime() => FixedDateTime.UtcNow.AddSeconds(Table.Define.MARKET_REROLL_TIME);

    /// <summary>Negative when new goods are due.</summary>
    public TimeSpan GetResetRemainingTime() => resetAt - FixedDateTime.UtcNow;

    /// <summary>Closed places get goods too.</summary>
    public void Restock()
    {
        foreach (var slot in Slots) slot.OnRestock();
        resetAt = GetNextResetTime();
        isNotification = true;
    }

    public void Purchase(MarketSlot slot) => slot.OnPurchase();

    public void OnPurchaseSlot() => openCount++;

    public bool IsOpened(MarketSlot slot) => openCount >= slot.slotNo;

    public bool IsUnLockable(MarketSlot slot) => slot.slotNo == openCount + 1;
}
