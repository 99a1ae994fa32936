public partial class UICreatureInfoMiniPopupSetter : IWidget
{
    const int MostSkills = 5;

    public SceneObject Layout() => new(nameof(UICreatureInfoMiniPopupSetter), Place.Center(460, 420))
    {
        this,
        WithoutPower(Look.Element(Place.Top(360, 290), out uiSetterCreatureInfo)),
        Look.Element(Place.Top(160, 24).Offset(0, -304), out uiSetterAscendStar),
        new SceneObject("Skills", Place.TopStrip(84).Offset(0, -346)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(MostSkills, out uiSkillIcons) },
    };

    /// <summary>It depends on how somebody raises the creature.</summary>
    static SceneObject WithoutPower(SceneObject info)
    {
        info.As("Power", out SceneObject power);
        power.Active = false;
        return info;
    }
}
