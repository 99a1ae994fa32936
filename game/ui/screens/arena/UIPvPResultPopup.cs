/// <summary>
/// Builds the dialog that ends an arena fight: a title for victory and one for defeat, two tamers'
/// cards, a reward and two buttons. Layout creates the parts and hands them to the popup's fields,
/// through which they are filled and switched later. Each card is a UIPvPResultElement, which
/// likewise hands out its two texts.
/// </summary>
public class UIPvPResultPopupParam;

public class PvPResultData;

/// <summary>Who has won in the arena, and what it was worth.</summary>
public class UIPvPResultPopup : BaseUIPopup<UIPvPResultPopupParam>
{
    /// <summary>
    /// Starts on while goLose starts off. To show a defeat both have to be switched, or two titles
    /// are seen.
    /// </summary>
    public SceneObject goWin;
    public SceneObject goLose;
    public UIPvPResultElement[] uiElements;
    public UIItemElement uiItemElement;

    /// <summary>
    /// Opens the statistics without closing this popup.
    /// </summary>
    public void OnStatisticsClick() => UIPopupManager.Instance.OpenPopup<UIGameStatPopup>();

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(640,
        [
            Look.Header(LocalizeKey.Localize_ContentName_Arena),
            Look.Title(Place.TopStrip(44), LocalizeKey.Localize_Common_BattleResult_Win).As(out goWin),
            Look.Title(Place.TopStrip(44), LocalizeKey.Localize_Common_BattleResult_Lose).SwitchedOff().As(out goLose),
            new SceneObject("Tamers", Place.TopStrip(96)) { new RowLayout { Spacing = 16, Align = Align.Center }, Look.Elements(2, out uiElements) },
            new SceneObject("Reward", Place.TopStrip(108)) { Look.Element(Place.Center(104, 108), out uiItemElement) },
            Look.Buttons(
                Look.QuietButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Result, OnStatisticsClick).Named("Statistics"),
                Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ], spacing: 18),
    ];
}

public class UIPvPResultElement : Component, IWidget
{
    public UIText textNickname;
    public UIText textRating;

    /// <summary>
    /// In a height of 92 the nickname covers 4 to 48 from the top and the rating 48 to 82, so the
    /// two lines just meet.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIPvPResultElement), Place.Center(264, 92))
    {
        this,
        Look.Cell(),
        Look.Number(Place.TopStrip(44).Inset(12, 0).Offset(0, -4)).As(out textNickname),
        Look.Caption(Place.BottomStrip(34).Inset(12, 0).Offset(0, 10)).As(out textRating),
    };
}
