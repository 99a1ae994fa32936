// One try, or a run of them.
public partial class UIArtifactUpgradePopup
{
    /// <summary>So that one sees the end of the animation.</summary>
    const float SecondsAfterClip = 0.1f;

    /// <summary>The player stops a run before its next try.</summary>
    bool m_IsCancel;

    public void OnBtnUpgradeOnce() => Begin(UpgradeOnce);

    /// <summary>Starts a run.</summary>
    public void OnBtnUpgrade() => Begin(() => Upgrade(GetUpgradeTargetLevel()));

    public void OnBtnCancelUpGrade() => m_IsCancel = true;

    public int GetUpgradeTargetLevel() => m_Type switch
    {
        ArtifactUpgradeType.Level1 => m_ArtifactData.Level + 1,
        ArtifactUpgradeType.Level4 or ArtifactUpgradeType.Level8 or ArtifactUpgradeType.Level12 or ArtifactUpgradeType.Level16 => (int)m_Type,
        _ => throw new ArgumentOutOfRangeException(nameof(m_Type), m_Type, "No run ends there."),
    };

    public float GetDuration(bool res) => (res ? successClip : failClip).Length + SecondsAfterClip;

    void Begin(Func<IEnumerator<Wait>> tries)
    {
        if (!Logic.Artifact.CanUpgrade(m_ArtifactData)) return;
        SupportsBackKey = false;
        canvasGroup.TakesInput = false;
        StartRoutine(tries());
    }

    IEnumerator<Wait> UpgradeOnce()
    {
        yield return Show(Logic.Artifact.TryUpgrade(m_ArtifactData));
        OnFinish();
    }

    IEnumerator<Wait> Upgrade(int targetLevel)
    {
        artifactUpgradeOption.OnToggleUpgrading(true);
        var (isInstant, res, totalCost) = (Ini.IsInstantUpgrade, false, 0);
        while (m_ArtifactData.Level < targetLevel && !m_IsCancel && Logic.Artifact.CanUpgrade(m_ArtifactData))
        {
            totalCost += m_ArtifactData.GetUpgradePrice().price;
            res = Logic.Artifact.TryUpgrade(m_ArtifactData);
            if (isInstant) continue;
            yield return Show(res);
            Refresh();
        }
        if (isInstant) yield return Show(res);
        UIToast.Show(Localize.Format(LocalizeKey.Localize_Toast_11, totalCost));
        OnFinish();
    }

    /// <summary>How a try ended, whatever the speed of the game.</summary>
    Wait Show(bool res)
    {
        anim.Fire(res ? SUCCESS : FAIL);
        return Wait.UnscaledSeconds(GetDuration(res));
    }

    void OnFinish()
    {
        SupportsBackKey = true;
        canvasGroup.TakesInput = true;
        m_IsCancel = false;
        // A goal that was reached would end the next run before it begins.
        if (m_ArtifactData.Level >= GetUpgradeTargetLevel()) m_Type = ArtifactUpgradeType.Level1;
        artifactUpgradeOption.OnRefresh(m_ArtifactData.Level, m_Type);
        if (m_ArtifactData.IsMaxLevel()) toggleSequence.SetToggle(false);
        EventManager.UI.Send(EventName.Rune.OnClickRuneUpgrade);
        Refresh();
    }
}
