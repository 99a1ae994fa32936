public partial class UIBossSkillElement : IWidget
{
    /// <summary>
    /// The highlight and the cooldown text start switched off because EachFrame shows them only
    /// when they apply. The negative inset lets the highlight stand out 6 beyond the icon on each
    /// side. Highlight and cooldown shade do not take the pointer, which leaves touches to the
    /// button.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBossSkillElement), Place.Left(64, 64).AboutMiddle)
    {
        this,
        new ButtonEx { Clicked = OnClick },
        new SceneObject("Next", Place.Fill.Inset(-6)) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Accent, TakesPointer = false } }.SwitchedOff().As(out goNextSkill),
        new SceneObject("Icon", Place.Fill) { new Image { KeepsShape = true }.As(out imageIcon) },
        new SceneObject("Cooldown", Place.Fill) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Ink.WithAlpha(0.7f), Fill = ImageFill.FromTop, FillAmount = 0, TakesPointer = false }.As(out imageCooldown) },
        Look.Outlined(Place.Fill, size: 26).SwitchedOff().As(out textCooldown),
        Look.Icon(Place.BottomRight(26, 26).Offset(6, -6), "Buff_Longer").ShownBy(out togglePassive),
    };
}
