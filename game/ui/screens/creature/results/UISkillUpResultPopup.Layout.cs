public partial class UISkillUpResultPopup
{
    /// <summary>
    /// Number of rows built in advance; Refresh later fills those it needs.
    /// </summary>
    const int MostSkills = 5;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Growth_21),
            .. Look.Elements(MostSkills, out skillUpResultElements),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ], spacing: 16),
    ];
}

public partial class UISkillUpResultElement : IWidget
{
    /// <summary>
    /// Number of gain lines in a row, and so of growth types that can be shown for one skill.
    /// </summary>
    const int MostGains = 2;

    /// <summary>
    /// The arrays come first because Gain stores its texts in them by index. The element adds
    /// itself as a component to the object that it builds.
    /// </summary>
    public SceneObject Layout()
    {
        (textGainStat, textGainValue) = (new UIText[MostGains], new UIText[MostGains]);
        return new(nameof(UISkillUpResultElement), Place.TopStrip(92))
        {
            this,
            Look.Cell(),
            Look.Element(Place.Left(68, 68).Offset(14, 2), out skillElement),
            Look.Number(Place.TopLeft(220, 36).Offset(96, -10), align: Align.Left).As(out textSkillName),
            Look.Number(Place.BottomLeft(140, 32).Offset(96, 12), align: Align.Left, color: Look.SoftText).As(out textSkillLevel),
            Enumerable.Range(0, MostGains).Select(Gain),
        };
    }

    SceneObject Gain(int number) => new("Gain", Place.TopRight(160, 34).Offset(-14, -10 - number * 36))
    {
        Look.Caption(Place.Fill.Inset(0, 0, 70, 0), align: Align.Right).As(out textGainStat[number]),
        Look.Number(Place.Right(66, 34), align: Align.Right, color: Look.GoodText).As(out textGainValue[number]),
    };
}
