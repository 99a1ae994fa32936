using KOL.Vantor.Table;
using Newtonsoft.Json;
using Vantor;

/// <summary>Who the player is, how far they have come as a tamer, and when they were here.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserAccount : BaseUser, IDay
{
    const string FirstAvatar = "Icon_Cha";

    /// <summary>The version with which the player began.</summary>
    [JsonProperty] public string initialVersion;
    [JsonProperty] public string initialFullVersion;

    [JsonProperty] public int playdays;
    [JsonProperty] public DateTime activeTimestamp;
    [JsonProperty] public DateTime lastPlayedAt;
    [JsonProperty] public DateTime lastWeeklyResetAt;
    [JsonProperty] public DateTime lastMonthlyResetAt;
    [JsonProperty] public DateTime xpBoostExpireAt;
    /// <summary>By how much developers have moved the game clock of this save.</summary>
    [JsonProperty] public TimeSpan userOffset;
    /// <summary>In seconds.</summary>
    [JsonProperty] public float accumTimeSinceAppInstalled;
    /// <summary>In the currency of the player's store.</summary>
    [JsonProperty] public decimal totalMoneySpent;

    [JsonProperty] readonly List<string> m_Avatars = [];
    [JsonProperty] readonly OrderedDictionary<string, AccountSkinData> m_TamerSkins = [];
    [JsonProperty] readonly OrderedDictionary<SkinPart, string> m_UsingSkins = [];

    double m_LastAccumTimestamp;

    [JsonProperty] public string UserId { get; private set; }
    [JsonProperty] public string DeviceId { get; private set; }
    [JsonProperty] public string Nickname { get; private set; }
    [JsonProperty] public string Avatar { get; private set; }
    /// <summary>Towards the next level.</summary>
    [JsonProperty] public int Xp { get; private set; }
    [JsonProperty] public int Level { get; private set; }
    [JsonProperty] public UserStatistics Statistics { get; private set; } = new();

    public IReadOnlyList<string> Avatars => m_Avatars;

    public TableTamerLevelData TableTamerLevelData => Table.TamerLevel.GetData(Level);

    /// <summary>What the present level takes in all.</summary>
    public int ReuiqredXp => TableTamerLevelData.exp;

    public int MaxEnergy => TableTamerLevelData.energyMax;

    public int MaxLevel => Table.TamerLevel.MaxLevel;

    public bool IsMaxLevel() => Level >= MaxLevel;

    public override void Initialize()
    {
        UserId = Nickname = FirebaseManager.Instance.GetAuthUserId();
        DeviceId = Device.Id;
        Avatar = FirstAvatar;
        Level = 1;
        initialVersion = initialFullVersion = App.Version;
        activeTimestamp = lastPlayedAt = lastWeeklyResetAt = lastMonthlyResetAt = FixedDateTime.UtcNow;
        AddSkins(TamerCostumeKey.TamerCostume_01001, TamerCostumeKey.TamerCostume_02001, TamerCostumeKey.TamerCostume_03022,
            TamerCostumeKey.TamerCostume_04015, TamerCostumeKey.TamerCostume_05020, TamerCostumeKey.TamerCostume_06001);
    }

    /// <summary>Before all other parts, so that they read the clock as developers have set it.</summary>
    public override void Start()
    {
        // A save without an account.
        if (Level < 1) Initialize();

        userOffset += FixedDateTime.Offset;
        FixedDateTime.ResetOffset();
        FixedDateTime.AddOffset(userOffset);
        m_LastAccumTimestamp = Time.Real;
        Statistics.logins++;
        // The clock may have been set back.
        playdays = Math.Min(playdays, GetPlaydays());
    }

    /// <summary>The game may have fewer levels than when it was saved, and a damaged account may lack what every player has.</summary>
    internal void FitTables()
    {
        if (!DatabaseReference.IsName(UserId))
        {
            if (Level < 1) return;
            UserId = FirebaseManager.Instance.GetAuthUserId();
        }
        Level = Math.Clamp(Level, 1, MaxLevel);
        Avatar ??= FirstAvatar;
        if (lastPlayedAt == default) lastPlayedAt = FixedDateTime.UtcNow;
        if (activeTimestamp == default) activeTimestamp = lastPlayedAt;
        foreach (var part in Enum.GetValues<SkinPart>()) m_UsingSkins.TryAdd(part, null);
    }

    public void StartDay()
    {
        playdays = GetPlaydays();
        USER_PROPERTY.PLAY_DAY();
    }

    /// <summary>Days on the calendar since the first start.</summary>
    public int GetPlaydays() => (FixedDateTime.UtcNow.Date - activeTimestamp.Date).Days;

    public bool ShouldResetWeekly() => WeekOf(FixedDateTime.UtcNow) > WeekOf(lastWeeklyResetAt);
    public bool ShouldResetMonthly() => MonthOf(FixedDateTime.UtcNow) > MonthOf(lastMonthlyResetAt);

    public void UpdateWeeklyResetTime() => lastWeeklyResetAt = FixedDateTime.UtcNow;
    public void UpdateMonthlyResetTime() => lastMonthlyResetAt = FixedDateTime.UtcNow;
    public void UpdateOfflineTime() => lastPlayedAt = FixedDateTime.UtcNow;

    /// <summary>Adds what was played since the last call.</summary>
    public void UpdateAccumulatedTime()
    {
        accumTimeSinceAppInstalled += (float)(Time.Real - m_LastAccumTimestamp);
        m_LastAccumTimestamp = Time.Real;
    }

    /// <summary>Logic.Account knows the rules of growing.</summary>
    public void AddExp(int amount) => Xp += amount;

    public void AddLevel(int amount) => Level += amount;

    public void Rename(string nickname) => Nickname = nickname;

    /// <summary>Without one the player is called by the id of the device where they began.</summary>
    public bool HasNickname() => !string.IsNullOrEmpty(Nickname) && Nickname != Device.Id && Nickname != DeviceId;

    public bool HasAvatar(string avatarKey) => m_Avatars.Contains(avatarKey);

    public void AddAvatar(string avatarKey)
    {
        if (!HasAvatar(avatarKey)) m_Avatars.Add(avatarKey);
    }

    /// <summary>Weeks begin on Monday.</summary>
    static DateTime WeekOf(DateTime time) => time.Date.AddDays(-(((int)time.DayOfWeek + 6) % 7));

    static DateTime MonthOf(DateTime time) => new(time.Year, time.Month, 1);
}
