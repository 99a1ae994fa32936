/// <summary>What a new form brings: more of a stat, or a skill.</summary>
public partial class UICreatureEvoEffectElement : Component
{
    public SceneObject goStat;
    public SceneObject goSkill;
    public Label textStat;
    public Image iconStat;
    public Image iconSkill;

    /// <summary>
    /// Writes the value as a percentage without decimals, next to the coloured icon of the stat's
    /// row.
    /// </summary>
    public void RefreshStat(StatType statType, float statValue)
    {
        Show(isStat: true);
        iconStat.Sprite = ResourceManager.GetSprite(Table.Stat.GetData(statType).colorIcon);
        textStat.Text = StatUtility.Format(statValue, StatFormat.Percent, 0);
    }

    public void RefreshSkill(string skillKey)
    {
        Show(isStat: false);
        iconSkill.Sprite = ResourceManager.GetSprite(Table.Skill.GetData(skillKey).icon);
    }

    /// <summary>
    /// Sets both objects at once, so an element that is used again drops what it showed before.
    /// </summary>
    void Show(bool isStat) => (goStat.Active, goSkill.Active) = (isStat, !isStat);
}
