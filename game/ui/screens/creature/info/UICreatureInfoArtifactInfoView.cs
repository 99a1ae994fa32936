/// <summary>Lies over the screen while stones are chosen: what the creature wears and what it could wear instead, one above the other.</summary>
public partial class UICreatureInfoArtifactInfoView : Component
{
    public UIArtifactDetailView equipArtifact;
    public UIArtifactDetailView selectArtifact;

    /// <summary>Behind the details.</summary>
    public ActiveToggler dimToggler;
    /// <summary>
    /// Initialize puts a new object here. Whoever keeps a reference, like the list of stones, has
    /// to be given the new one afterwards, as SetData of the equip page does.
    /// </summary>
    public UISelectArtifactData uiSelectArtifactData = new();

    CreatureData m_CreatureData;

    public bool IsShown => SceneObject.Active;

    public void Initialize(CreatureData creatureData)
    {
        m_CreatureData = creatureData;
        uiSelectArtifactData = new UISelectArtifactData();
        // Starts hidden and with nothing chosen.
        OnExit();
    }

    public void OnRelease()
    {
        // From here until the next Initialize, IsEquip answers false for every stone.
        m_CreatureData = null;
        dimToggler.SetToggle(false);
    }

    public void OnExit()
    {
        OnCloseDetailView();
        SceneObject.Active = false;
    }

    /// <summary>The stones themselves stay in sight.</summary>
    public void OnCloseDetailView()
    {
        uiSelectArtifactData.Clear();
        RefreshDetailPopup();
    }

    public void OnSelect(string artifactGuid)
    {
        SceneObject.Active = true;
        // A blank guid comes from an empty place and is treated like a worn stone, so it isn't
        // taken for one that could be put on.
        uiSelectArtifactData.Select(IsEquip(artifactGuid) || string.IsNullOrEmpty(artifactGuid), artifactGuid);
        RefreshDetailPopup();
    }

    public void UnSelect(string artifactGuid)
    {
        // Drops the choice but leaves the view open; OnExit is what hides it.
        uiSelectArtifactData.UnSelect(artifactGuid);
        RefreshDetailPopup();
    }

    public bool IsEquip(string artifactGuid) => m_CreatureData is not null && m_CreatureData.IsEquipArtifact(artifactGuid);

    public bool IsSelectedArtifact(string artifactGuid) => uiSelectArtifactData.Any(artifactGuid);

    public void OnRefresh() => RefreshDetailPopup();

    public void RefreshDetailPopup()
    {
        equipArtifact.OnRefresh(uiSelectArtifactData.EquipSelected);
        selectArtifact.OnRefresh(uiSelectArtifactData.UnequipSelected);
        // Has to come after both refreshes, because it reads whether the views are on now. One of
        // them is enough to dim the ground.
        dimToggler.SetToggle(equipArtifact.SceneObject.Active || selectArtifact.SceneObject.Active);
    }
}

/// <summary>Tells what stands beside the stones: their details.</summary>
public class UICreatureInfoArtifactPanel : Component;
