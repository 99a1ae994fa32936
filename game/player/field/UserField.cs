using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>What the player has done on the present field, and who is there.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserField : BaseUser
{
    internal readonly OrderedDictionary<string, FieldStageData> m_FieldStageDatas = [];
    internal readonly OrderedDictionary<string, FieldObjectData> m_FieldObjectDatas = [];

    /// <summary>Where the tamer stood when a battle began; zero for nowhere.</summary>
    [JsonProperty] public Position LastPosition;
    /// <summary>How many keys the platform has got.</summary>
    [JsonProperty] public int FilledFieldKey;
    /// <summary>Whoever has a higher number waits for their turn.</summary>
    [JsonProperty] public int FieldProgress = 1;
    /// <summary>Whom the player has beaten and not listened to yet: a row of FieldObject, or null.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public string Beaten;
    /// <summary>The catch that is under way, or null.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public CaptureData Capture;

    [JsonProperty] public IReadOnlyDictionary<string, FieldStageData> FieldStageDatas => m_FieldStageDatas;
    [JsonProperty] public IReadOnlyDictionary<string, FieldObjectData> FieldObjectDatas => m_FieldObjectDatas;

    /// <summary>How many there are to fight, which is how many keys the platform takes.</summary>
    [JsonProperty]
    public int TargetClearCount
    {
        get
        {
            var count = 0;
            foreach (var found in m_FieldObjectDatas.Values)
                if (found.FunctionType == ObjectiveFunctionType.Battle) count++;
            return count;
        }
    }

    public bool IsFillComplete() => FilledFieldKey >= TargetClearCount;

    /// <summary>For the next field. Wild creatures move along, as others of the new area.</summary>
    public void ClearField()
    {
        LastPosition = default;
        FilledFieldKey = 0;
        FieldProgress = 1;
        Beaten = null;
        m_FieldStageDatas.Clear();
        foreach (var found in m_FieldObjectDatas.Values.ToArray())
            if (found.ObjectType == ObjectiveType.Wild) RefreshWildCreatureKey(found);
            else m_FieldObjectDatas.Remove(found.Key);
    }

    /// <summary>Whoever was a creature when they were beaten may be somebody who stays now.</summary>
    public override void Start()
    {
        foreach (var found in m_FieldObjectDatas.Values)
            if (found.ObjectType == ObjectiveType.Npc && !found.IsBattleCreature) found.IsActive = true;
    }

    /// <summary>After a change of the tables.</summary>
    internal void FitTables()
    {
        m_FieldStageDatas.RemoveLost(static stage => stage.Key, static stage => stage.TableFieldStageData);
        m_FieldObjectDatas.RemoveLost(static found => found.Key, static found => found.Data);
        if (Table.Creature.GetData(Capture?.CreatureKey ?? "") is null) Capture = null;
    }

    /// <summary>People may live on another field since the last version. Whom nobody can meet here, the platform must not wait for.</summary>
    public void Forget(Predicate<FieldObjectData> isGone)
    {
        foreach (var found in m_FieldObjectDatas.Values.Where(found => isGone(found)).ToArray()) m_FieldObjectDatas.Remove(found.Key);
    }

    public void RefreshWildCreatureKey(FieldObjectData fieldObjectData) => fieldObjectData.DrawCreature();

    public void ResolveProgress(TableFieldObjectData row)
    {
        if (row.progress > 0) FieldProgress++;
    }

    public bool IsProgressMatch(TableFieldObjectData row) => row.progress < 1 || FieldProgress >= row.progress;

    /// <summary>Whoever doesn't fight has no stage.</summary>
    public bool IsCleared(string fieldStageKey) => !string.IsNullOrEmpty(fieldStageKey) && GetOrAdd(fieldStageKey).IsClear();

    public void ClearStage(string fieldStageKey) => GetOrAdd(fieldStageKey).ClearStage();

    public FieldStageData GetFieldStageData(string fieldStageKey) => m_FieldStageDatas.GetValueOrDefault(fieldStageKey);

    public FieldObjectData AddFieldObjectData(string fieldObjectKey)
    {
        var added = new FieldObjectData(fieldObjectKey);
        m_FieldObjectDatas.Add(fieldObjectKey, added);
        return added;
    }

    public FieldObjectData GetFieldObjectData(string fieldObjectKey) => m_FieldObjectDatas.GetValueOrDefault(fieldObjectKey);

    FieldStageData GetOrAdd(string fieldStageKey)
    {
        if (!m_FieldStageDatas.TryGetValue(fieldStageKey, out var stage)) m_FieldStageDatas.Add(fieldStageKey, stage = new FieldStageData(fieldStageKey));
        return stage;
    }
}
