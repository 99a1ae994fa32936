public partial class UIGrowthLvupSlotElement : IWidget
{
    /// <summary>
    /// The material is laid out at full size and then shrunk by 60 / 112, about 0.54. So 112 by 118
    /// becomes about 60 by 63 and fits the slot of 64 by 68.
    /// </summary>
    const float Full = 112, Small = 60;

    /// <summary>
    /// The code of the slot switches the XP by the parent of textExp, so the text has to stay
    /// directly under Exp. PlayAnim finds its state by name. It shrinks Exp from 1.6 to 1 in 0.3
    /// seconds, which with the text's own 0.8 looks like 1.28 to 0.8.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIGrowthLvupSlotElement), Place.TopLeft(64, 68))
    {
        this,
        new SceneObject("Next", Place.Fill.Inset(-6)) { Look.ChosenCell() }.SwitchedOff().As(out objNextSlot),
        new SceneObject("Currency", Place.Fill.Inset(-6)) { Look.ChosenCell() }.SwitchedOff().As(out objCurrencySlot),
        new SceneObject("Empty", Place.Fill) { Look.Well(), new SceneObject("Icon", Place.Fill.Inset(14)) { new Image { KeepsShape = true, TakesPointer = false, Tint = Color.White.WithAlpha(0.3f) }.As(out imageEmptyIcon) } }.As(out objEmpty),
        new SceneObject("Material", Place.Center(Full, Full + 6))
        {
            new CanvasGroup { BlocksPointer = true },
            Look.Element(Place.Fill, out element),
        }.Scaled(Small / Full),
        new SceneObject("Exp", Place.TopStrip(22).Inset(-14, 0).Offset(0, 8))
        {
            // Leaves the neighbours their room. The scale of what is around it belongs to the animation.
            Look.Outlined(Place.Center(120, 26), size: 18).As(out textExp).Scaled(0.8f),
            new Animator { new AnimatorState("Idle", new Clip("Idle").Scale((0, 1))), new AnimatorState("UIFrameFocus_Text_02", new Clip("UIFrameFocus_Text_02").Ease(Ease.OutBack).Scale((0, 1.6f), (0.3f, 1))) }.As(out anim),
        },
        Look.Icon(Place.Center(34, 38), "Lock").As(out objLock),
    };
}
