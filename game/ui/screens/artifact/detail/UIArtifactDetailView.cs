/// <summary>A stone with all that it gives, and what can be done with it.</summary>
public partial class UIArtifactDetailView : Component
{
    public UIArtifactInfo UIArtifactInfo;
    public UIText textMainStat;
    public UIArtifactSubStat[] uiSubStats;
    public UIText textSetRequireCount;
    public UIText textSetEffectDesc;

    /// <summary>For screens that have nobody who could wear it, or show what is worn.</summary>
    public SceneObject objEquip;

    /// <summary>
    /// Set by OnRefresh and dropped by OnExit, which hides the view as well. The click handlers
    /// read it unchecked, so they need a stone to be shown.
    /// </summary>
    ArtifactData m_ArtifactData;

    /// <summary>Hidden for a stone that the player doesn't have.</summary>
    public void OnRefresh(string guid)
    {
        // Looked up anew each time, so a stone that has been sold or taken apart since gives null
        // and closes the view.
        m_ArtifactData = User.Artifact.GetData(guid);
        if (m_ArtifactData is null)
        {
            OnExit();
            return;
        }
        // Needed because an earlier OnExit may have switched the view off.
        SceneObject.Active = true;
        UIArtifactInfo.OnRefresh(m_ArtifactData);
        RefreshMainStat(m_ArtifactData);
        RefreshSubStats(m_ArtifactData);
        textSetRequireCount.text = m_ArtifactData.TableArtifactCategoryData.GetSetRequireCount();
        textSetEffectDesc.text = m_ArtifactData.TableArtifactCategoryData.GetSetEffectDesc();
    }

    /// <summary>
    /// Only hides the view. It sends no event, so the screen's choice stays as it is; OnClickExit
    /// is the way that tells the screen.
    /// </summary>
    public void OnExit()
    {
        m_ArtifactData = null;
        SceneObject.Active = false;
    }

    /// <summary>
    /// The value depends on the rank and level of the stone; the option's table row gives the
    /// abbreviation before it and the format.
    /// </summary>
    public void RefreshMainStat(ArtifactData artifact)
    {
        var row = artifact.MainOption.TableOptionData;
        textMainStat.text = $"{row.abbreviation} {StatUtility.Format(artifact.MainOption.GetValue(artifact.Rank, artifact.Level), row.format, 0)}";
    }

    /// <summary>
    /// The options are copied into a list for ActivateElements, and each gets the rank and level of
    /// the stone, as it doesn't hold them itself.
    /// </summary>
    public void RefreshSubStats(ArtifactData artifact) =>
        UIUtility.ActivateElements(uiSubStats, [.. artifact.SubOptions.Values], (_, row, option) => row.OnRefresh(option, artifact.Rank, artifact.Level));

    public void OnClickUpgrade() => UIPopupManager.Instance.OpenPopup<UIArtifactUpgradePopup>(new UIArtifactUpgradePopupParam(m_ArtifactData.Guid));

    public void OnClickRemove() => UIPopupManager.Instance.OpenPopup<UIArtifactDisassemblePopup>(new UIArtifactDisassemblePopupParam(m_ArtifactData.Guid));

    /// <summary>
    /// Equips nothing itself: whoever listens knows which creature is meant.
    /// </summary>
    public void OnClickEquip() => EventManager.UI.Send(EventName.Rune.OnEquipRune, m_ArtifactData.Guid);

    /// <summary>
    /// The view stays open until the screen answers the event.
    /// </summary>
    public void OnClickExit() => EventManager.UI.Send(EventName.Rune.OnClickRuneUnSelect, m_ArtifactData.Guid, m_ArtifactData.PartType);
}
