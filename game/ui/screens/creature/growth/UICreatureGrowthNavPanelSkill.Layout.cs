public partial class UICreatureGrowthNavPanelSkill
{
    /// <summary>
    /// OnRefreshSkillElement fills these icons by index and hides those without a trainable skill.
    /// A creature's skills beyond the fifth would have no icon.
    /// </summary>
    const int MostSkills = 5;

    public override SceneObject Layout()
    {
        var icons = new SceneObject("Skills", Place.TopStrip(84)) { new RowLayout { Spacing = 12, Align = Align.Center }, Look.Elements(MostSkills, out UISkillIconElement[] skills) };
        foreach (var skill in skills) skill.isGrowth = true;
        uiSkillIconElements = [.. skills];
        return Page("Currency_SkillUp_000", Upgrade(LocalizeKey.Localize_Growth_3, out uiPrice, OnClickUpgrade), [icons, .. Slots()]);
    }
}
