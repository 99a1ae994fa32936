using KOL.Vantor.Table;

/// <summary>A skill as a picture alone. Pressed, it opens its description.</summary>
public partial class UISkillIconElement : UIEntity
{
    /// <summary>The description opens in a bubble beside it.</summary>
    public bool isGrowth;

    /// <summary>The next press anywhere else closes the description.</summary>
    public bool isImmediatelyClose = true;

    public Image imageIcon;
    public ActiveToggler toggleLock;

    /// <summary>Marks it as long as its description is open.</summary>
    [MayBeMissing] public SceneObject goSelect;
    public Label textSkillLevel;
    public SceneObject objPassive;

    TableSkillData m_SkillData;
    int skillLevel;

    /// <summary>A skill of a creature that the player has.</summary>
    public void Initialize(SkillData skillData)
    {
        Show(skillData.TableSkillData, skillData.Level, skillData.IsLock());
        textSkillLevel.SceneObject.Parent.Active = true;
        textSkillLevel.Text = $"{skillLevel.ToLv()}/{skillData.GetMaxLevel()}";
    }

    /// <summary>A skill as it begins.</summary>
    public void Initialize(TableSkillData skillData)
    {
        Show(skillData, 1, isLocked: false);
        textSkillLevel.SceneObject.Parent.Active = false;
    }

    public void OnClick()
    {
        var param = new UICreatureGrowthSkillDescPopupParam(m_SkillData.Key, skillLevel, isImmediatelyClose, isGrowth ? rectTransform : null, () => Mark(false));
        var popup = UIPopupManager.Instance.TryOpenPopup(isGrowth ? "UICreatureGrowthSkillDescPopup" : "UICreatureInfoSkillDescPopup", param);
        Mark(popup != null);
        LOG.FTUES.Send(LOG.FIRST.SELECT_SKILL);
    }

    void Show(TableSkillData row, int level, bool isLocked)
    {
        m_SkillData = row;
        skillLevel = level;
        imageIcon.Sprite = ResourceManager.GetSprite(row.icon);
        objPassive.Active = row.IsPassive;
        toggleLock.SetToggle(isLocked);
        Mark(false);
    }

    void Mark(bool isOpen)
    {
        if (goSelect != null) goSelect.Active = isOpen;
    }
}
