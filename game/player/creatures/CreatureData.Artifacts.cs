public partial class CreatureData
{
    const int HashSeed = 17;
    const int HashFactor = 31;

    public bool IsEquipArtifact(string guid) => !string.IsNullOrEmpty(guid) && equipArtifacts.ContainsValue(guid);

    public bool IsEmptySlot(ArtifactPartType part) => !equipArtifacts.ContainsKey(part);

    /// <summary>An empty text when it wears nothing there.</summary>
    public string GetArtifactGuid(ArtifactPartType part) => equipArtifacts.GetValueOrDefault(part, "");

    public void EquipArtifact(ArtifactPartType part, string guid) => equipArtifacts[part] = guid;

    public void TakeOff(ArtifactPartType part) => equipArtifacts.Remove(part);

    public int GetArtifactCompleteSetCount() => Logic.Artifact.FindCompleteSets(equipArtifacts.Values).Count;

    /// <summary>Changes with what it wears and how far that has been upgraded. Good for this run of the game only.</summary>
    public int GetArtifactHash()
    {
        unchecked
        {
            var hash = HashSeed * HashFactor + equipArtifacts.Count;
            foreach (var guid in equipArtifacts.Values)
            {
                hash = hash * HashFactor + guid.GetHashCode();
                hash = hash * HashFactor + User.Artifact.GetData(guid).Level;
            }
            return hash;
        }
    }
}
