/// <summary>What kind of stone it is.</summary>
public partial class UIArtifactInfo : Component
{
    /// <summary>The sign of its set.</summary>
    public Image imagePartsIcon;
    public UIArtifactElement uiArtifactElement;
    public UIText textPartsName;
    public UIText textRarity;
    public UIText textParts;

    /// <summary>
    /// Copies texts, icon and colours from the stone's table rows in one go. This class keeps no
    /// reference to the stone, so a later change to it shows only after another call.
    /// </summary>
    public void OnRefresh(ArtifactData artifact)
    {
        var category = artifact.TableArtifactCategoryData;
        imagePartsIcon.Sprite = category.ShortIcon;
        imagePartsIcon.Tint = category.LineColor;
        // A set with the title Rage that needs 4 stones reads "Rage (4)".
        textPartsName.text = $"{Localize.Get(category.title)} ({category.setRequireCount})";
        uiArtifactElement.Initialize(artifact);
        textRarity.text = Localize.Get(artifact.TableRarityData.name);
        textRarity.color = ResourceManager.GetTextColor(artifact.Rarity);
        textParts.text = Localize.Get(artifact.TableArtifactPartData.name);
    }
}
