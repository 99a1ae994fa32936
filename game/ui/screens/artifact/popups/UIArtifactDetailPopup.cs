/// <summary>
/// Shows one stone in full, with its selling price on the sell button and a way to the upgrade
/// popup. Layout creates the setter and the price that Initialize fills, so it has to run first.
/// </summary>
public class UIArtifactDetailPopupParam(ArtifactData artifactData)
{
    public ArtifactData ArtifactData = artifactData;
}

/// <summary>Everything about one of the player's stones.</summary>
public class UIArtifactDetailPopup : BaseUIPopup<UIArtifactDetailPopupParam>
{
    public UISetterArtifactDetail setter;
    public UIPrice price;

    public override void Initialize()
    {
        base.Initialize();
        setter.Set(Param.ArtifactData);
        price.Refresh(Logic.Artifact.GetSellingPrice(Param.ArtifactData));
    }

    public void OnClickSell() => Logic.Artifact.OnSelling(Param.ArtifactData);

    /// <summary>
    /// Hands over the guid alone; the upgrade popup looks the stone up again and closes itself if
    /// there is none.
    /// </summary>
    public void OnClickUpgrade() => UIPopupManager.Instance.OpenPopup<UIArtifactUpgradePopup>(new UIArtifactUpgradePopupParam(Param.ArtifactData.Guid));

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_1, OnClosePopup,
        StoneQuestion.Details(out setter),
        Look.Buttons(
            StoneQuestion.Earned(LocalizeKey.Localize_ArtifactEquipment_19, out price, OnClickSell),
            StoneQuestion.Main(LocalizeKey.Localize_ArtifactUpgrade_Name, OnClickUpgrade)));
}
