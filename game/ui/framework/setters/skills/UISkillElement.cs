/// <summary>A skill with its level. Pressed, it says what it does.</summary>
public partial class UISkillElement : UIStructDataElement<UISkillData>
{
    [MayBeMissing] public Image imageIcon;
    [MayBeMissing] public Label textName;
    [MayBeMissing] public Label textLevel;

    public override void Initialize(UISkillData skillData)
    {
        // The base gets the skill first, because Refresh reads it back from Data.
        base.Initialize(skillData);
        Refresh();
    }

    /// <summary>
    /// Fills whichever parts the layout has, so a list may leave out the picture, the name or the
    /// level.
    /// </summary>
    public void Refresh()
    {
        if (imageIcon != null) imageIcon.Sprite = ResourceManager.GetSprite(Data.icon);
        if (textName != null) textName.Text = Localize.Get(Data.name);
        if (textLevel != null) textLevel.Text = Data.level.ToLv();
    }

    public void OnClick()
    {
        // The description is optional in UISkillData; without one, a press does nothing.
        if (!string.IsNullOrEmpty(Data.desc)) UIPopoverManager.Instance.Show(Localize.Get(Data.desc), Transform.Position);
    }
}
