/// <summary>The stones that a creature wears.</summary>
public partial class UISetterCreatureArtifacts : Component
{
    public UIArtifactElement[] elements;

    /// <summary>
    /// Filled anew by each Set, so nothing of the creature before remains.
    /// </summary>
    readonly List<ArtifactData> artifacts = [];

    public void Set(CreatureData creatureData)
    {
        artifacts.Clear();
        // The creature keeps only guids; the stones themselves are looked up among the player's.
        foreach (var guid in creatureData.equipArtifacts.Values) artifacts.Add(User.Artifact.GetData(guid));
        UIUtility.ActivateElements(elements, artifacts, (_, element, artifact) => element.Initialize(artifact));
    }
}
