/// <summary>
/// Raises the level of one stone, by single tries or by a run towards a chosen goal, and leads to
/// its sale. Initialize finds the stone by guid, and Refresh redraws the widgets from it after
/// tries. A try starts in Begin, which locks the input and the back key, goes on as a routine and
/// ends in OnFinish, which unlocks both. The goal is kept in m_Type; the option slots change it
/// through an event that arrives in OnEvent.
/// </summary>
public class UIArtifactUpgradePopupParam(string guid)
{
    public string GUID = guid;
}

/// <summary>Where a stone gets better with luck and gold, one try after the other.</summary>
public partial class UIArtifactUpgradePopup : BaseUIPopup<UIArtifactUpgradePopupParam>, IEventListener
{
    /// <summary>
    /// These names have to match the triggers of the animator in UpgradeShow.
    /// </summary>
    const string SUCCESS = "SUCCESS";
    const string FAIL = "FAIL";

    public UIArtifactInfo uiArtifactInfo;

    /// <summary>On at the highest level.</summary>
    public ActiveToggler mainStatToggler;
    public UIText textMainStatName;
    public UIText textCurMainStatValue;
    public UIText textNextMainStat;
    public UIText textUpgradeChance;
    public UIText textMaxStat;
    public UIText textUpgradeNotice;
    public Toggle instantUpgrade;
    public SceneObject objMaxLevel;
    public UIPrice uiPriceSell;
    public UIPrice uiPriceUpgrade;
    /// <summary>On while a run would try at least once.</summary>
    public ActiveToggler toggleCanRun;
    public UIArtifactBonusStat[] bonusStatsa;
    public UIArtifactUpgradeOption artifactUpgradeOption;
    public Animator anim;

    /// <summary>All that can't be touched while tries are under way.</summary>
    public CanvasGroup canvasGroup;
    public Clip successClip;
    public Clip failClip;

    /// <summary>On while the player chooses how far a run shall go.</summary>
    public ActiveToggler toggleSequence;

    /// <summary>
    /// The goal of the next run. OnFinish sets it back to Level1 once the stone has reached it.
    /// </summary>
    ArtifactUpgradeType m_Type = ArtifactUpgradeType.Level1;
    ArtifactData m_ArtifactData;

    public override void Initialize()
    {
        // Needed to hear the goal slots; Release takes the listener away again.
        EventManager.Default.Add(this);
        base.Initialize();
        m_ArtifactData = User.Artifact.GetData(Param?.GUID);
        instantUpgrade.SetQuietly(Ini.IsInstantUpgrade);
        // Without a stone the popup closes here, before the Refresh below would read from null.
        if (m_ArtifactData is null)
        {
            OnClosePopup();
            return;
        }
        toggleSequence.SetToggle(false);
        Refresh();
    }

    public override void Release()
    {
        EventManager.Default.Remove(this);
        // Ends a run that still waits for its animation, so it doesn't go on with a released
        // popup. Tries already made keep their result.
        StopRoutines();
        base.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        var isMaxLevel = m_ArtifactData.IsMaxLevel();
        uiArtifactInfo.OnRefresh(m_ArtifactData);
        objMaxLevel.Active = isMaxLevel;
        RefreshMainStat(isMaxLevel);
        textUpgradeNotice.text = GetUpgradeNotice(isMaxLevel);
        uiPriceSell.Refresh(Logic.Artifact.GetSellingPrice(m_ArtifactData));
        uiPriceUpgrade.Refresh(m_ArtifactData.GetUpgradePrice());
        toggleCanRun.SetToggle(Logic.Artifact.CanUpgrade(m_ArtifactData));
        ArtifactSubOption[] options = [.. m_ArtifactData.SubOptions.Values];
        // With two extras and four rows, the last two rows get null.
        for (var i = 0; i < bonusStatsa.Length; i++) bonusStatsa[i].OnRefresh(i < options.Length ? options[i] : null, m_ArtifactData.Rank, m_ArtifactData.Level);
        textUpgradeChance.SetActive(!isMaxLevel);
        textUpgradeChance.text = Localize.Format(LocalizeKey.Localize_ArtifactUpgrade_17, Localize.Get(GetChanceKey(m_ArtifactData.Level)));
    }

    public void OnEvent(EventMessage msg)
    {
        // Messages of another name or with another kind of parameter are passed over.
        if (msg.Msg != EventName.Rune.OnClickUpgradeTargetLevel || msg.InParams is not EventParam<ArtifactUpgradeType> target) return;
        m_Type = target.item1;
        artifactUpgradeOption.OnRefresh(m_ArtifactData.Level, m_Type);
    }

    /// <summary>
    /// Stored at once, but a run reads the setting when it starts, so a change counts from the next
    /// run on.
    /// </summary>
    public void OnValueChange(bool value) => Ini.IsInstantUpgrade = instantUpgrade.IsOn;

    public void OnBtnSequenceUpgrade()
    {
        // Opens or closes the choice of goals. Opening starts again at one level more; closing
        // leaves the goal as it was.
        toggleSequence.SetToggle(!toggleSequence._Toggle);
        if (!toggleSequence._Toggle) return;
        m_Type = ArtifactUpgradeType.Level1;
        artifactUpgradeOption.OnRefresh(m_ArtifactData.Level, m_Type);
    }

    public void OnBtnSell()
    {
        var guid = m_ArtifactData.Guid;
        // A worn stone has to come off first; UIArtifactRemovePopup then opens the same question
        // as the other branch.
        if (m_ArtifactData.HasOwner()) UIPopupManager.Instance.OpenPopup<UIArtifactRemovePopup>(new UIArtifactRemovePopupParam(guid));
        else UIPopupManager.Instance.OpenPopup<UIArtifactAskRemovePopup>(new UIArtifactAskRemovePopupParam(guid));
    }

    void RefreshMainStat(bool isMaxLevel)
    {
        var (option, rank, level) = (m_ArtifactData.MainOption, m_ArtifactData.Rank, m_ArtifactData.Level);
        var row = option.TableOptionData;
        textMainStatName.text = row.abbreviation ?? "";
        textCurMainStatValue.text = StatUtility.Format(option.GetValue(rank, level), row.format, 0);
        mainStatToggler.SetToggle(isMaxLevel);
        // There is no next value at the highest level, and mainStatToggler hides the field, so its
        // old text does no harm.
        if (!isMaxLevel) textNextMainStat.text = StatUtility.Format(option.GetValue(rank, level + 1), row.format, 0);
        // The value this stone's rank would reach at the highest level, whatever its level now.
        textMaxStat.text = $"{Localize.Get(LocalizeKey.Localize_Multibattle_Max)} {StatUtility.Format(option.GetValue(rank, Table.ArtifactLevel.MaxLevel), row.format, 0)}";
    }

    /// <summary>What the next level does to the extras.</summary>
    string GetUpgradeNotice(bool isMaxLevel)
    {
        // Silent unless the next level has isRoll set; a level missing from the table gives an
        // empty text too.
        if (isMaxLevel || Table.ArtifactLevel.GetData(m_ArtifactData.Level + 1) is not { isRoll: true } next) return "";
        // With a limit of 8 and a next level of 12 this is true; with a limit of 12 it is false,
        // as the limit itself doesn't count as passed.
        var isNew = m_ArtifactData.TableRarityData.artifactUpgradeLimitLv < next.level;
        return (next.IsMaxLevel() ? Localize.Get(LocalizeKey.Localize_ArtifactUpgrade_1) + "\n" : "") + Localize.Get(isNew ? LocalizeKey.Localize_ArtifactUpgrade_2 : LocalizeKey.Localize_ArtifactUpgrade_0);
    }

    /// <summary>
    /// Takes the present level, not the next. The arms are tried from the top: up to 7 gives key
    /// 12, 8 to 10 key 14, 11 to 13 key 15, and from 14 on key 16.
    /// </summary>
    static string GetChanceKey(int level) => level switch
    {
        >= 14 => LocalizeKey.Localize_ArtifactUpgrade_16,
        >= 11 => LocalizeKey.Localize_ArtifactUpgrade_15,
        >= 8 => LocalizeKey.Localize_ArtifactUpgrade_14,
        _ => LocalizeKey.Localize_ArtifactUpgrade_12,
    };
}
