/// <summary>All that there is to say about an artifact.</summary>
public partial class UISetterArtifactDetail : UISetter
{
    public UISetterArtifactStatGroup setterStatGroup;
    public UISetterArtifactElement setterArtifactElement;
    public UISetterRarityLabel setterRairtyLabel;
    public Label txtTitle;
    public Label txtPartName;
    public Label textSetRequireCount;
    public Label textSetEffectDesc;

    /// <summary>
    /// Needs an artifact even if the nested setters are missing, because the texts read its
    /// category and part.
    /// </summary>
    public void Set(ArtifactData artifactData)
    {
        if (setterStatGroup != null) setterStatGroup.Set(artifactData);
        if (setterArtifactElement != null) setterArtifactElement.Set(artifactData);
        if (setterRairtyLabel != null) setterRairtyLabel.Set(artifactData.Rarity);
        // The title and both lines about the set come from the category; only the part name has
        // another source.
        var category = artifactData.TableArtifactCategoryData;
        SetText(txtTitle, Localize.Get(category.title));
        SetText(txtPartName, Localize.Get(artifactData.TableArtifactPartData.name));
        // Written without the null check of SetText, so a layout for this class must contain this
        // label and the next.
        textSetRequireCount.Text = category.GetSetRequireCount();
        textSetEffectDesc.Text = category.GetSetEffectDesc();
    }
}
