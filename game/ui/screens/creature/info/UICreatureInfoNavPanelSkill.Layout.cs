public partial class UICreatureInfoNavPanelSkill
{
    /// <summary>
    /// Layout makes this many icons once, and OnRefresh in the panel deals the creature's skills
    /// out over them, so it sets how many there are to fill.
    /// </summary>
    const int MostSkills = 8;

    public override SceneObject Layout() => new(nameof(UICreatureInfoNavPanelSkill), Place.Fill)
    {
        this,
        new SceneObject("Skills", Place.Fill.Inset(24, 24, 24, 28))
        {
            Look.Well(),
            new GridLayout { Padding = new Edges(20, 20, 20, 20), CellSize = new Vector2(84, 84), Spacing = new Vector2(18, 26), Align = Align.Top },
            Look.Elements(MostSkills, out uiSkillIcons),
        },
    };
}
