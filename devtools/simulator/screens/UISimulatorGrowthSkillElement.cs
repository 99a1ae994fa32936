/*
 * Shows one skill with icon, name and level, and steps the level between 1 and its maximum.
 * Initialize binds the row to a creature and a skill, and does so anew when the container
 * refreshes. The click methods check the limits; AddLevel makes the change.
 */
namespace Devtools;

/// <summary>A skill whose level can be set. Its picture opens the description.</summary>
public class UISimulatorGrowthSkillElement : Component, IWidget
{
    const float Height = 58;

    public Image imageIcon;
    public Label txtLevel;

    public CreatureData CreatureData { get; private set; }
    public SkillData SkillData { get; private set; }

    public SceneObject Layout() => new("Skill", Place.TopStrip(Height))
    {
        this,
        new SceneObject("Icon", Place.Left(56, 56)) { new Image { KeepsShape = true }.As(out imageIcon), new ButtonEx { Clicked = OnClick } },
        Look.Body(Place.Fill.Inset(70, 0, 140, 0), align: Align.Left).As(out txtLevel),
        Look.QuietButton(Place.Right(Height, Height).Offset(-66, 0), "-", OnClickLvDown),
        Look.QuietButton(Place.Right(Height, Height), "+", OnClickLvUp),
    };

    public void Initialize(CreatureData creature, SkillData skill)
    {
        (CreatureData, SkillData) = (creature, skill);
        Refresh();
    }

    public void Refresh()
    {
        imageIcon.Sprite = Look.Art(SkillData.TableSkillData.icon);
        txtLevel.Text = $"{Localize.Get(SkillData.TableSkillData.name)}  {SkillData.Level}/{SkillData.GetMaxLevel()}";
    }

    public void OnClickLvUp()
    {
        if (SkillData.Level < SkillData.GetMaxLevel()) AddLevel(1);
    }

    /// <summary>
    /// Level 1 is the floor: a press takes 2 to 1, and at 1 it does nothing.
    /// </summary>
    public void OnClickLvDown()
    {
        if (SkillData.Level > 1) AddLevel(-1);
    }

    public void OnClick() =>
        UIPopupManager.Instance.TryOpenPopup("UICreatureGrowthSkillDescPopup", new UICreatureGrowthSkillDescPopupParam(SkillData.Key, SkillData.Level, isImmediatelyClose: true, rect: null, onClose: null));

    /// <summary>
    /// The creature changes the level by the skill's key, and Refresh then reads it back from
    /// SkillData. This redraws the row alone, not the popup. Callers check the limits first.
    /// </summary>
    void AddLevel(int amount)
    {
        CreatureData.OnSkillLevelUp(SkillData.Key, amount);
        Refresh();
    }
}
