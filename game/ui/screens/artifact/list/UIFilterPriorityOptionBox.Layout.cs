public partial class UIFilterPriorityOptionBox : IWidget
{
    /// <summary>
    /// The box is as high as its options: 4 × 50 = 200.
    /// </summary>
    const float Width = 220, RowHeight = 50;

    /// <summary>
    /// The place in this array is the priority itself. It also picks the toggler and the icon, so a
    /// new order changes what each option sets.
    /// </summary>
    static readonly string[] names =
    [
        LocalizeKey.Localize_RunestoneFilter_Wanted_0, LocalizeKey.Localize_RunestoneFilter_Wanted_1,
        LocalizeKey.Localize_RunestoneFilter_Wanted_2, LocalizeKey.Localize_RunestoneFilter_Wanted_3,
    ];

    public SceneObject Layout()
    {
        // Has to exist before the options are made, since each writes its own toggler into it.
        toggler = new ActiveToggler[names.Length];
        return new(nameof(UIFilterPriorityOptionBox), Place.Fill)
        {
            this,
            new SceneObject("Area", Place.Fill.Inset(20).Around(0.5f, 1)).As(out largePopup),
            new SceneObject("Box", Place.Center(Width, names.Length * RowHeight))
            {
                new ColumnLayout(),
                new SceneObject("Ground", Place.Fill.Inset(-10, -8, -10, -12)) { new Image { Sprite = Look.Art("Field") } }.StandsFree(),
                names.Select(Option),
            }.As(out smallPopup),
        };
    }

    /// <summary>
    /// Select passes the index as the second argument. For index 2 the option gets toggler[2], the
    /// icon "Priority_2" and a click that calls OnBtnPriority(2).
    /// </summary>
    SceneObject Option(string name, int priority) => new(name, Place.TopStrip(RowHeight))
    {
        new Image { Tint = Color.Clear },
        new ButtonEx { isAnimation = false, Clicked = () => OnBtnPriority(priority) },
        new SceneObject("Chosen", Place.Fill.Inset(0, 2)) { new Image { Sprite = Look.Art("Well"), TakesPointer = false } }.ShownBy(out toggler[priority]),
        Look.Icon(Place.Left(28, 34).Offset(12, 0), "Priority_" + priority),
        Look.Number(Place.Fill.Inset(48, 2, 8, 4), name, Align.Left),
    };
}
