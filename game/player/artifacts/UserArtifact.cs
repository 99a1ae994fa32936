using Newtonsoft.Json;

/// <summary>The artifacts of the player.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserArtifact : BaseUser
{
    // In the order in which they came, also after some have left.
    [JsonProperty] internal readonly OrderedDictionary<string, ArtifactData> artifacts = [];

    readonly StatModifiers<StatType> StatModifires = new();

    public Dictionary<string, ArtifactData> crestStone { get; } = [];
    public Dictionary<string, ArtifactData> runeStone { get; } = [];

    public override void Start()
    {
        foreach (var artifact in artifacts.Values)
        {
            AddNewItem(artifact);
            GetCachedData(artifact).Add(artifact.Guid, artifact);
        }
    }

    /// <summary>Under what it stands is how others know it, whatever it says of itself.</summary>
    internal void TakeGuids()
    {
        foreach (var (guid, artifact) in artifacts) artifact.Guid = guid;
    }

    /// <summary>What the creatures say they wear is what counts. A stone has one wearer, and nobody wears what is gone.</summary>
    internal void MatchWearers(UserCreature creatures)
    {
        foreach (var artifact in artifacts.Values) artifact.TakeOff();
        foreach (var creature in creatures.CreatureDatas.Values)
            foreach (var (part, guid) in creature.equipArtifacts)
                if (GetData(guid) is { } artifact && artifact.PartType == part && !artifact.HasOwner()) artifact.Equip(creature.Guid);
                else creature.TakeOff(part);
    }

    /// <summary>Those of its family.</summary>
    public Dictionary<string, ArtifactData> GetCachedData(ArtifactData artifact) => artifact.PartType.IsCrestStone() ? crestStone : runeStone;

    public void Add(ArtifactData artifact)
    {
        artifacts.Add(artifact.Guid, artifact);
        AddNewItem(artifact);
        GetCachedData(artifact).TryAdd(artifact.Guid, artifact);
    }

    public void Remove(ArtifactData artifact)
    {
        RemoveNewItem(artifact);
        artifacts.Remove(artifact.Guid);
        GetCachedData(artifact).Remove(artifact.Guid);
    }

    /// <summary>Null for one that the player doesn't own.</summary>
    public ArtifactData GetData(string guid) => guid is null ? null : artifacts.GetValueOrDefault(guid);

    /// <summary>Of one part, of a family or of all.</summary>
    public IReadOnlyList<ArtifactData> GetDatas(ArtifactPartType partType) => [.. artifacts.Values.Where(artifact => (artifact.PartType & partType) != 0)];

    /// <summary>What they give together, without their sets. The same object each time: the next call empties it.</summary>
    public StatModifiers<StatType> GetStatModifires(IEnumerable<string> guids)
    {
        StatModifires.Clear();
        foreach (var guid in guids)
            if (!string.IsNullOrEmpty(guid)) StatModifires.Add(artifacts[guid].GetStatModifiers());
        return StatModifires;
    }
}
