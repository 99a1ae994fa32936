using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Somebody or something on the field, with the wild creature that is there at the moment.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class FieldObjectData(string key) : BaseData(key)
{
    /// <summary>When the wild creature came.</summary>
    [JsonProperty] public DateTime CreatedAt;
    /// <summary>When the last one left.</summary>
    [JsonProperty] public DateTime CapturedAt;
    [JsonProperty] public int slotIndex;
    [JsonProperty] public string CreatureKey = "";
    [JsonProperty] public bool IsActive = true;
    /// <summary>Somebody still has something to say before the battle.</summary>
    [JsonProperty] public bool PreDialogue = true;
    /// <summary>Some creatures come only once.</summary>
    [JsonProperty] public bool IsCapturedOnce;

    [JsonProperty] public override string Key { get; set; } = key;

    public TableFieldObjectData Data => Table.FieldObject.GetData(Key);
    public ObjectiveType ObjectType => Data.objType;
    public ObjectiveFunctionType FunctionType => Data.funcType;

    /// <summary>Somebody who is a creature: whoever beats it may catch it, and it is gone.</summary>
    public bool IsBattleCreature => ObjectType == ObjectiveType.Npc && !string.IsNullOrEmpty(Data.creatureKey);

    public bool WildCreatureExists => !string.IsNullOrEmpty(CreatureKey);

    bool IsWild => ObjectType is ObjectiveType.Wild or ObjectiveType.WildForce;

    public bool IsRefreshTimePassed() => FixedDateTime.UtcNow > CreatedAt.AddSeconds(Table.Define.FIELD_WILD_CREATURE_REFRESH_TIME);

    public bool IsRespawnTimePassed() => FixedDateTime.UtcNow > CapturedAt.AddSeconds(Table.Define.FIELD_WILD_CREATURE_RESPAWN_TIME);

    public bool CanRespawn() => ObjectType switch
    {
        ObjectiveType.Npc => FunctionType != ObjectiveFunctionType.Capture || IsActive,
        ObjectiveType.WildForce => !IsCapturedOnce,
        ObjectiveType.Wild => IsActive ? IsRefreshTimePassed() : IsRespawnTimePassed(),
        _ => false,
    };

    public void Start()
    {
        if (IsWild && !WildCreatureExists)
        {
            DrawCreature();
            CreatedAt = FixedDateTime.UtcNow;
        }
        IsActive = true;
    }

    /// <summary>With another creature.</summary>
    public void Restart()
    {
        CreatureKey = "";
        Start();
    }

    /// <summary>The creature was captured or beaten.</summary>
    public void ResetData()
    {
        CreatureKey = "";
        IsActive = false;
        CapturedAt = FixedDateTime.UtcNow;
        if (ObjectType == ObjectiveType.WildForce) IsCapturedOnce = true;
    }

    /// <summary>One that lives in the area where the player is.</summary>
    public void DrawCreature() => CreatureKey = Table.Creature.GetCapturableCreatureData(User.Stage.TableAreaData).Key;
}
