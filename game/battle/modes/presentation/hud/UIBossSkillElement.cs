/*
 * Shows one skill of a boss with its icon, its cooldown, a mark for passive skills and a highlight
 * while it is the reserved one. Initialize binds the skill and draws what stays the same;
 * EachFrame then reads the skill and its owner's skill system anew, so there are no events to
 * detach. A touch opens the description if there is one.
 */
using KOL.Vantor.Table;

/// <summary>A skill of the boss: when it is ready again, and whether it comes next. Touched, it explains itself.</summary>
public partial class UIBossSkillElement : Component
{
    public SceneObject goNextSkill;
    public ActiveToggler togglePassive;
    public Image imageIcon;
    public Image imageCooldown;
    public Label textCooldown;

    int shownSeconds;

    public Skill Skill { get; private set; }
    public Creature Owner { get; private set; }
    public TableSkillData TableSkillData { get; private set; }

    public void Initialize(Skill skill)
    {
        Skill = skill;
        Owner = skill.Owner;
        TableSkillData = skill.Data;
        // No rounded cooldown equals -1, so the first frame after binding writes the text.
        shownSeconds = -1;
        Refresh();
    }

    public void Release() { }

    public void Refresh()
    {
        if (TableSkillData is null) return;
        togglePassive.SetToggle(TableSkillData.IsPassive);
        imageIcon.Sprite = ResourceManager.GetSprite(TableSkillData.icon);
    }

    public void OnClick()
    {
        if (!string.IsNullOrEmpty(TableSkillData?.desc)) UIPopoverManager.Instance.Show(Localize.Get(TableSkillData.desc), Transform.Position);
    }

    protected override void EachFrame()
    {
        if (Skill is null) return;
        // A skill whose table cooldown is about 0 counts as ready, which also keeps ShowCooldown
        // from dividing by that value.
        ShowCooldown(Floats.AreClose(TableSkillData.cooldown, 0) ? 0 : MathF.Max(0, Skill.Cooldown));
        var skills = Owner.SkillSystem;
        goNextSkill.Active = skills.ActiveSkills.Count > 0 && skills.ReservedActiveSkill == Skill;
    }

    void ShowCooldown(float seconds)
    {
        textCooldown.SceneObject.Active = seconds > 0;
        // With 3 of 12 seconds left the shade covers a quarter of the icon.
        imageCooldown.FillAmount = seconds > 0 ? seconds / TableSkillData.cooldown : 0;
        // A text is only made when it is another one.
        var rounded = (int)MathF.Round(seconds, MidpointRounding.AwayFromZero);
        if (rounded == shownSeconds) return;
        shownSeconds = rounded;
        textCooldown.Text = StringUtility.ToString(seconds, 0);
    }
}
