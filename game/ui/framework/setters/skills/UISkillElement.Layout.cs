public partial class UISkillElement : IWidget
{
    /// <summary>
    /// Name and level start at 84, clear of the picture, which begins at 12 and ends at 72. The
    /// whole cell takes the press, which OnClick answers.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISkillElement), Place.TopStrip(80).AboutMiddle)
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClick },
        Look.Icon(Place.Left(60, 60).Offset(12, 2)).As(out imageIcon),
        Look.Number(Place.TopStrip(34).Inset(84, 0, 14, 0).Offset(0, -8), align: Align.Left).As(out textName),
        Look.Caption(Place.BottomStrip(28).Inset(84, 0, 14, 0).Offset(0, 12), align: Align.Left).As(out textLevel),
    };
}
