/// <summary>The stones that the player compares: one that the creature wears and one of the list, by their guids. Empty for none.</summary>
public class UISelectArtifactData
{
    string equipSelected = "";
    string unequipSelected = "";

    public string EquipSelected => equipSelected;
    public string UnequipSelected => unequipSelected;

    /// <summary>A stone is chosen on one side alone.</summary>
    public void Select(bool isEquip, string guid)
    {
        if (isEquip ? guid == unequipSelected : guid == equipSelected) Clear();
        if (isEquip) equipSelected = guid;
        else unequipSelected = guid;
    }

    /// <summary>Whatever isn't worn stands on the side of the list.</summary>
    public void UnSelect(string guid)
    {
        if (!string.IsNullOrEmpty(guid) && guid == equipSelected) equipSelected = "";
        else unequipSelected = "";
    }

    public bool Any(string guid) => !string.IsNullOrEmpty(guid) && (guid == equipSelected || guid == unequipSelected);

    public void Clear() => equipSelected = unequipSelected = "";
}
