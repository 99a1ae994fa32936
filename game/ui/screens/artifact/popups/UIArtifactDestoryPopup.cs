/// <summary>
/// Confirms the final destruction of one stone, as the step after UIArtifactDisassemblePopup. The
/// main button passes the stone to the artifact logic and closes the popup; cancel and the layout's
/// close callback both run OnBtnClose, which opens the earlier popup again for the same guid.
/// </summary>
public class UIArtifactDestoryPopupParam(string guid) : ArtifactPopupParam(guid);

/// <summary>Asks once more before a stone is gone for good.</summary>
public class UIArtifactDestoryPopup : ArtifactPopup<UIArtifactDestoryPopupParam>
{
    public void OnBtnDestroy()
    {
        Logic.Artifact.OnDestory(m_ArtifactData);
        OnClosePopup();
    }

    /// <summary>Back to the question before.</summary>
    public void OnBtnClose()
    {
        UIPopupManager.Instance.OpenPopup<UIArtifactDisassemblePopup>(new UIArtifactDisassemblePopupParam(m_ArtifactData.Guid));
        OnClosePopup();
    }

    protected override SceneObject[] Layout() => StoneQuestion.Layout(LocalizeKey.Localize_ArtifactEquipment_13, OnBtnClose,
        StoneQuestion.Stone(out uiArtifactElement),
        Look.Body(Place.TopStrip(0), LocalizeKey.Localize_ArtifactEquipment_14),
        Look.Buttons(StoneQuestion.Cancel(OnBtnClose), StoneQuestion.Main(LocalizeKey.Localize_ArtifactEquipment_13, OnBtnDestroy)));
}
