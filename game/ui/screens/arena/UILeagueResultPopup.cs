/// <summary>
/// Shows a rank and a reward, with one button that closes the popup. Layout creates both controls,
/// then Initialize draws them through Refresh. The reward depends on the data that its element
/// holds: without data the element is hidden and isn't refreshed, with data it is shown and draws
/// itself again.
/// </summary>
public class UILeagueResultPopupParam;

/// <summary>How a season of the arena has ended for the player.</summary>
public class UILeagueResultPopup : BaseUIPopup<UILeagueResultPopupParam>
{
    public UIText textRank;
    public UIItemElement uiElement;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiElement.SceneObject.Active = uiElement.Data is not null;
        if (uiElement.SceneObject.Active) uiElement.Refresh();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(520,
        [
            Look.Header(LocalizeKey.Localize_Arena_Ranking),
            Look.Title(Place.TopStrip(44)).As(out textRank),
            new SceneObject("Reward", Place.TopStrip(108)) { Look.Element(Place.Center(104, 108), out uiElement) },
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ]),
    ];
}
