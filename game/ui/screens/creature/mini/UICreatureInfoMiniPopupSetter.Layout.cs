public partial class UICreatureInfoMiniPopupSetter : IWidget
{
    const int MostSkills = 5;

    public SceneObject Layout() => new(nameof(UICreatureInfoMiniPopupSetter), Place.Center(460, 402))
    {
        this,
        WithoutPower(Look.Element(Place.Top(360, 270), out uiSetterCreatureInfo)),
        Look.Element(Place.Top(160, 24).Offset(0, -280), out uiSetterAscendStar),
        new SceneObject("Skills", Place.TopStrip(84).Offset(0, -318)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(MostSkills, out uiSkillIcons) },
    };

    /// <summary>Beside it. The columns for stones, which nobody has brought yet, lie outside of the ground.</summary>
    public static SceneObject Stats(Place place, out UICreatureTotalStats stats) => new("Ground", place)
    {
        Look.Well(),
        Look.Element(Place.LeftStrip(place.ExtraSize.X + 120).Inset(0, 22, 0, 0).Offset(28, 0), out stats),
    };

    /// <summary>It depends on how somebody raises the creature.</summary>
    static SceneObject WithoutPower(SceneObject info)
    {
        info.As("Power", out SceneObject power);
        power.Active = false;
        return info;
    }
}
