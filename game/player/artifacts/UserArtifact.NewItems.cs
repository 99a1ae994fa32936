// Those that the player hasn't seen yet.
public partial class UserArtifact
{
    readonly Dictionary<ArtifactPartType, List<string>> newItems = new()
    {
        [ArtifactPartType.RuneStone] = [],
        [ArtifactPartType.CrestStone] = [],
    };

    public void AddNewItem(ArtifactData artifact)
    {
        if (artifact.IsNew) NewOfFamily(artifact.PartType).Add(artifact.Guid);
    }

    public void RemoveNewItem(ArtifactData artifact)
    {
        if (artifact is null) return;
        artifact.SetNew();
        NewOfFamily(artifact.PartType).Remove(artifact.Guid);
    }

    /// <summary>The player has seen the whole family.</summary>
    public void AllRemoveNewItem(ArtifactPartType partType)
    {
        foreach (var guid in newItems[partType]) artifacts[guid].SetNew();
        newItems[partType].Clear();
    }

    /// <summary>In the part's family, or in any.</summary>
    public bool HasNewItemData(ArtifactPartType partType) =>
        partType == ArtifactPartType.All ? newItems.Values.Any(guids => guids.Count > 0) : NewOfFamily(partType).Count > 0;

    /// <summary>Creatures of all tribes can wear it.</summary>
    public bool HasEquipableNewItem(ArtifactPartType partType, TribeType tribe) =>
        NewOfFamily(partType).Exists(guid => artifacts[guid].PartType == partType);

    List<string> NewOfFamily(ArtifactPartType part) => newItems[part.IsCrestStone() ? ArtifactPartType.CrestStone : ArtifactPartType.RuneStone];
}
