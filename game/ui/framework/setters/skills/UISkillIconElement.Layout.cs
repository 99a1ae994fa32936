public partial class UISkillIconElement : IWidget
{
    /// <summary>
    /// The level text needs the "Level" object around it: Initialize hides the parent of the text,
    /// which would otherwise be the whole element. "Select" reaches 6 beyond the icon on each side
    /// and stays off until a description opens.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISkillIconElement), Place.Left(76, 76).AboutMiddle)
    {
        this,
        new SceneObject("Select", Place.Fill.Inset(-6)) { Look.ChosenCell() }.SwitchedOff().As(out goSelect),
        new SceneObject("Icon", Place.Fill) { new Image { KeepsShape = true }.As(out imageIcon) },
        new ButtonEx { Clicked = OnClick },
        Look.Icon(Place.TopRight(28, 28).Offset(6, 6), "Buff_Longer").As(out objPassive),
        Look.Icon(Place.Center(40, 44), "Lock").ShownBy(out toggleLock),
        new SceneObject("Level", Place.BottomStrip(26).Offset(0, -10)) { Look.Outlined(Place.Fill, size: 18).As(out textSkillLevel) },
    };
}
