using System.Reflection;
using Newtonsoft.Json;

/// <summary>All that the game remembers of a player: the file "user.dat", one part for each topic.</summary>
/// <remarks>
/// The parts are made, started, reset and written in the order in which they stand here. A new one is a property below and
/// its short name in User.Parts.cs. A player's save that was read from elsewhere is only looked at, never opened or written.
/// </remarks>
[JsonObject(MemberSerialization.OptIn)]
public sealed partial class User(string filename) : LocalData(filename, App.Version, flag: false)
{
    static readonly PropertyInfo[] parts = [.. typeof(User).GetProperties().Where(property => typeof(BaseUser).IsAssignableFrom(property.PropertyType) && property.CanWrite)];

    StoredSaves stored;

    /// <summary>Of the parts, in their order.</summary>
    internal static IEnumerable<string> PartNames => parts.Select(static part => part.Name);

    [JsonProperty] public UserAccount UserAccount { get; private set; }
    [JsonProperty] public UserCurrency UserCurrency { get; private set; }
    [JsonProperty] public UserStage UserStage { get; private set; }
    [JsonProperty] public UserShop UserShop { get; private set; }
    [JsonProperty] public UserCreature UserCreature { get; private set; }
    [JsonProperty] public UserCreatureIndex UserCreatureIndex { get; private set; }
    [JsonProperty] public UserTutorial UserTutorial { get; private set; }
    [JsonProperty] public UserUnlock UserUnlock { get; private set; }
    [JsonProperty] public UserQuest UserQuest { get; private set; }
    [JsonProperty] public UserFormation UserFormation { get; private set => field = value?.Of(this); }
    [JsonProperty] public UserGlobalStat UserGlobalStat { get; private set; }
    [JsonProperty] public UserOfflineReward UserOfflineReward { get; private set; }
    [JsonProperty] public UserMail UserMail { get; private set; }
    [JsonProperty] public UserDungeon UserDungeon { get; private set; }
    [JsonProperty] public UserArtifact UserArtifact { get; private set; }
    [JsonProperty] public UserField UserField { get; private set; }
    [JsonProperty] public UserIdleReward UserIdleReward { get; private set; }
    [JsonProperty] public UserProgressReward UserProgressReward { get; private set; }
    [JsonProperty] public UserGacha UserGacha { get; private set; }
    [JsonProperty] public UserMarket UserMarket { get; private set; }
    [JsonProperty] public UserBoost UserBoost { get; private set; }
    [JsonProperty] public UserGameMode UserGameMode { get; private set; }

    /// <summary>Keeps everything as it is now.</summary>
    public static void Save() => DataManager.UserData.SaveData();

    public string ToJson() => m_LocalSave.Serialize(this);

    public override void CreateData()
    {
        foreach (var part in parts) part.SetValue(this, Activator.CreateInstance(part.PropertyType));
        SetData();
    }

    public override void SetData()
    {
        foreach (var part in parts) SetData(part.Name, (BaseUser)part.GetValue(this));
    }

    public override void UpdateData()
    {
        foreach (var part in parts) part.SetValue(this, GetData<BaseUser>(part.Name));
    }

    /// <summary>Writes nothing while a tutorial runs, which would be lost halfway.</summary>
    public override void SaveData()
    {
        if (!DataManager.IsLockSaveData) SaveTrouble.Write(m_LocalSave, ToJson());
    }

    public override bool LoadData()
    {
        stored ??= new StoredSaves(m_LocalSave.fullPath);
        if (stored.Next() is not { } found) return false;
        SetData(found);
        SaveRepairs.MendTies(this);
        return true;
    }

    /// <summary>A save that fails is as good as one that can't be read: the one before it steps in.</summary>
    protected override bool TryStart()
    {
        stored ??= new StoredSaves(m_LocalSave.fullPath);
        var clock = FixedDateTime.Offset;
        try
        {
            Start();
        }
        catch (Exception error) when (stored.HasOtherWay)
        {
            EngineLog.Exception(error, "the start of a save");
            FixedDateTime.Offset = clock;
            return false;
        }
        stored.Settle();
        SaveTrouble.Start(stored.Trouble);
        return true;
    }
}
