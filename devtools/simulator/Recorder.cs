using Newtonsoft.Json;
using Vantor;

namespace Simulator;

/// <summary>A battle that was fought.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class RecordData
{
    [JsonProperty] public string id = Util.GenerateGuid();
    [JsonProperty] public TeamData blueTeam, redTeam;
    [JsonProperty] public Team winner;
    /// <summary>In seconds.</summary>
    [JsonProperty] public float battleTime;

    /// <summary>Keeps a battle for good.</summary>
    public static void Record(TeamData blue, TeamData red, Team winner, float battleTime)
    {
        Recorder.Instance.Push(new RecordData { blueTeam = blue, redTeam = red, winner = winner, battleTime = battleTime });
        Recorder.Instance.Save();
    }
}

/// <summary>Battles by their ids, and the ids in the order in which they were fought.</summary>
[JsonObject]
public class RecorderSaveData
{
    public Dictionary<string, RecordData> Records = [];
    public List<string> Order = [];
}

/// <summary>The latest battles of the simulator.</summary>
public class Recorder : Singleton<Recorder>
{
    public const string FILE_NAME = "BattleData";
    public const int MAX_SAVE_COUNT = 20;

    /// <summary>The oldest first.</summary>
    public LinkedList<RecordData> records { get; private set; } = [];

    public void Init() => Load();

    public void Load()
    {
        if (PersistentDataManager.Instance.Load<List<RecordData>>(FILE_NAME) is { } loaded) records = new LinkedList<RecordData>(loaded);
        else LogEx.W(Log.to, "Simualtor Data Load Fail");
    }

    public void Push(RecordData record)
    {
        if (records.Count > MAX_SAVE_COUNT) records.RemoveFirst();
        records.AddLast(record);
    }

    public void Save() => PersistentDataManager.Instance.Save(FILE_NAME, records);

    /// <summary>The latest; null without any.</summary>
    public RecordData Peek() => records.Last?.Value;
}
